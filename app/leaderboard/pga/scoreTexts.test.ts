/*
 * Checks the three formatters against the app's own English strings, so a changed or missing text
 * fails here as well as a changed rule.
 */
import {en} from '@app/strings'
import type {EventScoreboardRow} from '@services/shared/records'
import get from 'lodash/get'
import {
  getFormattedGolfScore,
  getFormattedPosition,
  getFormattedThru,
} from './scoreTexts'

const i18n = {
  // Looks up the dotted key and fills in the score, the one placeholder these texts need.
  t: (key: string, {score}: {score?: number} = {}) =>
    String(get(en, key)).replace('{{score}}', `${score}`),
  // Lets the "NEW" case show that a status without a text is printed as it came.
  exists: (key: string) => get(en, key) !== undefined,
} as Parameters<typeof getFormattedThru>[1]

const row = (fields: Partial<EventScoreboardRow>) => ({
  playerId: 'p',
  ...fields,
})

test.each([
  [undefined, '-'],
  [null, '-'],
  [0, 'E'],
  [3, '+3'],
  [-4, '-4'],
])('%s strokes to par read %s', (score, text) => {
  expect(getFormattedGolfScore(score, i18n)).toBe(text)
})

test.each([
  [{displayPosition: 'T4'}, 'T4'],
  [{displayPosition: ''}, '-'],
  [{displayPosition: 'T4', exitStatus: 'CUT'}, 'CUT'],
  [{exitStatus: 'DNS'}, 'WD'],
  [{exitStatus: 'NEW'}, 'NEW'],
])('%j stands at %s', (fields, text) => {
  expect(getFormattedPosition(row(fields), i18n)).toBe(text)
})

/**
 * Built from local parts, so the expected "1:05pm" holds in whatever time zone the tests run.
 */
const teeTime = new Date(2027, 0, 1, 13, 5).toISOString()

test.each([
  [{hasStartedRound: true, roundScore: -2, thru: '14', teeTime}, '-2 14'],
  [{exitStatus: 'CUT', teeTime}, '-'],
  [{teeTime}, '1:05pm'],
  [{}, '-'],
  [{teeTime: 'soon'}, '-'],
])('%j is at %s', (fields, text) => {
  expect(getFormattedThru(row(fields), i18n)).toBe(text)
})
