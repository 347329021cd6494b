import {start} from '@platform/async/start'
import {Navigation, NavigationProvider} from '@platform/navigation'
import {renderHook} from '@testing-library/react-native'
import {Library} from '../../renderUseCase'

let modals = 0

/** For tests: a use case in a modal, which a browser still draws for a moment after `close`. */
export function renderInModal<Result>(useCase: () => Result) {
  const id = `modal ${++modals}`
  start(Navigation.showModal({id, name: 'modal' as never}))
  const {result} = renderHook(useCase, {
    wrapper: ({children}) => (
      <NavigationProvider componentId={id} instance={id}>
        <Library>{children}</Library>
      </NavigationProvider>
    ),
  })
  return {
    result,
    isOpen: () => Navigation.isOpen(id),
    close: () => start(Navigation.dismissModal(id)),
  }
}
