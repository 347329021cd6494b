/*
 * Reads the active components through the configuration manager and puts them into the store, as
 * soon as there is a configuration.
 */
import {useConfig} from '@app/config/useConfig'
import {useGolfDispatch} from '@app/store'
import {setComponents} from '@app/store/slices/component'
import {useRead} from '@platform/reads/useRead'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'

/** Loads the buttons that the configuration adds to the profile. */
export function usePreLoadComponents(): void {
  const dispatch = useGolfDispatch()
  const config = useConfig()
  // The key is the same for every configuration, so a changed one shows only through refresh.
  useRead({
    key: config ? ['golf', 'components'] : undefined,
    ask: () =>
      answered(
        managers.get('configManager').getComponents({statuses: ['active']}),
      ),
    take: ({components}) => dispatch(setComponents({components})),
    refresh: config,
  })
}
