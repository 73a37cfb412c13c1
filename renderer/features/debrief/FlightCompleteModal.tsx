/*
 * Puts the debrief together from a flight's result and the logbook entry its id points to.
 * Landing, scores and rewards come from the result alone, so they don't wait for the entry, which
 * adds the aircraft name, the passenger total and details for the identity line. Both ways out,
 * closing and opening the logbook, are callbacks to the parent.
 */
import { BookOpen, TriangleAlert } from 'lucide-react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogFrame } from '#renderer/ui/dialog/DialogFrame.tsx';
import { PinnedFoot } from '#renderer/ui/PinnedFoot.tsx';
import { ScrollArea } from '#renderer/ui/ScrollArea.tsx';
import { scoreComponents } from '#renderer/ui/score/scoreComponents.ts';
import type { FlightCompletionResult } from '#shared/flights/flightEndings.ts';
import { DebriefHeader } from './DebriefHeader.tsx';
import { flightFacts, hardLandingRemark, identityLine } from './debriefWording.ts';
import { RewardPanel } from './RewardPanel.tsx';
import { ScorePanel } from './ScorePanel.tsx';
import { TouchdownPanel } from './TouchdownPanel.tsx';
import { useLoggedFlight } from './useLoggedFlight.ts';
import './debrief.css';

interface FlightCompleteModalProps {
  result: FlightCompletionResult;
  onClose: () => void;
  /**
   * Called without `onClose`, so whether the debrief goes away on the way to the logbook is up to
   * the parent.
   */
  onOpenLogbook: (flightLogId: number) => void;
}

/** The debrief. It opens while the pilot is busy in the simulator, so only its buttons close it, not a stray key or click. */
export function FlightCompleteModal({ result, onClose, onOpenLogbook }: FlightCompleteModalProps) {
  const format = useFormat();
  const { aircraftByCode } = useWorldData();
  // There may be no entry, so what is read from it has a fallback: the type name stays undefined
  // and the passengers count as 0. An entry without a roster also counts as 0.
  const entry = useLoggedFlight(result.flightLogId);
  const typeName = entry ? aircraftByCode.get(entry.aircraftCode)?.name : undefined;
  const facts = flightFacts(result, entry?.roster?.pax.total ?? 0, format);

  // The frame gets null, while the header's cross and the footer button get the real `onClose`.
  // Both sit outside the `ScrollArea`, so they stay in reach however far the panels are scrolled.
  return (
    <DialogFrame
      onClose={null}
      label="Flight complete"
      className="flex max-w-190 animate-[debrief-enter_520ms_cubic-bezier(0.22,1,0.36,1)] flex-col overflow-hidden"
    >
      <DebriefHeader result={result} identity={identityLine(entry, typeName, result.isAirline)} onClose={onClose} />
      <ScrollArea label="Debrief">
        <HardLandingBanner gForce={result.landingGForce} />
        <TouchdownPanel fpm={result.landingRateFpm} gForce={result.landingGForce} facts={facts} />
        <DialogBody className="gap-5">
          <ScorePanel total={result.scoreTotal} components={scoreComponents({ areas: result.scoreAreas })} />
          <RewardPanel result={result} />
        </DialogBody>
        <PinnedFoot />
      </ScrollArea>
      <DialogFooter className="justify-between">
        <Button onClick={onClose}>Close</Button>
        <Button variant="primary" icon={<BookOpen />} onClick={() => onOpenLogbook(result.flightLogId)}>
          Open in logbook
        </Button>
      </DialogFooter>
    </DialogFrame>
  );
}

function HardLandingBanner({ gForce }: { gForce: number | null }) {
  // `hardLandingRemark` alone decides what counts as hard; no threshold is kept here. A null force
  // is handed on as it is, and without a remark the banner leaves no empty strip above the
  // touchdown panel.
  const remark = hardLandingRemark(gForce);
  if (!remark) return null;
  return (
    <p className="flex items-center gap-2 border-b border-danger/35 bg-danger/10 px-6 py-2.5 text-note">
      <TriangleAlert className="size-4 text-danger" />
      <b className="font-semibold text-danger">{remark.title}</b> {remark.detail}
    </p>
  );
}
