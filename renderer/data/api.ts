import type { Api } from '#api/createApi.ts';

/** The page's only way to the main process. Absent in unit tests, which have no page. */
export const api: Api = globalThis.window?.api;
