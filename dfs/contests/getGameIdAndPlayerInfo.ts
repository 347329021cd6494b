// No screen uses it.

type Identified = {_id?: string}

type PlayerPick = {
  game?: Identified
  player?: Identified & {team?: Identified}
  team?: Identified
}

export type PlayerQuestion = PlayerPick & {
  __typename?: string
  choices?: (PlayerPick & {_id?: string})[]
}

/** Whom a pick is about. */
export function getGameIdAndPlayerInfo({
  question,
  choiceId,
}: {
  question?: PlayerQuestion
  choiceId?: string
}): {gameId?: string; playerId?: string; teamId?: string} {
  // In a matchup the players belong to the choices, so the ids come from the chosen one. An
  // unknown choiceId leaves all three undefined.
  if (question?.__typename === 'MatchupQuestionType') {
    const choice = question.choices?.find(({_id}) => _id === choiceId)
    return {
      gameId: choice?.game?._id,
      playerId: choice?.player?._id,
      teamId: choice?.player?.team?._id,
    }
  }
  // Here the question itself names the player and the team, so choiceId plays no part.
  if (question?.__typename === 'OverUnderQuestionType') {
    const {game, player, team} = question
    return {gameId: game?._id, playerId: player?._id, teamId: team?._id}
  }
  return {}
}
