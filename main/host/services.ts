/*
 * Builds the long-lived services on one set of repositories and one simulator manager, starts
 * them, and registers the tasks that end them at shutdown. Services reach each other through their
 * constructors, so one that is handed to another has to be built before it. Two links run through
 * module-level setters instead, the active-flight listener and the analytics sink, and both are
 * set back to null at shutdown. The inbox is driven by a timer.
 */
import { setAnalyticsSink } from '#main/career/analyticsSink.ts';
import { InboxService } from '#main/inbox/InboxService.ts';
import { FoqaTracker } from '#main/monitoring/leg/FoqaTracker.ts';
import { FuelTracker } from '#main/monitoring/leg/FuelTracker.ts';
import { LandingDetector } from '#main/monitoring/leg/LandingDetector.ts';
import { LegPhaseKeeper } from '#main/monitoring/leg/LegPhaseKeeper.ts';
import { TrackRecorder } from '#main/monitoring/leg/TrackRecorder.ts';
import { WarningTracker } from '#main/monitoring/leg/WarningTracker.ts';
import { ObjectivesService } from '#main/monitoring/objectives/ObjectivesService.ts';
import { OccService } from '#main/monitoring/occ/OccService.ts';
import { FlightCompletionWatcher } from '#main/monitoring/watchers/FlightCompletionWatcher.ts';
import { FlightStartWatcher } from '#main/monitoring/watchers/FlightStartWatcher.ts';
import { PowerSaveManager } from '#main/monitoring/watchers/PowerSaveManager.ts';
import { WeatherClient } from '#main/monitoring/weather/WeatherClient.ts';
import { broadcast } from '#main/platform/broadcast.ts';
import type { SimManager } from '#main/sim/SimManager.ts';
import { setActiveFlightListener } from '#main/store/activeFlightChanges.ts';
import { DamageWatch } from '#main/store/DamageWatch.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { INBOX_DELIVERY_TICK_MS } from '#shared/balancing/inbox/pacing.ts';
import { AnalyticsService } from './analytics/AnalyticsService.ts';
import { NativeNotifier } from './NativeNotifier.ts';
import { announceDamagedCareer } from './restoredCareer.ts';
import type { ShutdownTasks } from './ShutdownTasks.ts';

/**
 * Derived from the returned object, so a service added there is at once part of the type.
 */
export type Services = ReturnType<typeof startServices>;

/** Builds and starts the long-lived services. The order is that in which they hear a simulator frame. */
export function startServices(repos: Repositories, simManager: SimManager, shutdown: ShutdownTasks) {
  // First, so that it hears of damage that the others meet as they start.
  const damageWatch = started(new DamageWatch(announceDamagedCareer));
  shutdown.add(() => damageWatch.stop());

  // These four start ahead of the completion watcher, so a frame that ends a flight has reached
  // them before the watcher acts on it.
  const trackRecorder = started(new TrackRecorder(repos, simManager));
  const fuelTracker = started(new FuelTracker(repos, simManager));
  const warningTracker = started(new WarningTracker(repos, simManager));
  const foqaTracker = started(new FoqaTracker(repos, simManager));
  const powerSave = new PowerSaveManager(repos);
  // Covers the state found at launch; later calls come from the active-flight listener below and
  // from a changed setting.
  powerSave.sync();
  const startWatcher = started(new FlightStartWatcher(repos, simManager));
  const phaseKeeper = started(new LegPhaseKeeper(repos, simManager));
  const landingDetector = started(new LandingDetector(repos, simManager));

  const notifier = new NativeNotifier(repos);
  shutdown.add(() => notifier.stop());
  // Has no start step of its own here. It is built at this point because the completion watcher
  // needs it, and the timer set up further down calls its `sync`.
  const inbox = new InboxService(repos, broadcast, notifier);

  const completionWatcher = started(
    new FlightCompletionWatcher(repos, simManager, {
      trackRecorder,
      fuelTracker,
      warningTracker,
      foqaTracker,
      landingDetector,
      inbox,
    }),
  );
  const weather = new WeatherClient();
  const occ = started(new OccService(repos, simManager, { fuelTracker, startWatcher, weather, notifier }));
  shutdown.add(() => occ.stop());
  // One function serves both services, so a change of the active flight reaches the power-save
  // manager first and then `occ`.
  setActiveFlightListener(() => {
    powerSave.sync();
    occ.refreshQuietly();
  });
  shutdown.add(() => setActiveFlightListener(null));
  const objectives = new ObjectivesService(repos, inbox);

  const analytics = startAnalytics(repos, shutdown);
  startInboxTick(inbox, shutdown);

  // Listed once for two uses: their stop tasks are added below, and the returned object hands them
  // out as a group.
  const legStateHolders = [trackRecorder, fuelTracker, warningTracker, foqaTracker, landingDetector];
  // These stop tasks are added after the one for `occ`, which holds the fuel tracker and the start
  // watcher. `service` is a new binding on each pass, so every task stops its own service.
  for (const service of [...legStateHolders, startWatcher, phaseKeeper, completionWatcher])
    shutdown.add(() => service.stop());

  return {
    repos,
    simManager,
    damageWatch,
    trackRecorder,
    fuelTracker,
    warningTracker,
    foqaTracker,
    landingDetector,
    powerSave,
    notifier,
    inbox,
    weather,
    occ,
    objectives,
    analytics,
    legStateHolders,
  };
}

/**
 * Returns the same object with its concrete type, so a service can be built, started and assigned
 * in one expression.
 */
function started<Service extends { start(): void }>(service: Service): Service {
  service.start();
  return service;
}

function startAnalytics(repos: Repositories, shutdown: ShutdownTasks): AnalyticsService {
  const analytics = new AnalyticsService(repos, broadcast);
  // Set before the session opens, so that events sent through the sink from then on reach this
  // service. Its removal is also registered ahead of closing the session.
  setAnalyticsSink((event) => analytics.track(event));
  shutdown.add(() => setAnalyticsSink(null));
  analytics.openSession();
  analytics.trackLaunch();
  shutdown.add(() => analytics.closeSession());
  return analytics;
}

function startInboxTick(inbox: InboxService, shutdown: ShutdownTasks): void {
  // The first delivery comes one full interval after launch, not at once.
  const tick = setInterval(() => {
    try {
      inbox.sync();
    } catch (error) {
      // An exception that left a timer callback would reach the process-wide `uncaughtException`
      // handler, which calls `fatal`. Caught here, a failed tick costs one delivery and the next
      // tick tries again.
      console.error('[inbox] delivery tick failed:', error);
    }
  }, INBOX_DELIVERY_TICK_MS);
  shutdown.add(() => clearInterval(tick));
}
