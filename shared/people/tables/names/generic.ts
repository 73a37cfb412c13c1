/*
 * Supplies one fallback pool of names, with a single list of first names for both genders and
 * surnames drawn from many languages.
 */
import type { NamePool } from './namePool.ts';

/**
 * Both first-name fields take this same array, which marks the pool as gender-neutral; `as const`
 * keeps its tuple type, so it counts as non-empty.
 */
const GENERIC_FIRST = [
  'Alex', 'Sam', 'Jordan', 'Taylor', 'Morgan', 'Casey', 'Robin', 'Jamie', 'Riley', 'Avery', 'Quinn', 'Drew', 'Sasha',
  'Noa', 'Ari', 'Kim', 'Dana', 'Eden', 'Remy', 'Rowan', 'Sky', 'Jesse', 'Toni', 'Nico', 'Mika', 'Luka', 'Dani', 'Jo',
  'Andy', 'Chris', 'Francis', 'Kris', 'Lou', 'Pat', 'Rene',
] as const;

/** For every country without a pool of its own. */
export const GENERIC: NamePool = {
  firstM: GENERIC_FIRST,
  firstF: GENERIC_FIRST,
  last: [
    'Adler', 'Novak', 'Marin', 'Costa', 'Silva', 'Santos', 'Haas', 'Berger', 'Kovac', 'Horvat', 'Popov', 'Petrov',
    'Nagy', 'Ionescu', 'Mensah', 'Okafor', 'Diallo', 'Traore', 'Kamara', 'Abebe', 'Mwangi', 'Rahman', 'Karimi', 'Aziz',
    'Cohen', 'Levy', 'Tan', 'Wong', 'Nguyen', 'Reyes', 'Cruz', 'Rivera', 'Morris', 'Grant', 'Laine',
  ],
};
