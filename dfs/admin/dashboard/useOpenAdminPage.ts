import {adminDashboardOptions} from '@dfs/navigation/titles'
import {start} from '@platform/async/start'
import {type ComponentLayout, useNavigation} from '@platform/navigation'
import {useCallback} from 'react'

/** Opens an administrators' page on this stack, under its title. */
export function useOpenAdminPage() {
  const {push} = useNavigation()
  return useCallback(
    (title: string, page: ComponentLayout): void =>
      start(push({...page, options: adminDashboardOptions({title})})),
    [push],
  )
}
