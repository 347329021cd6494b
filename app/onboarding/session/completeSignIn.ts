import {QueryKeys} from '@services/shared/enums'
import type {QueryClient} from '@tanstack/react-query'

/**
 * Has everything read again for the player who has just signed in. The app
 * leaves the onboarding screens once its query for the access token finds one.
 */
export async function completeSignIn(queryClient: QueryClient): Promise<void> {
  await queryClient.invalidateQueries()
  await queryClient.refetchQueries({
    queryKey: [QueryKeys.accessToken],
    type: 'inactive',
  })
}
