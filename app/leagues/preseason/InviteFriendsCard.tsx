/*
 * Draws a button that shares the invite of the current league, with the number of missing players
 * under its caption. Name and invite come from the store, while the count is worked out by the
 * parent from the member list.
 */
import {useRedux} from '@app/store'
import {selectCurrentLeague} from '@app/store/selectors'
import {text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import type {StyleProp, ViewStyle} from 'react-native'
import {useShareInvite} from '../invitation/useShareInvite'
import {actionCard} from './actionCard'

/** Passes the invite of the current league on. */
export function InviteFriendsCard({
  count,
  style,
}: {
  /** Of the players that are missing. */
  count: number
  style?: StyleProp<ViewStyle>
}) {
  const shareInvite = useShareInvite()
  const league = useRedux(selectCurrentLeague)
  const {groupName} = league
  // A league without an invite in the store still hands an object on, only without a code or an
  // id.
  const invite = league.invite ?? {}
  // A second tap may come while the first share is still going on, so presses go through this
  // runner instead of calling shareInvite directly.
  const {run} = useOneAtATime()

  return (
    <Button
      containerStyle={[actionCard.card, style]}
      onPress={() => run(() => shareInvite({groupName, invite}))}
    >
      <PeltoText
        i18nKey="leagueHome.inactive.inviteFriends"
        style={[text.heading, actionCard.text]}
      />
      {count > 0 && (
        <PeltoText
          additionalOptions={{count}}
          i18nKey="leagueHome.inactive.playersNeeded"
          style={[text.label, actionCard.text]}
        />
      )}
    </Button>
  )
}
