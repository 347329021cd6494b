import {res} from '@app/constants/res'
import type {TextIn, TextKey} from '@services/i18n/I18nManager'
import type {Group} from '@services/shared/records'
import isEmpty from 'lodash/isEmpty'

const {bettingStatePre, bettingStateLive, bettingStatePost} =
  res.Contests.bettingStates

export type NoDataText = {
  i18nKey?: TextKey
  /** As the server wrote it. */
  serverText?: string
  /** Nobody knows yet whether there is something to play. */
  isUnknown?: boolean
}

export type PlaySituation = {
  hasContest: boolean
  /** A contest that doesn't tell is before its round; null tells that there is nothing. */
  bettingState?: string | null
  lobbyInfo?: string
  league: Partial<Group>
  /** The contest is one of the league's. */
  isInLeague: boolean
  /** Missing while the matchups load. */
  hasMatchup?: boolean
  isRoyaleRunning: boolean
  hasRoyaleEntry: boolean
}

const text = (name: TextIn<'lobby.play.defaultText'>): NoDataText => ({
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
  if (hasMatchup || isRoyale(league)) return {}
  return hasMatchup === false ? text('preLiveNoContest') : {isUnknown: true}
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
