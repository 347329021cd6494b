import {GroupUtil} from '@app/domain/groups'
import {useRedux} from '@app/store'
import {
  selectCurrentLeague,
  selectCurrentLeagueMemberships,
} from '@app/store/selectors'
import {type as text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {share} from '@platform/share'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import type {Group} from '@services/shared/records'
import type {StyleProp, ViewStyle} from 'react-native'
import {invitationOf} from '../invitation/invitationOf'
import {actionCard} from './actionCard'

/** Passes the invite of the current league on. */
export function InviteFriendsCard({style}: {style?: StyleProp<ViewStyle>}) {
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const league = useRedux(selectCurrentLeague)
  const members = useRedux(selectCurrentLeagueMemberships)
  const {run} = useOneAtATime()
  const count = GroupUtil.getMissingMembersCount(league as Group, members)

  const invite = async () => {
    if (!league.invite?.branchLink) {
      togglePopup(true, {
        title: i18n.t('createLeague.complete.noShare.title'),
        body: i18n.t('createLeague.complete.noShare.body'),
        okButtonLabel: i18n.t('createLeague.complete.noShare.okLabel'),
      })
      return
    }
    const {groupName, invite: given} = league
    // A sheet that doesn't open changes nothing.
    await share(invitationOf({groupName, invite: given}, i18n)).catch(() => {})
  }

  return (
    <Button
      containerStyle={[actionCard.card, style]}
      onPress={() => run(invite)}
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
