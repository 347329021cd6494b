/*
 * Runs sample texts through the parser with the golf and the fantasy markers and compares the
 * spans. Each span is flattened to a string such as "bold:a" or "numbered1:a", so kind, number and
 * text are checked together, while a link's target is left to the last table.
 */
import {fantasyMarkers, golfMarkers, type Markers} from './markers'
import {parseMarkup, type Span} from './parseMarkup'

/** Each span as its text, with its kind in front. */
const drawn = (text: string, markers: Markers, numberedStyles?: number) =>
  parseMarkup(text, markers, numberedStyles).map(({kind, number, text}) =>
    kind ? `${kind}${number ?? ''}:${text}` : text,
  )

// Alternate claims its runs ahead of bold. So "&&a **b**&&" keeps its stars as text, while in "**a
// &&b&&**" the stars end up in two separate pieces, neither of which holds a pair.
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
  [
    'phone numbers in a row, and digits that are none',
    '412-555-0177 (412) 555-0178 v.4125550177 x4125550177',
    [
      'phone:412-555-0177',
      ' ',
      'phone:(412) 555-0178',
      ' v.4125550177 x4125550177',
    ],
  ],
  ['money and dates', '$1,234,567 on 2024-05-06', ['$1,234,567 on 2024-05-06']],
])('%s', (_, text, spans) => {
  expect(drawn(text, golfMarkers)).toEqual(spans)
  // The two lists put contacts, emphases and numbered spans in different orders, which must not
  // show in these texts.
  expect(drawn(text, fantasyMarkers)).toEqual(spans)
})

// The fantasy list reads "##" before contacts, so the phone number stays inside its span; the golf
// list has no such marker and makes it a phone span.
test.each([
  [
    '%%team%% ##help 1-800-555-0199## !!settings!!',
    [
      'support:team',
      ' ',
      'responsibleGaming:help 1-800-555-0199',
      ' ',
      'settings:settings',
    ],
  ],
  ['%%a\nb%% ##**a**##', ['%%a\nb%% ', 'responsibleGaming:**a**']],
])('only the fantasy side reads %j', (text, spans) => {
  expect(drawn(text, fantasyMarkers)).toEqual(spans)
  expect(drawn(text, golfMarkers)).not.toEqual(spans)
})

// Numbers count from 0, so two styles cover 0 and 1 and "##2##" stays as written. The third style
// lets it through.
test('a numbered span needs a style of its number', () => {
  const text = '##1##a##1## ##2##b##2##'
  expect(drawn(text, golfMarkers, 2)).toEqual(['numbered1:a', ' ##2##b##2##'])
  expect(drawn(text, fantasyMarkers, 3)).toEqual([
    'numbered1:a',
    ' ',
    'numbered2:b',
  ])
})

// A kind other than internal or external still gives a link span, but one without a target.
test.each<[string, Span['opens']]>([
  ['@@https://a.test/t;internal;T@@', {address: 'https://a.test/t', by: 'app'}],
  ['@@https://a.test;external;T@@', {address: 'https://a.test', by: 'browser'}],
  ['@@https://a.test;other;T@@', undefined],
])('a press on %s', (text, opens) => {
  expect(parseMarkup(text, golfMarkers)[0]?.opens).toEqual(opens)
})
