/*
 * Builds the help landing page around search text that the parent owns: the text goes down to the
 * hero and edits come back through onSearch. Blank text shows the manual by part, the roadmap and
 * the popular questions; anything else swaps those for search results. The hero and quick actions
 * sit outside that switch, so the search field is not remounted while someone types.
 */
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import type { FeedbackKind } from '../feedback/formTexts.ts';
import { CHAPTERS, type ChapterId, chaptersInPart, PARTS } from '../manual/chapters.ts';
import { POPULAR_QUESTIONS } from '../manual/registry.ts';
import { QuestionList } from '../viewer/QuestionList.tsx';
import { ChapterTiles } from './ChapterTiles.tsx';
import { Hero } from './Hero.tsx';
import { QuickActions } from './QuickActions.tsx';
import { RoadmapCard } from './RoadmapCard.tsx';
import { type OpenManual, SearchResults } from './SearchResults.tsx';

interface HelpHomeProps {
  /**
   * Raw text as typed. It is trimmed only for the test below, so three spaces still count as no
   * search.
   */
  search: string;
  onSearch: (text: string) => void;
  /**
   * Called with a fixed chapter by the guide shortcut, with a chapter alone by the tiles, and with
   * a chapter and question by the answers.
   */
  openManual: OpenManual;
  openForm: (kind: FeedbackKind) => void;
}

export function HelpHome({ search, onSearch, openManual, openForm }: HelpHomeProps) {
  return (
    <Page>
      <Hero search={search} onSearch={onSearch} />
      <QuickActions openGuide={() => openManual('first-flight')} openForm={openForm} />
      {search.trim() ? (
        <SearchResults search={search} openManual={openManual} />
      ) : (
        <>
          <div className="grid items-start gap-5 xl:grid-cols-[minmax(0,1fr)_300px]">
            <ManualCard onOpen={openManual} />
            <RoadmapCard />
          </div>
          <QuestionList title="Popular questions" questions={POPULAR_QUESTIONS} />
        </>
      )}
    </Page>
  );
}

/**
 * Headings come from PARTS and tiles from chaptersInPart, while the subtitle counts CHAPTERS, so
 * the number matches the tiles only if each chapter belongs to exactly one listed part.
 */
function ManualCard({ onOpen }: { onOpen: (chapter: ChapterId) => void }) {
  return (
    <Card title="Pilot manual" subtitle={`${CHAPTERS.length} chapters`}>
      <div className="flex flex-col gap-5">
        {PARTS.map(({ id, title }) => (
          <div key={id}>
            <Eyebrow as="h3" className="mb-2">
              {title}
            </Eyebrow>
            <ChapterTiles chapters={chaptersInPart(id)} onOpen={onOpen} />
          </div>
        ))}
      </div>
    </Card>
  );
}
