/*
 * Checks the pure rules behind the home screen without rendering it: labels, the order of the
 * cards, the address of the information page and the conditions of the reminder. Times are plain
 * milliseconds, and the clock is handed in, so no timers need faking.
 */
import {UNKNOWN} from '@app/store/known/unknown'
import {en} from '@app/strings'
import {texts} from '@platform/texts'
import {startLabel} from './carousel/startLabel'
import {withPlacements} from './carousel/withPlacements'
import {
  isNewTo,
  isReminderDue,
  joinableRoyale,
} from './prompts/continuePlayRules'
import {trifectaInfoPage} from './trifecta/trifectaInfoPage'

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE

// With now at 0, the start date is the wait itself. A wait of exactly 0 still reads as a clock;
// only a negative one reads as live.
test.each([
  [5 * HOUR + 7 * MINUTE + 9 * SECOND, 'Live in:\n 5:07:09'],
  [24 * HOUR + 59 * MINUTE, 'Live in:\n24:59:00'],
  [25 * HOUR, 'Live in:\n1 day'],
  [48 * HOUR - MINUTE, 'Live in:\n1 day'],
  [48 * HOUR, 'Live in:\n2 days'],
  [0, 'Live in:\n 0:00:00'],
  [-SECOND, 'LIVE'],
])('a start in %i milliseconds reads %j', (wait, text) => {
  texts.load('golf', en)
  const start = new Date(wait).toISOString()
  expect(startLabel(texts.golf, start, 0)).toBe(text)
})

// Positions apply to the list as it grows: with [0, 1], ad0 goes in front of a, and ad1 then lands
// between ad0 and a. A position of 7 in a list of two ends up last.
test.each([
  ['among and after the cards', [1, -1], ['a', 'ad1', 'b', 'ad-1']],
  ['past the end', [7], ['a', 'b', 'ad7']],
  ['counting the earlier ones', [0, 1], ['ad0', 'ad1', 'a', 'b']],
  ['without a place', [undefined, null, '1'], ['a', 'b']],
])('sponsors %s', (_, places, cards) => {
  // The cast lets undefined, null and '1' past the type, to show that a place that isn't a number
  // is skipped.
  const placements = places.map(place => ({
    adPlacementArrayIndex: place as number,
  }))
  const named = withPlacements(
    ['a', 'b'],
    placements,
    ad => `ad${ad.adPlacementArrayIndex}`,
  )
  expect(named).toEqual(cards)
})

// A prize without the guarantee adds no query. With it, the ampersand is escaped, and missing
// prizes are written as null.
test.each([
  [undefined, ''],
  [{firstPlacePrize: '$5'}, ''],
  [
    {guaranteedPrizes: true, firstPlacePrize: '$500 & a hat'},
    '?firstPlace=$500 %26 a hat&secondPlace=null&thirdPlace=null',
  ],
])('the information page for %j', (fields, query) => {
  expect(trifectaInfoPage(fields)).toBe(`/popup_trifecta.html${query}`)
})

const DAY = 24 * HOUR
/**
 * Far enough from 0 that a lastSeen of null, which counts as 0, lies 100 days back and so beyond
 * the pause of 2 days.
 */
const now = 100 * DAY
/**
 * Due as it stands; the rows below replace whole fields of it. A row with its own settings
 * therefore drops enforceLastSeen unless it repeats it.
 */
const due = {
  settings: {lastSeenInterval: 2, enforceLastSeen: true},
  remembered: {lastSeen: null, groupId: null},
  groupId: 'royale',
  isEligible: true,
  hasPicks: true,
  entry: {balance: 100},
  hasQuestions: true,
  now,
}
const seen = (days: number) => ({
  lastSeen: String(now - days * DAY),
  groupId: 'royale',
})

// The pause must be exceeded: exactly 2 days is too early, 2.01 days is enough. Without an
// interval the pause is NaN, and no comparison with that holds.
test.each([
  ['at first', {}, true],
  ['with 99 cents', {entry: {balance: 99}}, false],
  ['without a balance', {entry: {}}, false],
  ['without picks', {hasPicks: false}, false],
  ['without questions', {hasQuestions: false}, false],
  ['once entered', {entry: {entryId: 'e', balance: 100}}, false],
  ['while nobody knows the entry', {entry: UNKNOWN} as const, false],
  ['within the pause', {remembered: seen(2)}, false],
  ['after the pause', {remembered: seen(2.01)}, true],
  ['for a royale seen before', {isEligible: false}, false],
  [
    'for one seen before that may come back',
    {isEligible: false, settings: {lastSeenInterval: 2}},
    true,
  ],
  ['without a configured pause', {settings: {}}, false],
])('the reminder %s', (_, change, isDue) => {
  expect(isReminderDue({...due, ...change})).toBe(isDue)
})

test.each([
  ['goToPlay', false],
  ['reserveAndGoToPlay', true],
] as const)(
  'a royale whose card would %s is offered: %s',
  (action, isOffered) => {
    // Both cards carry the playable text, so the action alone makes the difference.
    const card = {
      groupId: 'royale',
      centerButtonI18nPath: 'lobby.home.tarnelLive.playButton',
      royaleCenterButtonActionVariant: action,
    }
    expect(!!joinableRoyale([card])).toBe(isOffered)
  },
)

test.each([
  [undefined, true],
  [seen(1), false],
  [{...seen(1), groupId: 'older'}, true],
])('after %j the royale is new: %s', (remembered, isNew) => {
  expect(isNewTo(remembered, 'royale')).toBe(isNew)
})
