import {adminDashboardOptions} from '@dfs/navigation/titles'
import {start} from '@platform/async/start'
import {useNavigation} from '@platform/navigation'
import {useCallback} from 'react'

/** Opens an administrators' page on this stack, under its title. */
export function useOpenAdminPage() {
  const {push} = useNavigation()
  return useCallback(
    (name: string, title: string, passProps?: object): void =>
      start(push({name, passProps, options: adminDashboardOptions({title})})),
    [push],
  )
}
