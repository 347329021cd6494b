/*
 * Lays typed text into a fixed phone mask, a card mask with hidden slots and growing amount masks,
 * then compares what is shown with the bare characters.
 */
import {applyMask, type Mask, numberMask} from '.'

/**
 * Each "d" becomes a digit slot; the rest stay fixed characters.
 */
const phone: Mask = [...'(ddd) ddd-dddd'].map(c => (c === 'd' ? /\d/ : c))
/**
 * An "h" becomes a list of one, which marks its slot as hidden.
 */
const card: Mask = [...'hh dd'].map(c =>
  c === 'h' ? [/\d/] : c === 'd' ? /\d/ : c,
)
const amount = {delimiter: ',', separator: '.'}
const dollars = numberMask({...amount, prefix: '$ ', decimals: 0})
/**
 * For "$ 1234" the prefix is skipped and four digits are counted. The third has two behind its
 * start, so the separator goes before it: "$ 12.34".
 */
const cents = numberMask({...amount, prefix: '$ ', decimals: 2})

test.each([
  ['nothing yet', phone, '', '', ''],
  ['one digit', phone, '5', '(5', '5'],
  ['a group that is full', phone, '555', '(555', '555'],
  ['the next digit', phone, '(5551', '(555) 1', '5551'],
  ['masked already', phone, '(555) 123-4567', '(555) 123-4567', '5551234567'],
  [
    'letters and too many digits',
    phone,
    'a5551234567890',
    '(555) 123-4567',
    '5551234567',
  ],
  ['a deleted digit', phone, '(555) ', '(555) ', '555'],
  ['dollars', dollars, '1234567', '$ 1,234,567', '1234567'],
  ['dollars typed on', dollars, '$ 1,2345', '$ 12,345', '12345'],
  ['an emptied amount', dollars, '$ ', '', ''],
  ['one cent digit', cents, '5', '$ 5', '5'],
  ['cents', cents, '$ 1234', '$ 12.34', '1234'],
  ['cents with thousands', cents, '123456789', '$ 1,234,567.89', '123456789'],
  [
    'a prefix with digits',
    numberMask({...amount, prefix: '$0.0', decimals: 2}),
    '$0.057',
    '$0.057',
    '57',
  ],
])('%s', (_, mask, text, masked, bare) => {
  expect(applyMask({text, mask})).toMatchObject({masked, bare})
})

test('hidden slots read "*"', () => {
  expect(applyMask({text: '1234', mask: card})).toEqual({
    masked: '12 34',
    bare: '1234',
    obfuscated: '** 34',
  })
})
