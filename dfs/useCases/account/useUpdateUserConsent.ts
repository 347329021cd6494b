import {useAsyncCallback} from '../useAsyncCallback'
import {useUserService} from '../useService'

/** Whether the player wants to hear of offers by phone. */
export function useUpdateUserConsent() {
  const userService = useUserService()
  const [updatePhoneConsent, isLoading] = useAsyncCallback(
    async (marketingPhone: boolean) => {
      await userService.updateConsent({marketingPhone})
      return {error: null, success: true}
    },
    [userService],
  )
  return {updatePhoneConsent, isLoading}
}
