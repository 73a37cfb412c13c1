/*
 * Checks the draft rules: the minimum length after trimming, which addresses pass, and which
 * fields a report leaves out.
 */
import { expect, test } from 'vitest';
import { draftErrors, toSubmission } from './draft.ts';

/**
 * Valid as it stands, with exactly ten characters of detail once trimmed. The tests override one
 * field at a time.
 */
const DRAFT = { topic: 'flight', summary: '  ', detail: ' 0123456789 ', email: '  ' };

test('the detail needs ten characters after trimming', () => {
  expect(draftErrors(DRAFT)).toEqual({ detail: null, email: null });
  expect(draftErrors({ ...DRAFT, detail: '  123456789  ' }).detail).toBe('Add a little more detail (10+ characters).');
});

test.each([
  [' a@b.c ', true],
  ['a@mail.example.org', true],
  ['a@b', false],
  ['a b@c.d', false],
  ['a@b@c.d', false],
  ['a@.c', false],
])('the address "%s" is valid: %s', (email, valid) => {
  expect(draftErrors({ ...DRAFT, email }).email === null).toBe(valid);
});

test('blank fields are left out of the report', () => {
  // toStrictEqual also tells a missing key from one set to undefined, which toEqual would let
  // pass.
  expect(toSubmission('bug', DRAFT)).toStrictEqual({
    type: 'bug',
    topic: 'flight',
    message: '0123456789',
    notify: false,
  });
});
