import { BookOpen, TriangleAlert } from 'lucide-react';
import { useRef } from 'react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { useModalFocus } from '#renderer/ui/dialog/useModalFocus.ts';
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
  onOpenLogbook: (flightLogId: number) => void;
}

/** The debrief. It opens while the pilot is busy in the simulator, so only its buttons close it, not a stray key or click. */
export function FlightCompleteModal({ result, onClose, onOpenLogbook }: FlightCompleteModalProps) {
  const panelRef = useRef<HTMLDivElement>(null);
  useModalFocus(panelRef, null);
  const fmt = useFormat();
  const { aircraftByCode } = useWorldData();
  const entry = useLoggedFlight(result.flightLogId);
  const typeName = entry ? aircraftByCode.get(entry.aircraftCode)?.name : undefined;
  const facts = flightFacts(result, entry?.roster?.pax.total ?? 0, fmt);

  return (
    <div className="fixed inset-0 z-2000 flex animate-fade-in items-center justify-center bg-canvas/85 p-6 backdrop-blur-xs short:p-4 [app-region:no-drag]">
      <div
        ref={panelRef}
        role="dialog"
        aria-modal="true"
        aria-label="Flight complete"
        tabIndex={-1}
        className="flex max-h-full w-full max-w-190 animate-[debrief-enter_520ms_cubic-bezier(0.22,1,0.36,1)] flex-col overflow-hidden rounded-2xl border bg-surface shadow-dialog outline-none"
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
      </div>
    </div>
  );
}

function HardLandingBanner({ gForce }: { gForce: number | null }) {
  const remark = hardLandingRemark(gForce);
  if (!remark) return null;
  return (
    <p className="flex items-center gap-2 border-b border-danger/35 bg-danger/10 px-6 py-2.5 text-note">
      <TriangleAlert className="size-4 text-danger" />
      <b className="font-semibold text-danger">{remark.title}</b> {remark.detail}
    </p>
  );
}
