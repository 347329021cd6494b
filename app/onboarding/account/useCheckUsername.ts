import {managers} from '@services/registry/managers'
import type {GolfServiceResult} from '@services/shared/results'
import {useMutation} from '@tanstack/react-query'

/** Asks whether a user name can be had: it can when the answer is `valid`. */
export function useCheckUsername() {
  const authenticationManager = managers.get('authenticationManager')
  const {mutateAsync, isPending, isIdle, data, reset} = useMutation({
    mutationFn: async ({
      username,
    }: {
      username: string | null
    }): Promise<GolfServiceResult<{exists: boolean; valid: boolean}>> =>
      username
        ? authenticationManager.checkUsername({username})
        : {exists: false, valid: false},
    gcTime: 0,
    networkMode: 'always',
  })
  return {checkUsername: mutateAsync, isLoading: isPending, isIdle, data, reset}
}
