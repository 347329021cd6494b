import {useRedux, useReduxWith} from '@app/store'
import {
  selectCurrentLeague,
  selectMembershipForLeague,
  selectUserId,
} from '@app/store/selectors'
import {Spinner} from '@app/ui/Spinner'
import {List} from '@platform/list'
import {StyleSheet, View} from 'react-native'
import {type PreseasonCard, preseasonCards} from './cards'
import {InviteFriendsCard} from './InviteFriendsCard'
import {LeagueCodeCard} from './LeagueCodeCard'
import {LeagueWaitingCard} from './LeagueWaitingCard'
import {MembershipCard} from './MembershipCard'
import {StartLeagueCard} from './StartLeagueCard'
import {useMembersLoad} from './useMembersLoad'

const GAP = 12

function draw(card: PreseasonCard) {
  switch (card.type) {
    case 'inviteFriends':
      return <InviteFriendsCard style={styles.card} />
    case 'startLeague':
      return <StartLeagueCard style={styles.card} />
    case 'waitForLeagueStart':
      return <LeagueWaitingCard />
    case 'leagueCode':
      return <LeagueCodeCard style={styles.card} />
    case 'membership':
      return (
        <MembershipCard
          key={card._id}
          avatarUrl={card.avatarURL}
          style={styles.card}
          username={card.displayName}
        />
      )
  }
}

export function LeagueInactiveView() {
  const league = useRedux(selectCurrentLeague)
  const groupId = league._id ?? ''
  const members = useReduxWith(selectMembershipForLeague, groupId)
  const userId = useRedux(selectUserId)
  const {isLoading} = useMembersLoad(groupId)

  return (
    <View style={styles.frame}>
      {/* The player's own membership is there first, and would look alone. */}
      {isLoading && members.length < 2 ? (
        <Spinner />
      ) : (
        <List
          key={groupId}
          contentStyle={styles.list}
          renderRow={draw}
          rowKey={({_id}) => _id}
          rows={preseasonCards({league, members, userId})}
          rowType={({type}) => type}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {alignSelf: 'stretch', flex: 1},
  list: {paddingTop: GAP},
  card: {marginBottom: GAP},
})
