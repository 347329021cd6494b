/*
 * Checks the round's title with a table: each row gives the expected words and the state that
 * leads to them, and one test body builds the question, its two sides and the answer from it. The
 * real English texts are used, so a changed text has to be changed in these rows too.
 */
import {renderHook} from '@testing-library/react-native'
import type {EliminationChoice} from '../store/records'
import {en} from '../texts/en'
import {initI18n, useTexts} from '../texts/initI18n'
import {roundTitle} from './roundTitle'

initI18n({lang: 'en', resources: {en: {translation: en}}})
/**
 * useTexts is a hook and needs a component around it, which renderHook provides. The texts must be
 * initialized before this line.
 */
const t = renderHook(useTexts).result.current

const NONE = undefined
type Result = 'correct' | 'incorrect' | undefined

const side = (value: string, result: Result): EliminationChoice => ({
  _id: value,
  title: value,
  answerDetails: {value, scoring: {result}},
})

// The first result is the player's own, the two after it belong to the sides. They are separate
// because they may arrive at different times.
test.each<
  [
    title: string,
    isAlive: boolean,
    status: string,
    pick: string | undefined,
    result: Result,
    heads: Result,
    tails: Result,
  ]
>([
  ['CHOOSE YOUR SIDE', true, 'available', NONE, NONE, NONE, NONE],
  ['GET READY...', true, 'available', 'heads', NONE, NONE, NONE],
  ['PLAYERS ARE\nCHOOSING SIDES...', false, 'locked', NONE, NONE, NONE, NONE],
  ['GOOD LUCK!', true, 'locked', 'heads', NONE, NONE, NONE],
  ['FAILED TO MAKE\n A CHOICE', true, 'locked', NONE, NONE, NONE, NONE],
  ['HEADS WINS!', true, 'resolved', 'heads', 'correct', 'correct', 'incorrect'],
  [
    'HEADS LOSES!',
    false,
    'resolved',
    'heads',
    'incorrect',
    'incorrect',
    'correct',
  ],
  ['TAILS WINS!', false, 'resolved', NONE, NONE, 'incorrect', 'correct'],
  // The player's own result comes a moment after the round's.
  ['HEADS WINS!', true, 'resolved', 'heads', NONE, 'correct', 'incorrect'],
  ['HEADS LOSES!', false, 'locked', 'heads', NONE, 'incorrect', 'correct'],
  ['GOOD LUCK!', true, 'resolved', 'heads', NONE, NONE, NONE],
  // A pick that the server hasn't listed yet may not count.
  ['GET READY...', true, 'available', 'heads?', NONE, NONE, NONE],
  ['PLEASE WAIT...', true, 'locked', 'heads?', NONE, NONE, NONE],
  ['TAILS WINS!', true, 'resolved', 'heads?', NONE, 'incorrect', 'correct'],
  ['PLEASE WAIT...', true, 'canceled', NONE, NONE, NONE, NONE],
])(
  '"%s": alive %s, round %s, pick %s',
  (title, isAlive, status, pick, result, heads, tails) => {
    const choices = {heads: side('heads', heads), tails: side('tails', tails)}
    const question = {_id: 'q', status, choiceIds: ['heads', 'tails']}
    // A question mark at the end of a pick makes an answer without an id: "heads?" gives the
    // choice "heads" and an undefined _id, which roundTitle takes as not listed. No pick gives an
    // empty answer.
    const answer = pick
      ? {
          _id: pick.endsWith('?') ? undefined : 'a',
          selection: {choiceId: pick.replace('?', '')},
          scoring: {result},
        }
      : {}
    expect(roundTitle({question, choices, answer, isAlive}, t)).toBe(title)
  },
)
