/*
 * Shows a league's name with a line on how it stands, and opens the league on a press. The row
 * gathers the facts from the store and leaves the judgement to leagueState, then translates the
 * text and count that come back. While the state can't be told, the second line stays empty.
 */
import {scheduledIds} from '@app/leagues/home/schedule'
import {openLeague} from '@app/leagues/openLeague'
import {useRedux} from '@app/store'
import {useMembers} from '@app/store/known/members'
import {selectCurrentContestId, selectUserId} from '@app/store/selectors'
import {panel, space, text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {Icon} from '@app/ui/Icon'
import {Text} from '@platform/primitives'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import type {Group} from '@services/shared/records'
import {StyleSheet, View} from 'react-native'
import {leagueState} from './leagueState'

/** One league, and the way to its home. */
export function LeagueRow({league}: {league: Group}) {
  const i18n = useI18n()
  const navigation = useNavigation()
  const userId = useRedux(selectUserId)
  const contestId = useRedux(selectCurrentContestId)
  // Without a current contest the league counts as on, so an active one doesn't claim to have no
  // matchup. With contest c3 and a schedule of c1 and c2, isOn is false and an active league reads
  // noMatchup.
  const state = leagueState({
    league,
    members: useMembers(league._id).all,
    userId,
    isOn:
      !contestId ||
      scheduledIds(league.details?.contestSchedule).includes(contestId),
  })

  return (
    <Button
      containerStyle={[panel.card, styles.row]}
      onPress={() => openLeague(navigation, league._id)}
    >
      <View style={styles.texts}>
        <Text numberOfLines={1} style={text.heading}>
          {league.groupName}
        </Text>
        <Text style={text.note}>
          {state &&
            i18n.t(`lobby.home.leagueCard.${state.text}`, {count: state.count})}
        </Text>
      </View>
      <Icon name="arrow-right" />
    </Button>
  )
}

/**
 * The texts take all the width that is left, which keeps the arrow at the right edge and cuts a
 * long name to one line.
 */
const styles = StyleSheet.create({
  row: {alignItems: 'center', flexDirection: 'row', gap: space.gap},
  texts: {flex: 1, gap: 2},
})
