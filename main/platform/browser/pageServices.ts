/*
 * Registers a handler on the router for each channel of the desktop services. Arguments pass
 * through a schema first and then go to the dialogs or to the notices, whose return value becomes
 * the answer.
 */
import { z } from 'zod';
import { browserShell } from '#api/browserShell.ts';
import type { RequestRouter } from '../RequestRouter.ts';
import type { PageDialogs } from './PageDialogs.ts';

interface PageNotices {
  linkFollowed(address: string): void;
  focusChanged(focused: boolean): void;
}

/** Answers the requests with which the page does a desktop's part: dialogs, links and focus. */
export function servePageServices(router: RequestRouter, dialogs: PageDialogs, notices: PageNotices): void {
  // `parse` throws on a wrong type or number of arguments; inside the async function that becomes
  // a rejected answer, and the handler is not run.
  const serve = <Args extends unknown[]>(
    { channel }: { channel: string },
    schema: z.ZodType<Args>,
    handler: (...args: Args) => unknown,
  ) => router.serve(channel, async (args) => handler(...schema.parse(args)));
  const id = z.number();
  const pick = z.object({ folder: z.string(), name: z.string() }).nullable();

  serve(browserShell.answerBox, z.tuple([id, z.number()]), (box, button) => dialogs.answerBox(box, button));
  serve(browserShell.answerChooser, z.tuple([id, pick]), (chooser, picked) => dialogs.answerChooser(chooser, picked));
  serve(browserShell.listFolder, z.tuple([id, z.string()]), (chooser, path) => dialogs.listFolder(chooser, path));
  // Handed over without its object, as is `focusChanged` below, so neither may rely on `this`.
  serve(browserShell.followLink, z.tuple([z.string()]), notices.linkFollowed);
  serve(browserShell.reportFocus, z.tuple([z.boolean()]), notices.focusChanged);
}
