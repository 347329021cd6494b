/*
 * Calls three helpers of the review directly with plain data, without rendering: the one that
 * cleans configured presets, the one that finds a sole possible stake, and the one that turns
 * stored selections into rows. Fees are in cents throughout.
 */
import {feePresets, onlyFee} from './entryFee'
import {wheelsPickRows} from './pickRows'

test('presets are whole cents in order, or the usual ones', () => {
  expect(feePresets([2000, 0.5, '5', 100])).toEqual([100, 2000])
  expect(feePresets({})).toEqual([100, 500, 1000, 2000, 5000])
})

// With presets 100 and 500, a maximum of 300 leaves just the 100, and the expected fee is the
// maximum itself, still open to change. Equal limits fix the fee, and a maximum of 0 yields
// nothing.
test.each([
  [[100, 500], {minEntryFee: 1, maxEntryFee: 3000}, undefined],
  [[100, 500], {minEntryFee: 1, maxEntryFee: 500}, undefined],
  [[100, 500], {minEntryFee: 1, maxEntryFee: 300}, {fee: 300, isFixed: false}],
  [[100, 500], {minEntryFee: 100, maxEntryFee: 100}, {fee: 100, isFixed: true}],
  [[100, 500], {minEntryFee: 1, maxEntryFee: 0}, undefined],
  [[], {minEntryFee: 1, maxEntryFee: 9000}, {fee: 9000, isFixed: false}],
])('with presets of %j and limits of %j', (presets, range, expected) => {
  const only = onlyFee(presets, range)
  expect(only && {...only, fee: only.fee.toNumber()}).toEqual(expected)
})

test('a pick on another line shows that line and its own word', () => {
  const question = {
    _id: 'q1',
    qT: {k: ['title'], o: {line: 20.5, statText: 'points'}},
    c: [
      {l: 20.5, c: [['a', 'over', 2]]},
      {l: 24.5, c: [['b', 'under', 2]]},
    ],
    pci: 0,
    isPromo: true,
  }
  const section = {title: {k: ['name']}, gameId: 'g', playerId: 'p'}
  // The selection under gone has no data, so exactly one row is expected.
  const rows = wheelsPickRows({
    contestId: 'c1',
    selections: {q1: 'b', gone: 'x'},
    selectionsData: {q1: {...section, q: [question]}},
  })
  expect(rows).toEqual([
    expect.objectContaining({
      questionId: 'q1',
      playerTitle: {i18nKey: ['name'], additionalOptions: undefined},
      questionTitle: {
        i18nKey: 'pickSelection.questionTitles.wheelsSummary',
        additionalOptions: {
          line: 24.5,
          statText: 'points',
          type: 'pickSelection.choiceTitles.multiLine.under-wheelsSummary',
        },
      },
      sportdataKeys: ['g:p', 'promoQuestion'],
    }),
  ])
})
