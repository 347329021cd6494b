import {res} from '@app/constants/res'
import {isClosed} from '@app/domain/groups'
import {UNKNOWN, type Unknown} from '@app/store/known/unknown'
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
  hasRoyaleEntry: boolean | Unknown
}

type Playing = Omit<PlaySituation, 'hasContest' | 'bettingState' | 'lobbyInfo'>

const text = (name: TextIn<'lobby.play.defaultText'>): NoDataText => ({
  i18nKey: `lobby.play.defaultText.${name}`,
})

/** Why there is nothing to play; nothing when there is. */
export function noDataText({
  hasContest,
  bettingState = bettingStatePre,
  lobbyInfo,
  ...rest
}: PlaySituation): NoDataText {
  // Whoever played in a league that is over is in none now.
  const situation = isClosed(rest.league) ? {...rest, league: {}} : rest
  if (!bettingState || !hasContest) return text('noContests')
  if (bettingState === bettingStatePre) return textBefore(situation)
  if (bettingState === bettingStateLive) return textDuring(situation)
  if (bettingState !== bettingStatePost) return {}
  return lobbyInfo ? {serverText: lobbyInfo} : text('postBetting')
}

const isRegistering = ({type, status}: Partial<Group>) =>
  type === res.Groups.Type.Matchup && status === res.Groups.Status.Registration

const isRoyale = ({type}: Partial<Group>) => type === res.Groups.Type.SubContest

function textBefore({league, hasMatchup}: Playing): NoDataText {
  if (isEmpty(league) || isRegistering(league)) return text('noContests')
  if (hasMatchup || isRoyale(league)) return {}
  return hasMatchup === false ? text('preLiveNoContest') : {isUnknown: true}
}

function textDuring({
  league,
  isInLeague,
  isRoyaleRunning,
  hasRoyaleEntry,
}: Playing): NoDataText {
  if (isRoyaleRunning && isEmpty(league)) return text('liveBettingNoLeague')
  if (isRegistering(league)) return text('noContests')
  if (!isRoyale(league) && (isInLeague || !isRoyaleRunning)) return {}
  if (hasRoyaleEntry === UNKNOWN) return {isUnknown: true}
  if (!hasRoyaleEntry) return text('joinSubContest')
  return isRoyale(league) ? {} : text('leagueInactive')
}
