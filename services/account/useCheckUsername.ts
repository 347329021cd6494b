import {start} from '@platform/async/start'
import {managers} from '@services/registry/managers'
import {useCallback} from 'react'
import {
  type AccountAction,
  nothing,
  useAccountRequest,
} from './useAccountRequest'

type UsernameAnswer = {error?: unknown; exists?: boolean; valid?: boolean}

/** Why a name can't be had, or nothing when it is free. */
function usernameProblem({error, exists, valid}: UsernameAnswer) {
  const body = 'Please enter a different username and try again.'
  if (error) return {title: 'Error', body: 'Please try again later.'}
  if (exists) return {title: 'Username already exists', body}
  if (!valid) return {title: 'Invalid username', body}
}

export function useCheckUsername() {
  const {request, tell} = useAccountRequest()
  const authenticationManager = managers.get('authenticationManager')

  const checkUsername = useCallback<AccountAction<string>>(
    (username, onSuccessUI = nothing, onErrorUI = nothing) =>
      start(async () => {
        const answer = await request('useCheckUsername.onError()', () =>
          authenticationManager.checkUsername({username}),
        )
        if (!answer) return tell({title: 'Other Error'})
        const problem = usernameProblem(answer)
        if (problem) tell({...problem, okPressed: onErrorUI})
        else onSuccessUI()
      }),
    [request, tell, authenticationManager],
  )
  return {checkUsername}
}
