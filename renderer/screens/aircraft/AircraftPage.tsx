/*
 * Lays out the aircraft encyclopaedia as a searchable list of families beside the details of the
 * chosen one. Both panes draw from the state of useFamilyBrowser, which gets the loaded types and
 * an optional starting code. While the types load, or when loading has failed, a placeholder takes
 * the place of both.
 */
import { useRef } from 'react';
import { useAircraftTypes } from '#renderer/data/world/WorldDataProvider.tsx';
import { PageHelpButton } from '#renderer/features/tour/PageHelpButton.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { LoadPlaceholder } from '#renderer/ui/status/LoadPlaceholder.tsx';
import { AircraftDetail } from './detail/AircraftDetail.tsx';
import { FamilyList } from './FamilyList.tsx';
import { useFamilyBrowser } from './useFamilyBrowser.ts';

export function AircraftPage({ initialAircraftCode }: { initialAircraftCode?: string }) {
  const types = useAircraftTypes();
  // Called before the loading check, because hooks must run in the same order on every render. It
  // therefore also gets whatever `data` holds while the types are still loading.
  const browser = useFamilyBrowser(types.data, initialAircraftCode);
  const { family, variant } = browser;
  // Null while the placeholder is shown, since the scrolling pane is not mounted then.
  const detailRef = useRef<HTMLDivElement>(null);

  return (
    <Page fill>
      <HeaderPlate
        eyebrow="World / Aircraft"
        title="Aircraft"
        description="Encyclopaedia of every aircraft type, grouped by family, with full specs and manufacturer info."
        helpSlot={<PageHelpButton view="aircraft" />}
      />
      {types.isLoading || types.error ? (
        <LoadPlaceholder label="Loading aircraft" load={types} />
      ) : (
        <div className="flex min-h-0 flex-1 gap-4">
          <FamilyList
            families={browser.listed}
            total={browser.families.length}
            search={browser.search}
            onSearch={browser.setSearch}
            selectedId={family?.id ?? null}
            onPick={(picked) => {
              browser.pickFamily(picked);
              // The pane outlives a change of family and would keep its scroll position, so a new
              // family starts at the top. Picking a variant leaves the position alone.
              detailRef.current?.scrollTo({ top: 0 });
            }}
          />
          <div
            ref={detailRef}
            data-tour="aircraft-detail"
            className="@container relative min-w-0 flex-1 overflow-y-auto rounded-2xl"
          >
            {family && variant ? (
              <AircraftDetail family={family} variant={variant} onPickVariant={browser.pickVariant} />
            ) : (
              <CenteredMessage>No aircraft to show.</CenteredMessage>
            )}
          </div>
        </div>
      )}
    </Page>
  );
}
