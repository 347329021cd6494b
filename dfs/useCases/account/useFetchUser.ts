import {userRead} from '@dfs/account/userRead'
import {useFetch} from '../useFetch'

export function useFetchUser() {
  const [fetchUser, isLoading] = useFetch(userRead)
  return {fetchUser, isLoading}
}
