/*
 * Chooses what the header tells about the week: nothing for an empty or closed league, the
 * player's own entry for a sub-contest, and otherwise the two sides of the matchup. For a matchup,
 * useSide turns each member and that user's entry into the figures that HeadToHead draws, with the
 * selector for other matchups between its tags.
 */
import {res} from '@app/constants/res'
import {isClosed} from '@app/domain/groups'
import {HeadToHead} from '@app/leagues/matchup/HeadToHead'
import {useRedux} from '@app/store'
import {useEntry} from '@app/store/known/entry'
import {UNKNOWN} from '@app/store/known/unknown'
import {
  selectCurrentLeagueSize,
  selectCurrentWageringType,
  selectUserId,
} from '@app/store/selectors'
import {space} from '@app/theme/look'
import type {Group, Matchup, MatchupMember} from '@services/shared/records'
import isEmpty from 'lodash/isEmpty'
import {StyleSheet, View} from 'react-native'
import {MatchupsSelector} from './MatchupsSelector'
import {placeOf} from './placeOf'
import {RoyaleWithCheese} from './RoyaleWithCheese'

type PlayTabMatchupProps = {
  matchups: readonly Matchup[]
  matchup: Matchup | undefined
  league: Partial<Group>
  setMatchup: (matchup: Matchup | undefined) => void
}

/** How the player's week stands. */
export function PlayTabMatchup({
  matchup,
  league,
  ...choice
}: PlayTabMatchupProps) {
  // These early returns are possible because this component calls no hooks itself; OwnRoyale and
  // OwnMatchup do. The sub-contest is tested before the matchup, since it is shown without one.
  if (isEmpty(league) || isClosed(league)) return null
  if (league.type === res.Groups.Type.SubContest) return <OwnRoyale />
  if (!matchup) return null
  return (
    <View style={styles.header}>
      <OwnMatchup leagueId={league._id} matchup={matchup} {...choice} />
    </View>
  )
}

function OwnRoyale() {
  const type = useRedux(selectCurrentWageringType)
  return <RoyaleWithCheese myEntryData={useEntry({type})} />
}

/** The figures of nobody, and those that aren't known yet, are empty. */
function useSide(member: MatchupMember | undefined, groupId?: string) {
  // The hook has to run for an empty side too, but its result is then dropped: OwnRoyale makes the
  // same call without a userId to get the player's own entry, which doesn't belong on an empty
  // side. Such a side gets rank 1 from placeOf, amounts of 0 and no score.
  const userId = member?.user?._id
  const type = useRedux(selectCurrentWageringType)
  const entry = useEntry({type, userId, groupId})
  const isMe = useRedux(selectUserId) === userId
  const figures = userId && entry !== UNKNOWN ? entry : {}
  return {
    userId: userId ?? '',
    displayName: member?.displayName ?? '',
    avatarURL: member?.user?.avatarURL,
    isMe,
    isUnknown: entry === UNKNOWN,
    rank: placeOf(figures),
    score: figures.score,
    toWin: figures.maxFutureGain ?? 0,
    toLose: figures.maxFutureLoss ?? 0,
    balance: figures.balance ?? 0,
  }
}

function OwnMatchup({
  leagueId,
  matchup,
  ...choice
}: Omit<PlayTabMatchupProps, 'league'> & {
  matchup: Matchup
  leagueId: string | undefined
}) {
  // Without details both members are undefined, yet useSide still runs twice, which keeps the
  // order of hooks the same.
  const {homeMember, awayMember} = matchup.details ?? {}
  const home = useSide(homeMember, leagueId)
  const away = useSide(awayMember, leagueId)
  const total = useRedux(selectCurrentLeagueSize)
  return (
    <HeadToHead avatarSize={44} sides={[home, away]} total={total}>
      <MatchupsSelector matchup={matchup} {...choice} />
    </HeadToHead>
  )
}

const styles = StyleSheet.create({header: {paddingBottom: space.line}})
