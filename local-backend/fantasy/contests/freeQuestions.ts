/*
 * Makes the questions of the free contests: score predictions drawn from the season's games, and
 * prompts drawn from a fixed list. Both generators return questions that are available and grouped
 * under the contest id. Score questions lock with their own game, while prompts share the lock
 * time passed in.
 */
import type {Season} from '../season/season'
import type {PromptQuestion, ScoreQuestion} from './questions'

/**
 * Takes football and baseball games, earliest first. Sorting is done on the new array that
 * `filter` returns, so the season's own order stays as it was.
 */
export function gameScoreQuestions(
  season: Season,
  contestId: string,
): ScoreQuestion[] {
  return [...season.games.values()]
    .filter(({league}) => league === 'nfl' || league === 'mlb')
    .sort((one, other) => one.scheduled.getTime() - other.scheduled.getTime())
    .map(game => ({
      kind: 'gameScore',
      id: `${contestId}-${game.id}`,
      contestId,
      league: game.league,
      status: 'available',
      productIds: ['pelto'],
      groupId: contestId,
      lockTime: game.scheduled,
      game,
      range: {start: 0, end: 60},
    }))
}

/**
 * A prompt is expected to carry either `answers`, for a choice between texts, or `range`, for a
 * number. The type allows both or neither, but later code treats any prompt with choices as
 * multiple choice.
 */
type Prompt = Pick<
  PromptQuestion,
  'title' | 'subTitle' | 'summaryTitle' | 'trackingTitle' | 'range'
> & {league: string; answers?: string[]}

const PROMPTS: Prompt[] = [
  {
    league: 'nba',
    title: 'Who wins at Harbor City?',
    summaryTitle: 'Winner at Harbor City',
    trackingTitle: 'Harbor City',
    answers: ['Harbor City Gulls', 'Ridgeport Rams'],
  },
  {
    league: 'pga',
    title: 'Who leads after round one?',
    subTitle: 'Harbor Links Open',
    summaryTitle: 'Round one leader',
    trackingTitle: 'Leader',
    answers: ['Pierce Oakland', 'Angus Kerrigan', 'Ryo Hayashida', 'The field'],
  },
  {
    league: 'nfl',
    title: 'How many passing yards for Grant Hollister?',
    summaryTitle: 'Hollister passing yards',
    trackingTitle: 'Hollister',
    range: {start: 0, end: 600},
  },
  {
    league: 'mlb',
    title: 'How many strikeouts for Hector Quintero?',
    summaryTitle: 'Quintero strikeouts',
    trackingTitle: 'Quintero',
    range: {start: 0, end: 27},
  },
  {
    league: 'nfl',
    title: 'Is there overtime on Sunday?',
    summaryTitle: 'Overtime on Sunday',
    trackingTitle: 'Overtime',
    answers: ['Yes', 'No'],
  },
]

/**
 * Ids are built from one-based positions: the first prompt of `contest-sunday-five` is
 * `contest-sunday-five-1` and its second answer is `contest-sunday-five-1-2`. Reordering `PROMPTS`
 * or its answers therefore gives existing ids a different meaning.
 */
export function promptQuestions(
  contestId: string,
  lockTime: Date,
): PromptQuestion[] {
  // Takes `answers` out so it doesn't end up on the question. Without answers `choices` stays
  // undefined, which is what marks the prompt as numeric.
  return PROMPTS.map(({answers, ...prompt}, index) => {
    const id = `${contestId}-${index + 1}`
    return {
      ...prompt,
      kind: 'prompt',
      id,
      contestId,
      status: 'available',
      productIds: ['pelto'],
      groupId: contestId,
      lockTime,
      points: 10,
      choices: answers?.map((title, place) => ({
        id: `${id}-${place + 1}`,
        title,
        summary: title,
      })),
    }
  })
}
