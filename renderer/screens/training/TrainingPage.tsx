/*
 * Loads the licence store, groups its entries into tiers, and shows one tier's detail beside the
 * spine that selects it. The briefing modal is open exactly while a booking key is held, whether
 * that key came from a link or from the detail's booking button. Filing a ride clears the key,
 * refreshes the store and the pilot, and then moves on to the live flight.
 */
import { useState } from 'react';
import { useDeepLink } from '#renderer/data/navigation.ts';
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { withToggled } from '#renderer/data/withToggled.ts';
import { PageHelpButton } from '#renderer/features/tour/PageHelpButton.tsx';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Counter, Counters } from '#renderer/ui/figures/Counters.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { LoadPlaceholder } from '#renderer/ui/status/LoadPlaceholder.tsx';
import { TONE_TEXT } from '#renderer/ui/tone.ts';
import type { AircraftTier } from '#shared/aircraft/aircraftType.ts';
import { TIER_DISPLAY_ORDER } from '#shared/aircraft/tiers.ts';
import { sumOf } from '#shared/math/sum.ts';
import { CheckrideBriefingModal } from './briefing/CheckrideBriefingModal.tsx';
import { TierDetail } from './ladder/TierDetail.tsx';
import { TierSpine } from './ladder/TierSpine.tsx';
import { groupByTier, isHeld, shownTier, type TierGroup } from './ladder/tierLadder.ts';
import { useLicenseStore } from './useLicenseStore.ts';

interface TrainingPageProps {
  /** A rating whose check-ride briefing opens at once. */
  initialGroupKey?: string;
  onGoToLiveFlight: () => void;
  onGoToCharter: () => void;
}

/** The type-rating school. */
export function TrainingPage({ initialGroupKey, onGoToLiveFlight, onGoToCharter }: TrainingPageProps) {
  // Kept whole as well as taken apart, because the placeholder below needs the full load state.
  const load = useLicenseStore();
  const { data: store, refetch } = load;
  const { refetch: refetchPilot } = usePilot();
  // Null means nothing was picked by hand, which leaves the choice to shownTier.
  const [pickedTier, setPickedTier] = useState<AircraftTier | null>(null);
  // Held here and not in the detail: the detail's wrapper is keyed by tier, so a change of tier
  // mounts it afresh and would lose the opened ratings.
  const [expanded, setExpanded] = useState<ReadonlySet<string>>(new Set());
  const [bookingKey, setBookingKey] = useState(initialGroupKey ?? null);

  const linkedKey = useDeepLink(initialGroupKey);
  // Setting state while rendering makes React draw again before anything is shown. useDeepLink
  // must answer undefined on that second pass, or the drawing would never settle.
  if (linkedKey !== undefined) {
    setBookingKey(linkedKey);
    // A tier picked earlier would otherwise still be handed to shownTier along with the newly
    // linked rating.
    setPickedTier(null);
  }

  async function onFiled() {
    setBookingKey(null);
    // Both are awaited before the page changes, so the live flight opens after the refreshed data
    // is in.
    await Promise.all([refetch(), refetchPilot()]);
    onGoToLiveFlight();
  }

  // This return has to stay below the hooks, which React needs to run in the same order on each
  // drawing.
  if (load.error || !store) return <LoadPlaceholder label="Loading the courses" load={load} />;

  const tiers = groupByTier(store.entries);
  // May be undefined, in which case the body shows the message that no ratings are on offer.
  const shown = shownTier(tiers, pickedTier, initialGroupKey);
  return (
    <Page fill className="@container">
      <TrainingHeader tiers={tiers} />
      <div className="flex min-h-0 flex-1 gap-5">
        <TierSpine tiers={tiers} selected={shown?.tier} onSelect={setPickedTier} />
        <div key={shown?.tier} data-tour="training-body" className="@container min-w-0 flex-1 overflow-y-auto">
          {shown ? (
            <TierDetail
              group={shown}
              pilot={store.pilot}
              expanded={expanded}
              onToggleRating={(groupKey) => setExpanded(withToggled(expanded, groupKey))}
              onBook={setBookingKey}
            />
          ) : (
            <CenteredMessage>No ratings on offer yet.</CenteredMessage>
          )}
        </div>
      </div>
      {bookingKey !== null && (
        <CheckrideBriefingModal
          key={bookingKey}
          groupKey={bookingKey}
          onClose={() => setBookingKey(null)}
          onFiled={onFiled}
          onGoToCharter={onGoToCharter}
        />
      )}
    </Page>
  );
}

function TrainingHeader({ tiers }: { tiers: readonly TierGroup[] }) {
  const format = useFormat();
  const held = tiers.flatMap(({ entries }) => entries).filter(isHeld);
  // Adds the base price of held ratings and nothing else: two held at 5,000 and 8,000 make 13,000,
  // whatever else is on the ladder.
  const invested = sumOf(held, ({ evaluation }) => evaluation.basePrice);
  // The class counter divides by the full display order, not by the tiers passed in, so the total
  // does not depend on what the store offers.
  return (
    <HeaderPlate
      eyebrow="Career / Training"
      title="Type rating school"
      description="Earn a single type rating in a licence class and the whole class unlocks. Ratings widen the aircraft you can be contracted to fly."
      helpSlot={<PageHelpButton view="training" />}
      rightSlot={
        <Counters>
          <Counter caption="Licence classes">
            <span className={TONE_TEXT.success}>
              {tiers.filter(({ status }) => status === 'done').length} / {TIER_DISPLAY_ORDER.length}
            </span>
          </Counter>
          <Counter caption="Ratings held">{held.length}</Counter>
          <Counter caption="Invested">{format.currency(invested)}</Counter>
        </Counters>
      }
    />
  );
}
