/*
 * Renders the chapter on how flight data reaches the app: which connection suits which setup, how
 * to check it, and why a connected link may still show no figures. All of it is fixed prose
 * without props, state or imported values. The supported simulator versions, the frame rate and
 * the setting names are therefore typed in and need a manual edit when the behaviour changes.
 * Relaying between two computers is only touched on here, since BridgeChapter covers it in full.
 */
import { Lede, Note, PathCard, PathCards, Section } from '../kit/blocks.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets, Step, Steps } from '../kit/lists.tsx';

/**
 * The Bridge card says that the next chapter is all about it, which is true only while the bridge
 * entry directly follows this one in CHAPTERS; reordering that list means rewording the card. The
 * two numbered walkthroughs, for MSFS and for X-Plane, are alternatives and not a sequence, so
 * each starts at 1. They share a pattern of loading a flight, choosing the connection and checking
 * the status card, and a change to the settings panel usually touches both.
 */
export function SimLinkChapter() {
  // The text keeps two conditions apart, and edits should too: a link can be connected while no
  // frame counts yet, because the simulator answers before an aircraft exists. Frames near
  // latitude 0 and longitude 0 are described as discarded for that reason, as that point lies in
  // the Gulf of Guinea. The frame rate gives the age in the status pill its meaning: at ten frames
  // a second a new one is due every 0.1 seconds, so an age of 3 seconds stands for about 30 frames
  // that did not arrive.
  return (
    <>
      <Section title="Your flight data recorder">
        <Lede>
          Everything you are marked on comes down one wire. Position and altitude draw your track, the touchdown reading
          grades your landing, the warning flags speak to your discipline and the fuel gauge says what you burned. While
          the simulator runs, a fresh frame of all this arrives about ten times a second.
        </Lede>
        <p>
          There is nothing to install and no file to edit: no SDK, no add-on, no plug-in. Velantra speaks each
          simulator’s own language. It works with MSFS 2020, MSFS 2024 and X-Plane 12 from version 12.1.1.
        </p>
      </Section>

      <Section title="Which setup is yours?">
        <PathCards>
          <PathCard title="MSFS, same PC">
            The simulator and Velantra share one Windows PC and meet over SimConnect. Nothing to set up.
          </PathCard>
          <PathCard title="X-Plane, same machine">
            X-Plane 12 and Velantra share a Windows PC, a Mac or a Linux machine. Nothing to set up here either.
          </PathCard>
          <PathCard title="Bridge">
            Two computers. A small, separate program beside the simulator relays the data across your network. The next
            chapter is all about it.
          </PathCard>
        </PathCards>
        <p>
          Choose your simulator under <Crumb>Settings → Simulator → Simulator</Crumb> and the way to reach it under{' '}
          <Crumb>How to connect</Crumb>. There is no MSFS for macOS, so a Mac set to MSFS has no such switch: it always
          uses the Bridge, and shows a download button instead if your copy of Velantra comes with one.
        </p>
      </Section>

      <Section title="MSFS on this PC">
        <Steps>
          <Step n={1}>Start Microsoft Flight Simulator and load a flight.</Step>
          <Step n={2}>
            In <Crumb>Settings → Simulator</Crumb>, leave <b>How to connect</b> at <b>SimConnect</b>.
          </Step>
          <Step n={3}>
            Look at the status card at the head of that panel. It should say that you are connected; if it does not,
            press <b>Reconnect</b>.
          </Step>
        </Steps>
        <p>
          You can leave <b>Advanced network setup</b> folded away. Its summary reads <i>This PC</i>, and on one PC that
          is exactly right.
        </p>
      </Section>

      <Section title="X-Plane on this machine">
        <Steps>
          <Step n={1}>Start X-Plane 12 and load a flight.</Step>
          <Step n={2}>
            In <Crumb>Settings → Simulator</Crumb>, choose <b>X-Plane 12</b> and leave <b>How to connect</b> at{' '}
            <b>This computer</b>.
          </Step>
          <Step n={3}>
            Check that the status card reports a connection to X-Plane, and press <b>Reconnect</b> if it does not.
          </Step>
        </Steps>
        <p>
          Velantra reads X-Plane through its built-in local web interface, which is on from the factory. If the card
          says that X-Plane is refusing connections, allow incoming traffic in X-Plane’s own{' '}
          <Crumb>Settings → Network</Crumb>.
        </p>
        <Note>
          Study-level airliners often wire their cockpit switches their own way. The common ones are understood, among
          them the Zibo 737, the ToLiss Airbus family and the Rotate MD-11. On any other, a seatbelt sign or beacon that
          is never seen switched on is simply left out of your score. You are not marked down for a switch that Velantra
          cannot see.
        </Note>
      </Section>

      <Section title="Connected is not the same as flying">
        <p>
          The link says “connected” as soon as the simulator answers, and MSFS answers from its main menu. Frames only
          count once there is an aircraft in the world. So a healthy link with no figures is perfectly normal in the
          menus, on the world map and during a loading screen. From X-Plane’s main menu the link says that no flight is
          loaded yet, and connects by itself once one is.
        </p>
        <Note>
          While it loads, a simulator may report no aircraft at all, or one standing near zero latitude and zero
          longitude. Those frames are thrown away, or every track would begin in the Gulf of Guinea. The figures appear
          when your flight does.
        </Note>
      </Section>

      <Section title="Reading the status">
        <Bullets>
          <Bullet>
            <b>The status pill</b> in the title bar is a word or two. Rest the pointer on it for the rest: status,
            transport, any note and the age of the last frame. That age is your best single clue. If it is climbing,
            frames have stopped.
          </Bullet>
          <Bullet>
            <b>The status card</b> in the simulator settings says the same in whole sentences, and has the{' '}
            <b>Reconnect</b> button.
          </Bullet>
          <Bullet>
            A <b>Paused</b> tag appears while the simulator is paused, and in X-Plane during a replay. Nothing counts
            against you meanwhile: the track, the warning seconds and the discipline findings all hold.
          </Bullet>
        </Bullets>
      </Section>

      <Section title="With the simulator closed">
        <p>
          Everything but the flying still works. Browse the boards, book a rating, buy an aircraft, answer your mail or
          lose an hour in the encyclopaedia. You cannot start a flight, because that button needs live telemetry: a
          flight that nobody saw cannot be scored.
        </p>
      </Section>
    </>
  );
}
