import { useState } from 'react';
import { useHangar } from '#renderer/data/pilot/HangarProvider.tsx';
import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import { useAction } from '#renderer/data/useAction.ts';
import { useAircraftTypes } from '#renderer/data/world/WorldDataProvider.tsx';
import { HangarSelector } from '#renderer/features/hangar/HangarSelector.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { LoadFailure } from '#renderer/ui/status/LoadFailure.tsx';
import { SkeletonRows } from '#renderer/ui/status/SkeletonRows.tsx';
import { simulatorName } from '#shared/sim/simulator.ts';

export function HangarPanel() {
  const simulator = simulatorName(useSettings().get('sim.simulator'));
  const types = useAircraftTypes();
  const hangar = useHangar();
  // The stored hangar trails a tick by a round trip, and a second tick built on it would undo the first.
  const [unsaved, setUnsaved] = useState<ReadonlySet<string> | null>(null);
  const saving = useAction((codes: ReadonlySet<string>) => {
    setUnsaved(codes);
    return hangar.setCodes([...codes]).finally(() => setUnsaved((latest) => (latest === codes ? null : latest)));
  });

  const failed = [hangar, types].find(({ error }) => error);
  if (failed?.error) {
    return <LoadFailure title="The hangar could not be loaded" error={failed.error} onRetry={failed.refetch} />;
  }
  return (
    <>
      {saving.error && <ActionErrorBanner message={saving.error} />}
      <Card title={`Installed in ${simulator}`} subtitle="Shared by all careers" className="flex grow flex-col">
        {types.data && !hangar.isLoading ? (
          <HangarSelector aircraft={types.data} value={unsaved ?? hangar.codes} onChange={saving.run} />
        ) : (
          <SkeletonRows label="Loading the hangar" />
        )}
      </Card>
    </>
  );
}
