/*
 * Loads the aircraft shop and shows it as three tabs: owned aircraft, new types and used listings.
 * One view holds the chosen tab, the purchase flow and the actions on owned aircraft, and passes
 * them down to the tabs and dialogs. Picking a new or used aircraft goes to the purchase dialogs,
 * while picking an owned one selects it by id and opens its detail dialog. Actions finish by
 * reloading the shop, and those that move money reload the pilot as well.
 */
import { useMemo, useState } from 'react';
import { aircraftShopApi } from '#renderer/data/clients.ts';
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { useAircraftShop } from '#renderer/data/pilot/useAircraftShop.ts';
import { useAction } from '#renderer/data/useAction.ts';
import { PageHelpButton } from '#renderer/features/tour/PageHelpButton.tsx';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Counter, Counters } from '#renderer/ui/figures/Counters.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { PageTabs } from '#renderer/ui/page/PageTabs.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { LoadPlaceholder } from '#renderer/ui/status/LoadPlaceholder.tsx';
import { indexByCode } from '#shared/aircraft/aircraftType.ts';
import type { AircraftShop } from '#shared/market/aircraftShop.ts';
import { paidTotal } from '#shared/market/fleetWorth.ts';
import { FleetTab } from './bays/FleetTab.tsx';
import { ratedTypeCodes } from './market/offer.ts';
import { PurchaseDialogs } from './market/PurchaseDialogs.tsx';
import { ShowroomTab } from './market/ShowroomTab.tsx';
import { UsedMarketTab } from './market/UsedMarketTab.tsx';
import { usePurchase } from './market/usePurchase.ts';
import { OwnedAircraftDetailModal } from './owned/OwnedAircraftDetailModal.tsx';
import { useOwnedActions } from './owned/useOwnedActions.ts';

type FleetTabId = 'fleet' | 'showroom' | 'used';

/**
 * The guards run in order: loading or failure first, then a finished load without data. FleetView
 * therefore gets a shop that is present and needs no null checks. Its state lives only while it is
 * mounted, so showing a placeholder again would drop the chosen tab.
 */
export function FleetPage() {
  const load = useAircraftShop();
  if (load.isLoading || load.error) return <LoadPlaceholder label="Loading the fleet" load={load} />;
  if (!load.data) return <CenteredMessage>No data</CenteredMessage>;
  return <FleetView shop={load.data} reloadShop={load.refetch} />;
}

function FleetView({ shop, reloadShop }: { shop: AircraftShop; reloadShop: () => Promise<void> }) {
  const { pilot, allAircraft, owned, used } = shop;
  const { refetch: reloadPilot } = usePilot();
  // The balance is part of the shop data, but the pilot provider holds its own copy for its other
  // readers. Reloading just one of them would leave two different balances on screen after a
  // payment.
  const reloadAfterPayment = () => Promise.all([reloadShop(), reloadPilot()]);
  // The memo keeps the same index until the aircraft list changes. The rated codes below depend on
  // that identity and would otherwise be worked out on every render.
  const aircraftByCode = useMemo(() => indexByCode(allAircraft), [allAircraft]);
  const ratedCodes = useMemo(() => ratedTypeCodes(pilot.licenses, aircraftByCode), [pilot, aircraftByCode]);

  // Null means that the user has not picked a tab yet. Until then the tab follows the fleet: a
  // pilot with no aircraft lands on the showroom, one with any lands on the fleet.
  const [chosenTab, chooseTab] = useState<FleetTabId | null>(null);
  const tab = chosenTab ?? (owned.length === 0 ? 'showroom' : 'fleet');
  // A finished purchase moves to the fleet tab, where the new aircraft will appear, and returns
  // the reload promise so that the caller can wait for it.
  const purchase = usePurchase(() => {
    chooseTab('fleet');
    return reloadAfterPayment();
  });
  const ownedActions = useOwnedActions({ reloadShop, reloadAfterPayment });
  // Reloading waits for the refresh to succeed, so a failed one leaves the current listings in
  // place and shows its error above them.
  const refresh = useAction(() => aircraftShopApi.refreshUsed().then(reloadShop));
  // Looking the aircraft up by id on each render gives the open dialog fresh data after a reload.
  // Once the aircraft has left the fleet, nothing is found and the dialog closes.
  const selected = owned.find(({ id }) => id === ownedActions.selectedId);
  // Showroom and used market take the same three props, so both tabs start a purchase in the same
  // way.
  const market = { ratedCodes, pilot, onPick: purchase.view };

  return (
    <Page>
      <FleetHeader shop={shop} />
      <PageTabs<FleetTabId>
        data-tour="fleet-tabs"
        tabs={[
          { id: 'fleet', label: 'My fleet', count: owned.length },
          { id: 'showroom', label: 'Showroom', count: allAircraft.length },
          { id: 'used', label: 'Used market', count: used.length },
        ]}
        active={tab}
        onChange={chooseTab}
        maxWidth={null}
        className="px-0"
      />
      <div data-tour="fleet-body" className="@container flex flex-col gap-4">
        {tab === 'fleet' && (
          <FleetTab
            owned={owned}
            aircraftByCode={aircraftByCode}
            onPick={({ id }) => ownedActions.select(id)}
            onShowroom={() => chooseTab('showroom')}
          />
        )}
        {tab === 'showroom' && <ShowroomTab allAircraft={allAircraft} owned={owned} {...market} />}
        {tab === 'used' && refresh.error && (
          <ActionErrorBanner message={refresh.error} onDismiss={refresh.clearError} />
        )}
        {tab === 'used' && (
          <UsedMarketTab
            listings={used}
            aircraftByCode={aircraftByCode}
            nextRefreshAt={shop.nextRefreshAt}
            refreshBusy={refresh.busy}
            onRefresh={() => refresh.run()}
            {...market}
          />
        )}
      </div>
      <PurchaseDialogs purchase={purchase} ratedCodes={ratedCodes} pilot={pilot} />
      {selected && (
        <OwnedAircraftDetailModal
          owned={selected}
          aircraft={aircraftByCode.get(selected.aircraftCode) ?? null}
          pilot={pilot}
          actions={ownedActions}
        />
      )}
    </Page>
  );
}

function FleetHeader({ shop: { pilot, owned } }: { shop: AircraftShop }) {
  const format = useFormat();
  return (
    <HeaderPlate
      eyebrow="Career / Fleet"
      title="Fleet & hangar"
      description="Buy new from the showroom, hunt bargains on the used market, and manage the aircraft you own."
      helpSlot={<PageHelpButton view="fleet" />}
      rightSlot={
        <Counters>
          <Counter caption="Balance">
            <span className="text-braid">{format.currency(pilot.money)}</span>
          </Counter>
          <Counter caption="Owned">{owned.length}</Counter>
          <Counter caption="Fleet value">{format.currency(paidTotal(owned))}</Counter>
        </Counters>
      }
    />
  );
}
