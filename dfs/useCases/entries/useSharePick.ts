// No screen uses it.

import {findReferralLink} from '@dfs/account/findReferralLink'
import {EntryIndicator} from '@dfs/enums/entries'
import {handleNetworkError} from '@dfs/errors/failures'
import {showNagAlert} from '@dfs/navigation/messages'
import {captureView} from '@platform/captureView'
import {share} from '@platform/share'
import {useCallback} from 'react'
import {useI18nService, useUserService} from '../useService'

const {none, win, redemptionWin, lose, canceled} = EntryIndicator

/**
 * An indicator without a line here, or none at all, ends up as 'liveMessage'.
 */
const MESSAGES: {[Indicator in EntryIndicator]?: string} = {
  [none]: 'openMessage',
  [win]: 'winMessage',
  [redemptionWin]: 'redemptionMessage',
  [lose]: 'loseMessage',
  [canceled]: 'canceledMessage',
}

/** Shares a picture of an entry together with the player's link for friends. */
export function useSharePick() {
  const userService = useUserService()
  const i18nService = useI18nService()

  const sharePickMessage = useCallback(
    async ({
      indicator,
      entryRef,
    }: {
      indicator?: EntryIndicator
      entryRef: Parameters<typeof captureView>[0]
    }): Promise<void> => {
      // The link comes first because the message contains it. Without one there is nothing to
      // share, so the player gets a warning and the function returns before any picture is taken.
      let link: string
      try {
        link = await findReferralLink(userService)
      } catch (failure) {
        handleNetworkError(failure)
        showNagAlert({i18nKey: 'profile.refer.error', type: 'warning'})
        return
      }
      // For win this gives 'winMessage' and so the key entries.share.winMessage.
      const text = (indicator && MESSAGES[indicator]) ?? 'liveMessage'
      const message = i18nService.t(`entries.share.${text}`, {url: link})
      try {
        // The picture is taken before share is called. A failure of either ends in the catch
        // below, so the caller's promise still resolves.
        await share({message, url: await captureView(entryRef)})
      } catch {
        // The player sees that no sheet has opened.
      }
    },
    [userService, i18nService],
  )
  return {sharePickMessage}
}
