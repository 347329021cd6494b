/*
 * Checks the store's React binding with real components and the real store. The first test counts
 * how often a component is drawn while actions are dispatched; the second nests the provider
 * inside that of another Redux store.
 */
import {Text} from '@platform/primitives'
import {configureStore} from '@reduxjs/toolkit'
import {act, render} from '@testing-library/react-native'
import {Provider, useSelector} from 'react-redux'
import {batch, StoreProvider, store, useStoreSelector} from '.'
import {
  selectPrizeSpecificProperties,
  selectUserBalance,
  selectUserSignupTimestamp,
} from './selectors'
import {setUserId} from './slices/authentication'
import {setContest} from './slices/contests'
import {setUser, setUserBalance} from './slices/user'

/**
 * Counted in the body of the component, so each drawing adds one, whatever caused it.
 */
let drawings = 0
function Profile() {
  drawings++
  const balance = useStoreSelector(selectUserBalance)
  const joined = useStoreSelector(selectUserSignupTimestamp)
  // The arguments are a new object at each drawing; that alone must not lead to another one.
  const {prizeTypes} = useStoreSelector(
    selectPrizeSpecificProperties({
      contestId: 'c',
      contestRenderType: 'multiLine',
    }),
  )
  return (
    <Text>{`${balance?.currentBalance} ${joined?.getUTCFullYear()} ${prizeTypes}`}</Text>
  )
}

test('a screen is drawn again only when what it shows has changed', () => {
  const joinedIn = (year: number) =>
    setUser({events: {signUp: {timestamp: `${year}-05-05T00:00:00Z`}}})
  // The keys of this record, in their order, come out as the prize types in the text:
  // flex,default.
  const fees = {flex: {}, default: {}}
  batch(() => {
    store.dispatch(setUserBalance({currentBalance: 500}))
    store.dispatch(
      setContest({
        contest: {
          _id: 'c',
          renderType: 'multiLine',
          entryFeePerLegPerPrizeType: fees,
        },
      }),
    )
    store.dispatch(joinedIn(2024))
  })
  const {getByText} = render(<Profile />, {wrapper: StoreProvider})
  getByText('500 2024 flex,default')

  // None of these may cause a drawing: the user id isn't shown, and the balance and the sign-up
  // time are set to values equal to the old ones. The count stays at the first drawing.
  act(() => void store.dispatch(setUserId({userId: 'someone'})))
  act(() => void store.dispatch(setUserBalance({currentBalance: 500})))
  act(() => void store.dispatch(joinedIn(2024)))
  expect(drawings).toBe(1)

  // Two real changes in separate acts give two more drawings, 1 + 2 = 3.
  act(() => void store.dispatch(joinedIn(2025)))
  act(() => void store.dispatch(setUserBalance({currentBalance: 600})))
  getByText('600 2025 flex,default')
  expect(drawings).toBe(3)
})

const hostName = ({name}: {name: string}) => name
function BothStores() {
  // Reads the library's store, while useSelector from react-redux reads the host's.
  const mine = useStoreSelector(state => state.settings.lastEnvironment)
  return <Text>{`${mine} in ${useSelector(hostName)}`}</Text>
}

// The library's provider is the nearer one, yet it must not hide the host's store from plain
// react-redux hooks.
test('a store of the host keeps its own place in the same tree', () => {
  const host = configureStore({reducer: () => ({name: 'the host'})})
  const {getByText} = render(
    <Provider store={host}>
      <StoreProvider>
        <BothStores />
      </StoreProvider>
    </Provider>,
  )
  getByText('production in the host')
})
