import {useConfig} from '@app/config/useConfig'
import {useGolfDispatch} from '@app/store'
import {setComponents} from '@app/store/slices/component'
import {keepAsking} from '@platform/async/untilAnswered'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import {useEffect} from 'react'

/** Loads the buttons that the configuration adds to the profile. */
export function usePreLoadComponents(): void {
  const dispatch = useGolfDispatch()
  const configManager = managers.get('configManager')
  const config = useConfig()

  useEffect(() => {
    if (!config) return
    return keepAsking(async () => {
      const {components} = await answered(
        configManager.getComponents({statuses: ['active']}),
      )
      dispatch(setComponents({components}))
    })
  }, [dispatch, configManager, config])
}
