/*
 * Sends long results through writeSocketMessage and readSocketMessage and checks that they equal a
 * plain JSON round trip, whether or not the table form was used.
 */
import { expect, test } from 'vitest';
import { readSocketMessage, writeSocketMessage } from './socketText.ts';

/**
 * 300 records exceed the 200 that a table needs. Odd ids have a null iata, which a row must carry
 * unharmed.
 */
const fields = Array.from({ length: 300 }, (_, id) => ({ id, iata: id % 2 ? null : 'AMS', runways: [{ id }] }));

test.each([
  ['like records', fields, true],
  ['names in another order', [...fields, { runways: [], iata: 'LHR', id: -1 }], true],
  ['a record with a name more', [...fields, { id: -1, iata: null, runways: [], closed: true }], false],
  ['a record with another name', [...fields, { id: -1, icao: 'EHAM', runways: [] }], false],
  ['an undefined value in the first', [{ id: -1, iata: undefined, runways: [] }, ...fields], false],
  ['a gap', [...fields, null], false],
  ['lists', fields.map(({ id }) => [id, id]), false],
])('a long result arrives as plain JSON would bring it: %s', (_, result, isShorter) => {
  const message = { kind: 'result', id: 7, result } as const;
  const [text, plain] = [writeSocketMessage(message), JSON.stringify(message)];
  expect(readSocketMessage(text)).toStrictEqual(JSON.parse(plain));
  // The length reveals the path taken: a table is shorter, while a list that is turned down is
  // written as plain JSON, of equal length.
  expect(text.length < plain.length).toBe(isShorter);
});
