/*
 * Sums up the charter board as a job count, a caption and the best payout. The contracts come from
 * the board hook, boardSummary narrows them to the pilot's airport, and the card prints the
 * result.
 */
import { Diamond } from 'lucide-react';
import { useCharterContracts } from '#renderer/features/jobBoard/useBoard.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { BigFigure } from '../frame/BigFigure.tsx';
import { DashCard } from '../frame/DashCard.tsx';
import { boardSummary } from './workFigures.ts';

interface CharterBoardCardProps {
  currentLocationIcao: string | null;
  onOpenCharter: () => void;
}

export function CharterBoardCard({ currentLocationIcao, onOpenCharter }: CharterBoardCardProps) {
  const { currency } = useFormat();
  const board = useCharterContracts(false).data;
  // Stays undefined until the board has data, which leaves a card with its header and no body.
  // With no matching job, best is 0 and its line is left out.
  const summary = board && boardSummary(board.contracts, currentLocationIcao);
  return (
    <DashCard marker={<Diamond />} label="Charter board" action={{ label: 'Board', onClick: onOpenCharter }}>
      {summary && (
        <>
          <BigFigure unit=" jobs">{summary.count}</BigFigure>
          <p className="text-xs text-subtle">{summary.caption}</p>
          {summary.best > 0 && (
            <p className="figure mt-auto text-mini font-semibold text-accent-bright">best {currency(summary.best)}</p>
          )}
        </>
      )}
    </DashCard>
  );
}
