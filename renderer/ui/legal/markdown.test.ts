/*
 * Checks the markdown reader on small samples first, then on the real legal documents, so that a
 * document using marks the reader does not know fails here.
 */
import { expect, test } from 'vitest';
import { documentBody, LEGAL_DOCUMENTS } from './legalDocuments.ts';
import { inline, parse } from './markdown.ts';

test.each(['\n', '\r\n'])('reads every kind of block from lines that end in %j', (lineEnd) => {
  const lines = [
    '## 1. Use',
    'one **bold',
    'span**',
    '- a',
    '  goes on',
    '  * b',
    ' stray',
    '---',
    '| A | B |',
    '|:-|--|',
    '| x || y |',
    '| z |',
  ];
  // `  * b` has a list mark of its own, so its indent does not join it to the item before. `
  // stray` has one space where a continued item needs two, which ends the list. The doubled bar
  // makes an empty cell, and the short row stays short.
  expect(parse(lines.join(lineEnd))).toEqual([
    { kind: 'heading', level: 2, text: '1. Use' },
    { kind: 'paragraph', text: 'one **bold span**' },
    { kind: 'list', items: ['a goes on', 'b'] },
    { kind: 'paragraph', text: 'stray' },
    { kind: 'rule' },
    { kind: 'table', header: ['A', 'B'], rows: [['x', '', 'y'], ['z']] },
  ]);
  expect(documentBody(['# Title', '', '**Velantra**', 'Version'].join(lineEnd))).toBe('Version');
});

test('keeps what it does not know as text and moves on', () => {
  // Four marks are one more than a heading may have, and no separator row follows the first `|`
  // line. A line with a bar does not continue a paragraph either, so each stands alone.
  expect(parse('#### deep\n| no table\n| either')).toEqual(
    ['#### deep', '| no table', '| either'].map((text) => ({ kind: 'paragraph', text })),
  );
  // The single star inside breaks the bold span, and the backtick has no partner.
  expect(inline('**a*b** and `open')).toEqual([{ kind: 'plain', text: '**a*b** and `open' }]);
});

test('finds bold and code spans without looking inside them', () => {
  expect(inline('a **b** c `**d**`')).toEqual([
    { kind: 'plain', text: 'a ' },
    { kind: 'bold', text: 'b' },
    { kind: 'plain', text: ' c ' },
    { kind: 'code', text: '**d**' },
  ]);
});

test.each(Object.values(LEGAL_DOCUMENTS))('$title opens on its version and shows no stray marks', ({ source }) => {
  const blocks = parse(documentBody(source));
  expect(blocks[0]).toMatchObject({ text: expect.stringMatching(/^Version \d+\.\d+ \| Effective \d+ \w+ \d{4}$/) });

  // Headings and paragraphs give their text and lists their items; rules and tables add nothing.
  const texts = blocks.flatMap((block) => ('text' in block ? block.text : 'items' in block ? block.items : []));
  const shown = texts.flatMap(inline).map((piece) => piece.text);
  expect(shown.filter((text) => /[*`{#]/.test(text))).toEqual([]);
});
