/*
 * Turns the current league and its members into a list of cards. preseasonCards decides which
 * cards there are and in what order, and draw picks the component for each. As long as the members
 * are unknown, the state of their read takes the place of the list, so that an unread league isn't
 * taken for an empty one.
 */
import {useRedux} from '@app/store'
import {useMembers} from '@app/store/known/members'
import {UNKNOWN} from '@app/store/known/unknown'
import {selectCurrentLeague, selectUserId} from '@app/store/selectors'
import {OnceRead} from '@app/ui/OnceRead'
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

/**
 * Stands outside the component, so the list gets the same function on each render. A new type of
 * card needs a case here, or its row stays empty.
 */
function draw(card: PreseasonCard) {
  switch (card.type) {
    case 'inviteFriends':
      return <InviteFriendsCard count={card.count} style={styles.card} />
    case 'startLeague':
      return <StartLeagueCard style={styles.card} />
    case 'waitForLeagueStart':
      return <LeagueWaitingCard />
    case 'leagueCode':
      return <LeagueCodeCard style={styles.card} />
    case 'membership':
      // The key ties the card to one membership, so a row that is used again for another member
      // starts afresh.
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
  const {all: members} = useMembers(groupId)
  const userId = useRedux(selectUserId)
  // The rows come from useMembers; this result only serves OnceRead. Once members are known, a
  // read that fails doesn't take the list away.
  const membersLoad = useMembersLoad(groupId)

  // The list is keyed by the league, so switching leagues builds a new one instead of keeping the
  // scroll position of the last.
  return (
    <View style={styles.frame}>
      {members === UNKNOWN ? (
        <OnceRead of={membersLoad}>{null}</OnceRead>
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
