/*
 * Declares the services of the program around the game: window buttons, outside links, settings,
 * updates, feedback and analytics. They are mostly requests; updates and analytics also push, so
 * that the page need not poll.
 */
import { devRequest, push, request } from '#api/declare.ts';
import type { AnalyticsEvent, AnalyticsEventType } from '#shared/analytics/analyticsEvent.ts';
import type { AnalyticsDebugState } from '#shared/analytics/analyticsLog.ts';
import type { CrashReportInput, FeedbackResult, FeedbackSubmission } from '#shared/feedback/feedback.ts';
import type { SettingKey, Settings } from '#shared/settings/settings.ts';
import type { UpdateStatus } from '#shared/updates/updateStatus.ts';

/**
 * A module that imports this name without an alias hides the browser's global window.
 */
export const window = {
  minimize: request('window:minimize').as<() => void>(),
  toggleMaximize: request('window:toggle-maximize').as<() => void>(),
  close: request('window:close').as<() => void>(),
};

export const shell = {
  openExternal: request('shell:open-external').as<(address: string) => void>(),
};

/**
 * A value travels as a string whatever its key, so callers convert it first. set and delete answer
 * with the whole Settings, which spares the page a second request.
 */
export const settings = {
  getAll: request('settings:get-all').as<() => Settings>(),
  set: request('settings:set').as<(key: SettingKey, value: string) => Settings>(),
  delete: request('settings:delete').as<(key: SettingKey) => Settings>(),
};

/**
 * get and check answer with the same type that onStatus pushes, so one piece of state in the page
 * can take all three.
 */
export const updates = {
  get: request('updates:get').as<() => UpdateStatus>(),
  check: request('updates:check').as<() => UpdateStatus>(),
  install: request('updates:install').as<() => void>(),
  onStatus: push('updates:status').of<[status: UpdateStatus]>(),
};

export const feedback = {
  configured: request('feedback:configured').as<() => boolean>(),
  send: request('feedback:send').as<(submission: FeedbackSubmission, clientId: string) => FeedbackResult>(),
  sendCrash: request('feedback:send-crash').as<(report: CrashReportInput) => FeedbackResult>(),
};

/**
 * onChanged has no payload; in development builds the state behind it comes from debugState.
 */
export const analytics = {
  track: request('analytics:track').as<(event: AnalyticsEvent) => void>(),
  debugState: devRequest('analytics:debug-state').as<() => AnalyticsDebugState>(),
  debugSend: devRequest('analytics:debug-send').as<(type: AnalyticsEventType) => void>(),
  onChanged: push('analytics:changed').of(),
};
