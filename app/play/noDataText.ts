import {res} from '@app/constants/res'
import type {Group} from '@services/shared/records'
import isEmpty from 'lodash/isEmpty'

const {bettingStatePre, bettingStateLive, bettingStatePost} =
  res.Contests.bettingStates

export type NoDataText = {
  /** Of the app's texts. */
  i18nKey?: string
  /** As the server wrote it. */
  serverText?: string
}

export type PlaySituation = {
  hasContest: boolean
  /** A contest that doesn't tell is before its round; null tells that there is nothing. */
  bettingState?: string | null
  lobbyInfo?: string
  league: Partial<Group>
  /** The contest is one of the league's. */
  isInLeague: boolean
  hasMatchup: boolean
  isRoyaleRunning: boolean
  hasRoyaleEntry: boolean
}

const text = (name: string): NoDataText => ({
  i18nKey: `lobby.play.defaultText.${name}`,
})

/** Why there is nothing to play; nothing when there is. */
export function noDataText(situation: PlaySituation): NoDataText {
  const {hasContest, bettingState = bettingStatePre, lobbyInfo} = situation
  if (!bettingState || !hasContest) return text('noContests')
  if (bettingState === bettingStatePre) return textBefore(situation)
  if (bettingState === bettingStateLive) return textDuring(situation)
  if (bettingState !== bettingStatePost) return {}
  return lobbyInfo ? {serverText: lobbyInfo} : text('postBetting')
}

const isRegistering = ({type, status}: Partial<Group>) =>
  type === res.Groups.Type.Matchup && status === res.Groups.Status.Registration

const isRoyale = ({type}: Partial<Group>) => type === res.Groups.Type.SubContest

function textBefore({league, hasMatchup}: PlaySituation): NoDataText {
  if (isEmpty(league) || isRegistering(league)) return text('noContests')
  return hasMatchup || isRoyale(league) ? {} : text('preLiveNoContest')
}

function textDuring({
  league,
  isInLeague,
  isRoyaleRunning,
  hasRoyaleEntry,
}: PlaySituation): NoDataText {
  if (isRoyaleRunning && isEmpty(league)) return text('liveBettingNoLeague')
  if (isRoyale(league)) return hasRoyaleEntry ? {} : text('joinSubContest')
  if (isRegistering(league)) return text('noContests')
  if (isInLeague || !isRoyaleRunning) return {}
  return text(hasRoyaleEntry ? 'leagueInactive' : 'joinSubContest')
}
