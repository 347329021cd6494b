import {res} from '@app/constants/res'
import {useGolfSelected, useRedux} from '@app/store'
import {
  selectCurrentLeagueSize,
  selectCurrentWageringType,
  selectUserId,
  selectWageringFields,
} from '@app/store/selectors'
import {type as text} from '@app/theme/look'
import {PeltoText} from '@app/ui/PeltoText'
import type {Group, Matchup, MatchupMember} from '@services/shared/records'
import isEmpty from 'lodash/isEmpty'
import {StyleSheet, View} from 'react-native'
import {figures} from './figures'
import {MatchupsSelector} from './MatchupsSelector'
import {PlayTabMatchupUser} from './PlayTabMatchupUser'
import {RoyaleWithCheese} from './RoyaleWithCheese'

type PlayTabMatchupProps = {
  matchups: readonly Matchup[]
  matchup: Matchup | undefined
  league: Partial<Group>
  setMatchup: (matchup: Matchup | undefined) => void
}

/** How the player's week stands. */
export function PlayTabMatchup({
  matchups,
  matchup,
  league,
  setMatchup,
}: PlayTabMatchupProps) {
  if (isEmpty(league)) return null
  if (league.type === res.Groups.Type.SubContest) return <OwnRoyale />
  if (!matchup) return null
  const {homeMember, awayMember} = matchup.details ?? {}
  return (
    <View style={styles.row}>
      <Side member={homeMember} leagueId={league._id} />
      <CenterLabels
        matchup={matchup}
        matchups={matchups}
        setMatchup={setMatchup}
      />
      <Side isOpponent member={awayMember} leagueId={league._id} />
    </View>
  )
}

function OwnRoyale() {
  const type = useRedux(selectCurrentWageringType)
  return (
    <RoyaleWithCheese
      myEntryData={useGolfSelected(selectWageringFields, type)}
    />
  )
}

type SideProps = {
  member: MatchupMember | undefined
  leagueId: string | undefined
  isOpponent?: boolean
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

function Side({member, leagueId, isOpponent}: SideProps) {
  const userId = member?.user?._id
  const type = useRedux(selectCurrentWageringType)
  const data = useGolfSelected(selectSide, {type, userId, leagueId})
  const total = useRedux(selectCurrentLeagueSize)
  const isMe = useRedux(selectUserId) === userId
  return (
    <PlayTabMatchupUser
      displayName={member?.displayName}
      // Nobody's figures are not the player's own.
      entryData={userId ? data : {}}
      isMe={isMe}
      isOpponent={isOpponent}
      total={total}
      user={member?.user}
    />
  )
}

function CenterLabels(props: Omit<PlayTabMatchupProps, 'league'>) {
  return (
    <View style={styles.center}>
      <MatchupsSelector {...props} />
      <PeltoText i18nKey="words.versus" style={text.label} />
      <PeltoText i18nKey="words.score" style={figures.caption} />
      <PeltoText i18nKey="words.pending" style={figures.caption} />
      <PeltoText i18nKey="words.balance" style={figures.caption} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'flex-end',
    flexDirection: 'row',
    paddingBottom: 8,
    paddingHorizontal: 12,
  },
  center: {alignItems: 'center', minWidth: 76},
})
