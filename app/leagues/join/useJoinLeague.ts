import {res} from '@app/constants/res'
import {store} from '@app/store'
import {setLeagues} from '@app/store/slices/leagues'
import {eventLogger} from '@platform/eventLogger'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {useManager} from '@services/registry/ManagersProvider'
import {useState} from 'react'

type Ticket = {code?: string; inviteId?: string}

/** Joins a league by its code or by the invite of a link. It never rejects. */
export function useJoinLeague() {
  const navigation = useNavigation()
  const i18nManager = useI18n()
  const {togglePopup} = usePopupToggle()
  const groupManager = useManager({manager: 'groupManager'})
  const userManager = useManager({manager: 'userManager'})
  const [isLoading, setIsLoading] = useState(false)

  const open = async (groupId: string | undefined) => {
    const {group} = await groupManager.getGroup({groupId: groupId ?? ''})
    if (!group) throw new Error('The joined league did not come')
    store.dispatch(setLeagues({leagues: {[group._id]: group}}))
    navigation.navigate(res.Navigation.Home, {groupId: group._id})
    eventLogger.event(res.customAppEvents.joinLeague)
    togglePopup(true, {
      title: 'Congratulations!',
      body: `You've joined ${group.groupName}.`,
      okButtonLabel: 'OK',
    })
  }

  const joinLeague = async ({code, inviteId}: Ticket): Promise<void> => {
    if (!code && !inviteId) return
    setIsLoading(true)
    try {
      const answer = await userManager
        .joinGroup({code, inviteId})
        .catch(() => ({error: {}, invite: undefined}))
      if (answer.error) {
        togglePopup(true, i18nManager.getErrorMessage(answer.error))
        return
      }
      await open(answer.invite?.groupId)
    } catch (error) {
      eventLogger.error(error)
    } finally {
      setIsLoading(false)
    }
  }

  return {isLoading, joinLeague}
}
