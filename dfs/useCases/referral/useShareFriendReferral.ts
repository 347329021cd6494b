/*
 * Shares the player's referral link through the system's share sheet. A link in the store is used
 * directly; otherwise it is fetched first, and the loading flag covers that way.
 */
import {findReferralLink} from '@dfs/account/findReferralLink'
import {handleNetworkError} from '@dfs/errors/failures'
import {showNagAlert} from '@dfs/navigation/messages'
import {useStoreSelector} from '@dfs/store'
import {selectReferralLink} from '@dfs/store/selectors'
import {share} from '@platform/share'
import {useCallback, useState} from 'react'
import {useI18nService, useUserService} from '../useService'

export function useShareFriendReferral() {
  const userService = useUserService()
  const i18nService = useI18nService()
  const storedLink = useStoreSelector(selectReferralLink)
  const [isReferLinkLoading, setIsReferLinkLoading] = useState(false)

  const shareFriendReferral = useCallback(async () => {
    const shareLink = (url: string) =>
      share({message: i18nService.t('profile.refer.body', {url})})
    try {
      // The known link needs no request, so the loading flag isn't raised for it.
      if (storedLink) {
        await shareLink(storedLink)
        return {error: null}
      }
      setIsReferLinkLoading(true)
      // The flag stays up until the sharing has ended too, since `finally` waits for both.
      await shareLink(await findReferralLink(userService))
    } catch (failure) {
      handleNetworkError(failure)
      // A share that rejects ends here as well as a failed request, and the player sees the same
      // warning.
      showNagAlert({i18nKey: 'profile.refer.error', type: 'warning'})
    } finally {
      setIsReferLinkLoading(false)
    }
  }, [userService, i18nService, storedLink])

  return {shareFriendReferral, isReferLinkLoading}
}
