import {res} from '@app/constants/res'
import {isClosed} from '@app/domain/groups'
import {HeadToHead} from '@app/leagues/matchup/HeadToHead'
import {useRedux, useReduxWith} from '@app/store'
import {
  selectCurrentLeagueSize,
  selectCurrentWageringType,
  selectUserId,
  selectWageringFields,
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
  /** Until then, whose entry isn't there may have one. */
  hasEntries: boolean
  setMatchup: (matchup: Matchup | undefined) => void
}

/** How the player's week stands. */
export function PlayTabMatchup({
  matchup,
  league,
  ...choice
}: PlayTabMatchupProps) {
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
  return (
    <RoyaleWithCheese myEntryData={useReduxWith(selectWageringFields, type)} />
  )
}

const selectSide = ({
  type,
  userId,
  leagueId,
}: {
  type: Parameters<typeof selectWageringFields>[0]
  userId: string | undefined
  leagueId: string | undefined
}) => selectWageringFields(type, userId, leagueId)

/** A member who hasn't played has the whole balance; the figures of nobody are empty. */
function useSide(
  member: MatchupMember | undefined,
  {leagueId, hasEntries}: {leagueId: string | undefined; hasEntries: boolean},
) {
  const userId = member?.user?._id
  const type = useRedux(selectCurrentWageringType)
  const known = useReduxWith(selectSide, {type, userId, leagueId})
  const isMe = useRedux(selectUserId) === userId
  const figures = userId ? known : {}
  return {
    userId: userId ?? '',
    displayName: member?.displayName ?? '',
    avatarURL: member?.user?.avatarURL,
    isMe,
    isUnknown: !hasEntries && !figures.entryId,
    rank: placeOf(figures),
    score: figures.score,
    toWin: figures.maxFutureGain ?? 0,
    toLose: figures.maxFutureLoss ?? 0,
    balance: figures.balance ?? 0,
  }
}

function OwnMatchup({
  leagueId,
  hasEntries,
  matchup,
  ...choice
}: Omit<PlayTabMatchupProps, 'league'> & {
  matchup: Matchup
  leagueId: string | undefined
}) {
  const {homeMember, awayMember} = matchup.details ?? {}
  const home = useSide(homeMember, {leagueId, hasEntries})
  const away = useSide(awayMember, {leagueId, hasEntries})
  const total = useRedux(selectCurrentLeagueSize)
  return (
    <HeadToHead avatarSize={44} sides={[home, away]} total={total}>
      <MatchupsSelector matchup={matchup} {...choice} />
    </HeadToHead>
  )
}

const styles = StyleSheet.create({header: {paddingBottom: space.line}})
