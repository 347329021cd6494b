import {useNavigationState, useRoute} from '@react-navigation/native'

/** Of its own navigator; another page may still lie over them all. */
export function useIsSelectedTab(): boolean {
  const {key} = useRoute()
  return useNavigationState(({routes, index}) => routes[index]?.key === key)
}
