/*
 * Renders the wizard's opening card from fixed text. It takes no props, reads no wizard state and
 * reports nothing back, so moving on is left to whatever hosts it. The two constant lists feed the
 * chips in the headline and the grid beneath it, and changing the copy means editing those lists,
 * not the markup. The footer closes the card with a line of text and a barcode drawn from a
 * constant seed.
 */
import { IdCard, MapPin, Plane, Route } from 'lucide-react';
import { appIcon } from '#renderer/ui/art/appIcon.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import { BarcodeStrip } from '#renderer/ui/ticket/BarcodeStrip.tsx';

/**
 * The text doubles as the React key of its chip, so two entries must not read the same.
 */
const HIGHLIGHTS = ['Real sim flights', 'Scored landings', 'A living career'];

/**
 * Entries fill a two-column grid row by row, so four make two full rows and a fifth would leave a
 * gap. Icon holds the component, not an element, and keeps its capital because JSX takes a
 * lower-case tag for a plain HTML element. Despite its name, ref is ordinary text: it is printed
 * above the title and serves as the list key, so it has to be unique.
 */
const BRIEFING = [
  { Icon: IdCard, ref: 'CREW', title: 'Crew profile', detail: 'Your name, photo, and callsign go on the licence.' },
  {
    Icon: Route,
    ref: 'PATH',
    title: 'Career path',
    detail: 'Start from zero in a Cessna, type-rated and airline-ready, or from the library.',
  },
  {
    Icon: Plane,
    ref: 'FLEET',
    title: 'Your aircraft',
    detail: 'Tell us which sim you fly and which aircraft you have installed.',
  },
  { Icon: MapPin, ref: 'BASE', title: 'Home base', detail: 'Pick the airport your career operates out of.' },
];

/**
 * The icon has an empty alt because the name stands in text beside it, and the accent bar is
 * hidden from screen readers as pure decoration. The short: classes tighten margins and type in a
 * low window.
 */
function Headline() {
  return (
    <PassportBand plane="lg" className="p-8 short:py-6">
      <div className="flex items-center gap-2.5">
        <img src={appIcon} alt="" className="size-6" />
        <Eyebrow tone="accent" className="mr-auto tracking-[0.3em]">
          Velantra
        </Eyebrow>
        <Eyebrow>Flight crew onboarding</Eyebrow>
      </div>
      <h2 className="mt-8 text-[2.6rem] leading-[1.05] font-bold tracking-tight short:mt-4 short:text-3xl">
        From student pilot <br />
        to the left seat.
      </h2>
      <div aria-hidden className="my-5 h-0.5 w-12 rounded-full bg-accent short:my-3.5" />
      <p className="max-w-xl leading-relaxed text-muted">
        You fly every leg yourself in Microsoft Flight Simulator or X-Plane 12. We track each flight, score your
        landings and timing, and build it into a career. First, a few details for your file.
      </p>
      <div className="mt-5 flex flex-wrap gap-2 short:mt-3.5">
        {HIGHLIGHTS.map((highlight) => (
          <Chip key={highlight} plain tone="accent" icon={<StatusDot tone="accent" />} className="gap-2">
            {highlight}
          </Chip>
        ))}
      </div>
    </PassportBand>
  );
}

/**
 * The card's own padding is off so that the band and the dashed dividers run from edge to edge.
 * Each section therefore brings its own padding, and overflow-hidden keeps the band inside the
 * rounded corners. The dividers fall between direct children, so wrapping two sections in one
 * element would lose the line between them.
 */
export function WelcomeIntroStep() {
  return (
    <Card padding="none" className="divide-y divide-dashed divide-tear overflow-hidden">
      <Headline />
      <div className="px-8 py-6">
        <Eyebrow tone="accent">On this flight plan</Eyebrow>
        <ul className="mt-4 grid grid-cols-2 gap-x-8 gap-y-5">
          {BRIEFING.map(({ Icon, ref, title, detail }) => (
            <li key={ref} className="flex gap-3.5">
              <IconTile icon={<Icon />} />
              <div>
                <Eyebrow>{ref}</Eyebrow>
                <div className="font-semibold text-strong">{title}</div>
                <p className="mt-0.5 text-note text-subtle">{detail}</p>
              </div>
            </li>
          ))}
        </ul>
      </div>
      <div className="flex items-center justify-between px-8 py-4">
        <Eyebrow>6 steps · about a minute</Eyebrow>
        <BarcodeStrip seed="VL-ONBOARD" className="w-44" />
      </div>
    </Card>
  );
}
