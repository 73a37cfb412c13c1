/*
 * Switches the help section between its home page, the manual and the feedback forms through one
 * piece of local state. Home gets the callbacks that open the others, and each of those gets one
 * that leads back.
 */
import { useState } from 'react';
import type { FeedbackKind } from './feedback/formTexts.ts';
import { SubmissionView } from './feedback/SubmissionView.tsx';
import { HelpHome } from './home/HelpHome.tsx';
import type { ChapterId } from './manual/chapters.ts';
import { ManualView } from './viewer/ManualView.tsx';

type SubView = { name: 'home' } | { name: 'manual'; chapter: ChapterId; questionId?: string } | { name: FeedbackKind };

export function HelpPage() {
  const [view, setView] = useState<SubView>({ name: 'home' });
  // Held here so that the results are still there on the way back from an answer.
  const [search, setSearch] = useState('');
  const goHome = () => setView({ name: 'home' });

  if (view.name === 'manual') {
    return <ManualView initialChapter={view.chapter} initialQuestionId={view.questionId} onBack={goHome} />;
  }
  // The manual is dealt with above and home is excluded here, which narrows the name to a
  // FeedbackKind. Changing the order of these checks breaks that narrowing.
  if (view.name !== 'home') return <SubmissionView kind={view.name} onBack={goHome} />;
  return (
    <HelpHome
      search={search}
      onSearch={setSearch}
      openManual={(chapter, questionId) => setView({ name: 'manual', chapter, questionId })}
      openForm={(name) => setView({ name })}
    />
  );
}
