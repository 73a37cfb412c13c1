/*
 * Draws the banner of the help page: a heading, two totals and the search field. The field is
 * controlled, so an edit goes out through onSearch and shows once the parent passes the new text
 * back. The totals are lengths of the manual's own lists, so they follow its content and do not
 * react to the search.
 */
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Counter, Counters } from '#renderer/ui/figures/Counters.tsx';
import { SearchField } from '#renderer/ui/form/SearchField.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { CHAPTERS } from '../manual/chapters.ts';
import { ALL_QUESTIONS } from '../manual/registry.ts';

/**
 * The text is passed on untrimmed. Trimming it here would drop the space after a first word before
 * the second could be typed.
 */
export function Hero({ search, onSearch }: { search: string; onSearch: (text: string) => void }) {
  // The small line beside the eyebrow is decoration and hidden from screen readers. The field
  // needs its aria-label because a placeholder vanishes once there is text.
  return (
    <PassportBand plane="md" gridSize={32} className="rounded-2xl px-8 py-6 shadow-plate short:px-6 short:py-4">
      <div className="flex items-end justify-between gap-8">
        <div>
          <Eyebrow className="mb-2.5 flex items-center gap-2 tracking-[0.22em] text-passport-accent">
            <span aria-hidden className="h-px w-4 bg-current" />
            Support / Help center
          </Eyebrow>
          <h1 className="text-[2.6rem] leading-[0.98] font-bold tracking-tight short:text-3xl">How can we help?</h1>
          <p className="mt-3 text-muted short:mt-2 short:text-note">
            Search the pilot manual for an answer, or settle in with a chapter.
          </p>
        </div>
        <Counters>
          <Counter caption="Chapters">{CHAPTERS.length}</Counter>
          <Counter caption="Answers">{ALL_QUESTIONS.length}</Counter>
        </Counters>
      </div>
      <search className="mt-5 border-t border-dashed border-passport-accent/30 pt-5 short:mt-3 short:pt-3">
        <SearchField
          aria-label="Search the manual"
          placeholder="Search the manual: “bridge”, “landing rate”, “skip a leg”, “backup”…"
          value={search}
          onChange={onSearch}
        />
      </search>
    </PassportBand>
  );
}
