import type { CareerServiceHooks } from '#main/store/slots/CareerService.ts';
import { announceRestoredCareer } from './restoredCareer.ts';
import type { Services } from './services.ts';
import { reconnectSimulator } from './simConfig.ts';

/** What the services do around a change of the open career file, so that nothing of one career reaches the next. */
export function careerHooks(services: Services): CareerServiceHooks {
  const { repos, simManager, damageWatch, trackRecorder, notifier, legStateHolders, occ, powerSave } = services;
  return {
    leave() {
      damageWatch.stop();
      trackRecorder.stop();
      notifier.stop();
    },
    enter() {
      damageWatch.start();
      for (const holder of legStateHolders) holder.resetForRestart();
      trackRecorder.start();
      occ.resetForCareerSwitch();
      powerSave.sync();
    },
    simulatorChanged: () => reconnectSimulator(repos, simManager, '[careers] sim reload after switch failed:'),
    restoredFromBackup: announceRestoredCareer,
  };
}
