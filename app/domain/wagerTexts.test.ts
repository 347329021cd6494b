/*
 * Pins the English texts for wagers and their questions, with the real strings loaded instead of
 * keys. The tables cover each wager result, gains that floating point would spoil, and the
 * fallbacks of a question's title.
 */
import {en} from '@app/strings'
import {texts} from '@platform/texts'
import {formatOdds} from './odds'
import {formatQuestionBottomTitle, formatWagerResult} from './wagerTexts'

beforeAll(() => texts.load('golf', en))
/**
 * Read while the module loads, before the hook above has run, so the tests count on this same
 * object finding the texts later.
 */
const i18n = texts.golf

test.each([
  ['won', {score: 700}, 'Won: +$7'],
  ['lost', {amountRisked: 2500, score: 0}, 'Lost: -$25'],
  ['push', {}, 'Push'],
  ['canceled', {}, 'Canceled'],
  [undefined, {amountRisked: 200, decimalOdds: 2.5}, 'To Win: +$3'],
] as const)('a wager that is %s', (wagerResult, amounts, text) => {
  expect(formatWagerResult({wagerResult, i18n, ...amounts})).toBe(text)
})

// The first two gains are 200 cents on paper but may come out a hair less in floating point. The
// third is truly 199.6 cents and must stay at $1, so rounding to whole cents would fail here.
test.each([
  [1, 5, 1000, '+$2'],
  [1, 3, 600, '+$2'],
  [499, 500, 200, '+$1'],
])('%s/%s on %s cents wins %s', (num, denom, amountRisked, gain) => {
  const decimalOdds = formatOdds({num, denom}, 'Decimal', false)
  expect(formatWagerResult({i18n, amountRisked, decimalOdds})).toBe(
    `To Win: ${gain}`,
  )
})

const rival = {_id: 'c2', title: 'Ann Ives'}

// Round 0 counts as no round, and the blank after the name stays.
test.each([
  ['matchupWagering', {roundIndex: 2}, [], 'vs. Ann Ives  (Rd 2)'],
  ['matchupWagering', {roundIndex: 0}, [], 'vs. Ann Ives '],
  ['eventWinnerWagering', {}, ['fullTournamentWinner'], 'Tournament winner'],
  ['eventWinnerWagering', {roundIndex: 3}, [], 'Best Round 3 score'],
  ['other', {shortQuestionTitle: 'Eagles'}, [], 'Eagles'],
  ['other', {shortQuestionTitle: null}, [], 'How many eagles?'],
  ['other', undefined, [], 'How many eagles?'],
])('a %s question with %j', (questionType, fields, labels, title) => {
  expect(
    formatQuestionBottomTitle({
      questionType,
      questionTitle: 'How many eagles?',
      questionExtendedFields: fields,
      alternateChoice: rival,
      labels,
      i18n,
    }),
  ).toBe(title)
})
