/*
 * Answers requests to read and change the hangar. Each change replies with the list read back from
 * the store, so the caller sees what was kept: C172, A320, C172 returns as A320, C172.
 */
import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import type { Repositories } from '#main/store/repositories.ts';

export function registerHangarIpc(repos: Repositories): void {
  handle('hangar:get', [], () => repos.hangar.getCodes());
  handle('hangar:set', [z.array(z.string())], (codes) => {
    repos.hangar.setCodes(codes);
    return repos.hangar.getCodes();
  });
  handle('hangar:add', [z.string()], (code) => {
    repos.hangar.add(code);
    return repos.hangar.getCodes();
  });
  handle('hangar:remove', [z.string()], (code) => {
    repos.hangar.remove(code);
    return repos.hangar.getCodes();
  });
}
