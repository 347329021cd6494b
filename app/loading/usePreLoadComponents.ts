import {useConfig} from '@app/config/useConfig'
import {useGolfDispatch} from '@app/store'
import {setComponents} from '@app/store/slices/component'
import {start} from '@platform/async/start'
import {useManager} from '@services/registry/ManagersProvider'
import {useEffect} from 'react'

/** Loads the buttons that the configuration adds to the profile. */
export function usePreLoadComponents(): void {
  const dispatch = useGolfDispatch()
  const configManager = useManager({manager: 'configManager'})
  const config = useConfig()

  useEffect(() => {
    if (!config) return
    start(async () => {
      const {components} = await configManager.getComponents({
        statuses: ['active'],
      })
      dispatch(setComponents({components}))
    })
  }, [dispatch, configManager, config])
}
