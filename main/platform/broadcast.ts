import type { PushChannel, PushPayload } from '#api/table.ts';
import { desktop } from './shell.ts';

export type Broadcast = <Channel extends PushChannel>(channel: Channel, ...payload: PushPayload<Channel>) => void;

/** Pushes an event to the page. Without a window it is dropped: a page fetches the current state when it loads. */
export const broadcast: Broadcast = (channel, ...payload) => {
  const { window } = desktop();
  if (window) window.send(channel, payload);
  else console.debug(`[broadcast] dropped '${channel}'. No live window`);
};
