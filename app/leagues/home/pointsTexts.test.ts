/*
 * Checks which points the explanation lists for given settings, by the loaded English strings.
 */
import {en} from '@app/strings'
import {texts} from '@platform/texts'
import {pointsTexts} from './pointsTexts'

beforeAll(() => texts.load('golf', en))

/**
 * Keeps the first word and the points of each line that has any, so a line for the first place
 * becomes "1st 50". The second "Heads" in the cases is the tie.
 */
const pointsIn = (settings?: Parameters<typeof pointsTexts>[1]) =>
  [
    ...pointsTexts(texts.golf, settings).matchAll(/^(\S+).*\*\*(\d+) pts/gm),
  ].map(([, first, points]) => `${first} ${points}`)

test.each([
  [undefined, 'Heads 50, Heads 25, 1st 50, 2nd 25, 3rd 10'],
  [{pointsForMatchupWin: 0, pointsForPlacement: []}, 'Heads 0, Heads 25'],
  [
    {pointsForMatchupWin: 100, pointsForPlacement: [30, 5]},
    'Heads 100, Heads 25, 1st 30, 2nd 5',
  ],
])('the points of %j', (settings, expected) => {
  expect(pointsIn(settings).join(', ')).toBe(expected)
})
