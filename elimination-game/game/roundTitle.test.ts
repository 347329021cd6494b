import {renderHook} from '@testing-library/react-native'
import type {EliminationChoice} from '../store/records'
import {en} from '../texts/en'
import {initI18n, useTexts} from '../texts/initI18n'
import {roundTitle} from './roundTitle'

initI18n({lang: 'en', resources: {en: {translation: en}}})
const t = renderHook(useTexts).result.current

const NONE = null
type Result = 'correct' | 'incorrect' | null

const side = (value: string, result: Result): EliminationChoice => ({
  _id: value,
  title: value,
  answerDetails: {value, scoring: {result}},
})

test.each<
  [
    title: string,
    isAlive: boolean,
    status: string,
    pick: string | null,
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
  // Until the player's own result is there.
  ['GET READY...', true, 'resolved', 'heads', NONE, 'correct', 'incorrect'],
])(
  '"%s": alive %s, round %s, pick %s',
  (title, isAlive, status, pick, result, heads, tails) => {
    const choices = {heads: side('heads', heads), tails: side('tails', tails)}
    const question = {_id: 'q', status, choiceIds: ['heads', 'tails']}
    const answer = pick
      ? {_id: 'a', selection: {choiceId: pick}, scoring: {result}}
      : {}
    expect(roundTitle({question, choices, answer, isAlive}, t)).toBe(title)
  },
)
