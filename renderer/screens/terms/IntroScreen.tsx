/*
 * Shows the welcome page and hands control back through onContinue when the button is pressed. It
 * keeps no state and does not know what follows: OnboardingGate swaps it for the terms screen.
 */
import { ArrowRight } from 'lucide-react';
import { appIcon } from '#renderer/ui/art/appIcon.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { DawnSky } from './DawnSky.tsx';

/**
 * Nothing is stored when the player continues, so a reload before the terms are accepted brings a
 * player without a pilot back here.
 */
export function IntroScreen({ onContinue }: { onContinue: () => void }) {
  // The content block is positioned too and comes after the sky, which is what paints it on top.
  // The button takes the focus on opening, so Enter is enough to continue.
  return (
    <main className="night on-passport relative grid h-full place-items-center bg-passport px-8 pb-[18vh]">
      <DawnSky />
      <div className="relative flex max-w-3xl animate-rise-in flex-col items-center text-center">
        <img src={appIcon} alt="" className="size-20 rounded-[22%] shadow-dialog ring ring-passport-text/20" />
        <Eyebrow className="mt-5 pl-[0.5em] text-xs tracking-[0.5em] text-passport-braid">Velantra</Eyebrow>
        <h1 className="mt-5 text-7xl leading-[1.02] font-bold tracking-tight text-balance short:mt-3 short:max-w-xl short:text-5xl">
          From student pilot to the left seat.
        </h1>
        <p className="mt-6 max-w-xl text-lg text-balance text-passport-text short:mt-4 short:text-lead">
          Your living career for Microsoft Flight Simulator and X-Plane 12. Fly real contracts, earn ratings, climb from
          charter runs to the flight deck of an airline.
        </p>
        <Button
          autoFocus
          variant="primary"
          size="lg"
          iconAfter={<ArrowRight />}
          onClick={onContinue}
          className="mt-9 h-12 bg-passport-text px-7 text-passport shadow-dialog short:mt-6"
        >
          Get started
        </Button>
        <Eyebrow className="mt-4 text-passport-text">Terms · Set up your pilot</Eyebrow>
      </div>
    </main>
  );
}
