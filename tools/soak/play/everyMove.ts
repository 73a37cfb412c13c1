/*
 * Holds the weighted mix of moves for a long random session, along with the mail, logbook and
 * impulse moves that belong to no other group. A move reads what it needs through the rig and
 * returns a call without sending it; `Player.next` picks from `EVERY_MOVE` and passes that call
 * on. Weight is expressed by repetition, so adding or changing one entry shifts the share of the
 * rest.
 */
import { SAMPLE_ARGUMENTS } from '#main/host/testing/sampleArguments.ts';
import type { NonEmpty } from '#shared/random/Rng.ts';
import { call } from '../rigs/Rig.ts';
import { advanceFlight, flyHandsOff, takeCharter, takeCheckride, takeOwnAircraftJob, takeRosterLeg } from './flying.ts';
import type { Move } from './Player.ts';
import { changeSlots, switchCareer } from './slots.ts';
import { tendFleet, trade } from './trading.ts';

/**
 * None of these needs an argument, so the same call objects can be sent again and again, by `look`
 * here and by the archive trial after it has opened a forged career.
 */
export const SCREEN_READS = [
  call('pilot:career-events'),
  call('pilot:airline-history'),
  call('pilot:flight-minutes'),
  call('active-flight:get'),
  call('flight-trail:get'),
  call('careers:overview'),
  call('contracts:list-charter'),
  call('contracts:list-byo-charter'),
  call('crew:pool'),
  call('inbox:list'),
  call('inbox:sync'),
  call('licenses:list-store'),
  call('logbook:list'),
  call('objectives:get'),
  call('occ:get'),
  call('schedule:get'),
  call('aircraft-shop:list'),
  call('transactions:list'),
  call('transactions:summary'),
] as const;

const look: Move = async ({ rng }) => rng.pick(SCREEN_READS);

const handleMail: Move = async (player) => {
  const { rig, rng } = player;
  const items = await rig.ask('inbox:list', 'mail');
  // Keeps mail in which at least one action has a non-empty list of effects, because answering it
  // changes the career.
  const weighty = items.filter(({ actions }) => actions.some(({ effects }) => effects?.length));
  // Six times in ten the choice is among the first four weighty items. If there are none, nothing
  // is picked and the inbox is synced, even when lighter mail is waiting.
  const item = rng.pick(player.chance(0.6) ? weighty.slice(0, 4) : items);
  if (!item) return call('inbox:sync');
  const action = rng.pick(item.actions);
  // An item without actions falls through to the filing requests below, as do three in ten of
  // those that have some.
  if (action && player.chance(0.7)) return call('inbox:act', item.id, action.id, { parkBriefing: player.chance(0.5) });
  return call(rng.pick(['inbox:mark-read', 'inbox:archive', 'inbox:unarchive', 'inbox:delete'] as const), item.id);
};

const editLogbook: Move = async (player) => {
  // With an empty logbook the id is 0, and the request still goes out, so the program has to deal
  // with an entry it may not have.
  const id = player.rng.pick(await player.rig.ask('logbook:list'))?.id ?? 0;
  return player.rng.pick([
    call('logbook:get', id),
    call('logbook:update-notes', id, 'Gusty'),
    call('logbook:delete', id),
  ]);
};

/** Requests made whether or not their moment has come. */
const actOnImpulse: Move = async (player, pilot) =>
  player.rng.pick([
    call('active-flight:cancel'),
    call('active-flight:release'),
    call('active-flight:restart'),
    call('active-flight:start'),
    call('active-flight:complete'),
    call('active-flight:set-simbrief-ofp', ...SAMPLE_ARGUMENTS['active-flight:set-simbrief-ofp']),
    call('contracts:refresh-charter'),
    call('contracts:refresh-byo-charter'),
    call('schedule:accept'),
    call('sim:stop'),
    call('pilot:create', player.newPilot()),
    call('pilot:resign'),
    call('pilot:apply-for-airline', player.rng.pick(player.airlines)?.id ?? 0),
    call('pilot:set-airline-base', player.anyIcao()),
    call('pilot:set-current-location', player.anyIcao()),
    call('pilot:adjust-xp', player.rng.int(0, 20_000)),
    call('pilot:adjust-reputation', player.rng.int(-10, 30)),
    call('pilot:adjust-money', -Math.round(pilot.money * player.rng.next())),
  ]);

/**
 * Listed once among 200 entries and acting one time in five, a reset comes about once in 1,000
 * moves if picks are even. The null otherwise becomes a plain read in `Player.next`.
 */
const startOver: Move = async (player) => (player.chance(0.2) ? call('pilot:reset') : null);

/**
 * Repeats the same function, so 30 of the 200 entries give a move a share of 15 percent.
 */
const times = (weight: number, move: Move) => Array.from({ length: weight }, () => move);

/** A move is listed as often as it should come up. */
export const EVERY_MOVE: NonEmpty<Move> = [
  startOver,
  ...times(2, changeSlots),
  ...times(2, switchCareer),
  ...times(30, advanceFlight),
  ...times(8, flyHandsOff),
  ...times(4, takeCharter),
  ...times(10, takeOwnAircraftJob),
  ...times(30, takeRosterLeg),
  ...times(10, takeCheckride),
  ...times(12, trade),
  ...times(6, tendFleet),
  ...times(25, handleMail),
  ...times(4, editLogbook),
  ...times(30, actOnImpulse),
  ...times(26, look),
];
