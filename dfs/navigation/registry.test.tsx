import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {en} from '@dfs/i18n/en'
import {persistor, store} from '@dfs/store'
import {setTokens} from '@dfs/store/slices/authentication'
import {useIsSignedIn} from '@dfs/useCases/account/useIsSignedIn'
import {useI18nService} from '@dfs/useCases/useService'
import {useComponentId} from '@platform/navigation'
import {Text} from '@platform/primitives'
import {act, render, screen} from '@testing-library/react-native'
import get from 'lodash/get'
import type {FantasyScreen} from './FantasyScreen'
import {loadScreen} from './registry'
import {SCREENS} from './screens'
import {wrapComponents} from './wrapComponents'

const ids = Object.values(NAVIGATION_SCREENS).flatMap(group =>
  typeof group === 'string' ? [group] : Object.values<string>(group),
)

test('89 of the 105 ids have a screen, and each carries its own id', async () => {
  expect(ids).toHaveLength(105)
  expect(Object.keys(SCREENS)).toHaveLength(89)
  for (const id of Object.keys(SCREENS)) {
    expect(ids).toContain(id)
    const loaded = (await loadScreen(id)) as FantasyScreen
    expect(loaded.screenName).toBe(id)
  }
})

test('a screen that isn’t built yet has a title that a player can read', () => {
  const titles = Object.values(SCREENS).filter(
    title => typeof title === 'string',
  )
  for (const title of titles) {
    expect(title.includes('.') ? get(en, title) : title).toMatch(
      /^[A-Z].*[a-z]/,
    )
  }
})

function Probe() {
  const isSignedIn = useIsSignedIn()
  useI18nService()
  return <Text>{`${useComponentId()} ${isSignedIn}`}</Text>
}
const Wrapped = wrapComponents(Probe)

test('a screen finds the store, the services and its own id around it', async () => {
  render(<Wrapped componentId="mine" />)
  if (!persistor.isBootstrapped()) {
    // Nothing is drawn before the saved state is back.
    expect(screen.toJSON()).toBeNull()
    await act(
      () => new Promise<void>(resolve => void persistor.subscribe(resolve)),
    )
  }
  expect(screen.getByText('mine false')).toBeOnTheScreen()
  act(() => {
    store.dispatch(setTokens({accessToken: 'a', refreshToken: 'b'}))
  })
  expect(screen.getByText('mine true')).toBeOnTheScreen()
})
