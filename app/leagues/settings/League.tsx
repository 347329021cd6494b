/*
 * Connects a text field form to the current league, with one callback for the server and one for
 * the store.
 */
import {useGolfDispatch, useRedux} from '@app/store'
import {selectCurrentLeague} from '@app/store/selectors'
import {setLeagueGroupName} from '@app/store/slices/leagues'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {managers} from '@services/registry/managers'
import {nameTexts} from '../create/nameTexts'
import {TextFieldUpdate} from './TextFieldUpdate'

/** Renames the league. */
export function League() {
  const i18n = useI18n()
  const dispatch = useGolfDispatch()
  const {_id: groupId = '', groupName} = useRedux(selectCurrentLeague)
  // The two callbacks do different halves of the work: editGroupName goes through the group
  // manager, while setLeagueGroupName changes only the store. Both use the same group id, so the
  // name shown in the app belongs to the league that was edited.
  return (
    <TextFieldUpdate
      currentValue={groupName}
      nav={useNavigation()}
      resourceMap={nameTexts(i18n, 'createLeague')}
      type="editLeague"
      onComplete={field => dispatch(setLeagueGroupName({id: groupId, field}))}
      onSuccess={name =>
        managers.get('groupManager').editGroupName({groupId, groupName: name})
      }
    />
  )
}
