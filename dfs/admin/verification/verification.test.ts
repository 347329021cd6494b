/*
 * Checks the order of questions and the texts that describe a player and a game. The questions are
 * cast from partial objects, which hold little more than the fields that make up a sort key.
 */
import type {VerificationQuestion} from '@dfs/services/clientBackend/verification'
import {gameLine, playerName} from './cardTexts'
import {sortQuestions} from './sortQuestions'

/**
 * Both times have the same ISO form, so comparing them as text gives their order in time.
 */
const noon = '2027-01-05T12:00:00.000Z'
const later = '2027-01-05T15:00:00.000Z'

test('results to verify come by time, game and player, unknown kinds last', () => {
  const questions = [
    {_id: 'unknown', __typename: 'NewKind'},
    {
      _id: 'b-2',
      __typename: 'OverUnderQuestionType',
      game: {_id: 'b', scheduled: noon},
      player: {_id: '2'},
    },
    {
      _id: 'late',
      __typename: 'SquadQuestion',
      game: {_id: 'a', scheduled: later},
    },
    {
      _id: 'b-1',
      __typename: 'OverUnderQuestionType',
      game: {_id: 'b', scheduled: noon},
      player: {_id: '1'},
    },
    {
      _id: 'a',
      __typename: 'MatchupQuestionType',
      choices: [{_id: 'c', game: {_id: 'a', scheduled: noon}}],
    },
    {_id: 'another unknown', __typename: 'NewKind'},
  ] as VerificationQuestion[]
  // "late" is in game a but comes after game b, since time is compared first. The two unknown
  // kinds compare as equal and keep their order.
  expect(sortQuestions(questions).map(({_id}) => _id)).toEqual([
    'a',
    'b-1',
    'b-2',
    'late',
    'unknown',
    'another unknown',
  ])
})

test.each([
  [{firstName: 'Ann', lastName: 'Example'}, 'Ann Example'],
  [{lastName: 'Example'}, 'Example'],
  [{firstName: 'Ann'}, 'Ann'],
  [undefined, ''],
])('%j is called "%s"', (player, name) => {
  expect(playerName(player)).toBe(name)
})

test('a game is told with its time on this device', () => {
  // Built from local parts, so 7:05 pm holds in whichever time zone the test runs. Month 5 is
  // June, as months count from 0.
  const game = {
    scheduled: new Date(2027, 5, 5, 19, 5).toISOString(),
    awayTeam: {abbreviation: 'HAR'},
    homeTeam: {abbreviation: 'RID'},
  }
  expect(gameLine(game)).toBe('HAR @ RID \nJun 5, 7:05 pm')
  expect(gameLine({...game, scheduled: undefined})).toBe('HAR @ RID')
})
