import {res} from '@app/constants/res'

const {views} = res.Play

/** Labels of the questions that are open before the tournament is played. */
export const preLiveQuestionTypes = [
  views.fullTournamentWinner,
  views.singleRoundWinner,
  views.fullTournamentMatchups,
  views.singleRoundMatchups,
  views.fullTournamentProps,
  views.singleRoundProps,
] as const
