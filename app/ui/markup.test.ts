/*
 * Describes the markup by example: which spans a text falls into, and what a press on one opens.
 * The first tables compare spans in a short written form, such as "bold:a" for a bold "a", and
 * plain text stands without a kind. Empty spans don't appear, since the parser drops them.
 */
import {parseMarkup, type Span} from './markup'

/** Each span as its text, with its kind in front. */
const drawn = (text: string, numberedStyles?: number) =>
  parseMarkup(text, numberedStyles).map(({kind, number, text}) =>
    kind ? `${kind}${number ?? ''}:${text}` : text,
  )

// The two nesting rows depend on the order of the rules. Alternate claims its span before bold
// looks, so "**a &&b&&**" leaves a lone "**" on each side, and neither piece holds a pair for
// bold.
test.each<[string, string, string[]]>([
  [
    'every pair',
    '**a** b **c** ^^d^^ &&e&&',
    ['bold:a', ' b ', 'bold:c', ' ', 'italics:d', ' ', 'alternate:e'],
  ],
  ['an unpaired marker', '5 ** 3', ['5 ** 3']],
  ['an empty pair', 'a****b', ['a', 'b']],
  ['a line break in bold', '**a\nb**', ['bold:a\nb']],
  ['a line break in a link', '@@u;internal;a\nb@@', ['@@u;internal;a\nb@@']],
  ['a link of two fields', 'a @@u;internal@@', ['a ']],
  ['a link of four fields', '@@u;internal;a;b@@', ['link:a']],
  ['bold in alternate', '&&a **b**&&', ['alternate:a **b**']],
  ['alternate in bold', '**a &&b&&**', ['**a ', 'alternate:b', '**']],
  [
    'contacts',
    'Call 1-800-555-0199 or mail help@pelto.test.',
    [
      'Call ',
      'phone:1-800-555-0199',
      ' or mail ',
      'email:help@pelto.test',
      '.',
    ],
  ],
  ['money and dates', '$1,234,567 on 2024-05-06', ['$1,234,567 on 2024-05-06']],
])('%s', (_, text, spans) => {
  expect(drawn(text)).toEqual(spans)
})

test('a numbered span needs a style of its number', () => {
  // Two styles make rules for the numbers 0 and 1 only, so the "##2##" markers stay in the plain
  // text.
  expect(drawn('##1##a##1## ##2##b##2##', 2)).toEqual([
    'numbered1:a',
    ' ##2##b##2##',
  ])
})

test.each<[string, Span['opens']]>([
  ['@@https://a.test/t;internal;T@@', {address: 'https://a.test/t', by: 'app'}],
  ['@@https://a.test;external;T@@', {address: 'https://a.test', by: 'browser'}],
  ['@@https://a.test;other;T@@', undefined],
  ['(800) 555-0199', {address: 'tel:(800) 555-0199', by: 'system'}],
  ['a@b.test', {address: 'mailto:a@b.test', by: 'system'}],
])('a press on %s', (text, opens) => {
  // Each text is one span from end to end. The empty pieces around it are dropped, which puts the
  // claimed span at place 0.
  expect(parseMarkup(text)[0]?.opens).toEqual(opens)
})
