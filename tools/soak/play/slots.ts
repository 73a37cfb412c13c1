import { call } from '../rigs/Rig.ts';
import type { Move } from './Player.ts';

export const switchCareer: Move = async ({ rig, rng }) => {
  const other = rng.pick((await rig.ask('careers:overview')).careers.filter(({ active }) => !active));
  return other && call('careers:switch', other.id);
};

/** Fills a free slot with a new or an imported career, and otherwise frees one. The first career stays, to grow long. */
export const changeSlots: Move = async (player) => {
  const { rig, rng } = player;
  const { careers, freeSlots } = await rig.ask('careers:overview');
  const archive = player.anyArchive();
  const slot = rng.pick(freeSlots);
  if (!archive || player.chance(0.15)) {
    rig.choose(player.newArchivePath());
    return call('careers:export', rng.pick(careers)?.id ?? '');
  }
  if (!slot) return call('careers:delete', rng.pick(careers.slice(1).filter(({ active }) => !active))?.id ?? '');
  if (player.chance(0.3)) return call('careers:create', { slot, pilot: player.newPilot(), tutorialSeen: [] });
  rig.choose(archive);
  await rig.ask('careers:inspect-import');
  return call('careers:import', slot);
};
