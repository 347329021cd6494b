/*
 * Connects the general name form to the player's membership in the current league. TextFieldUpdate
 * first sends the name through editDisplayName and calls keep only when the server has accepted
 * it.
 */
import {useConfig} from '@app/config/useConfig'
import {useGolfDispatch, useRedux} from '@app/store'
import {useMembers} from '@app/store/known/members'
import {selectCurrentLeagueId, selectUser} from '@app/store/selectors'
import {fetchStandingGroupMemberships} from '@app/store/thunks/memberships'
import {start} from '@platform/async/start'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {managers} from '@services/registry/managers'
import {nameTexts} from '../create/nameTexts'
import {renameTeam} from '../renameTeam'
import {TextFieldUpdate} from './TextFieldUpdate'

/** Renames the player's own team in this league. */
export function Team() {
  const i18n = useI18n()
  const dispatch = useGolfDispatch()
  const graphQlUrl = useConfig()?.defaults?.urls?.graphql
  const groupId = useRedux(selectCurrentLeagueId) ?? ''
  const {userId, profile} = useRedux(selectUser)
  // Undefined until the player's own entry is among the members loaded so far. The form then falls
  // back on the username, as it does for an empty team name.
  const membership = useMembers(groupId).soFar.find(
    member => member.userId === userId,
  )

  const keep = (displayName: string) => {
    start(dispatch(renameTeam(membership?._id, displayName)))
    // Fetches the memberships besides the local rename. keep waits for neither, so the form can
    // close at once.
    start(dispatch(fetchStandingGroupMemberships({graphQlUrl, groupId})))
  }

  return (
    <TextFieldUpdate
      currentValue={membership?.displayName || profile?.username}
      nav={useNavigation()}
      resourceMap={nameTexts(i18n, 'createTeam')}
      type="editTeamName"
      onComplete={keep}
      onSuccess={displayName =>
        managers
          .get('groupManager')
          .editDisplayName({groupId, userId: userId ?? '', displayName})
      }
    />
  )
}
