/*
 * Checks when the hook reports impressions and what it gives back on a refusal. Each test puts a
 * fake manager into the registry, renders the hook, waits for the answer and then raises the
 * impressions by rendering again.
 */
import {type ManagerRegistry, managers} from '@services/registry/managers'
import {QueryClient, QueryClientProvider} from '@tanstack/react-query'
import {renderHook, waitFor} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {useAdvertisement} from './useAdvertisement'

function show(answer: object) {
  const sponsorsManager = {
    getAdvertisement: async () => answer,
    countImpression: jest.fn(async () => ({})),
  }
  managers.fill({sponsorsManager} as unknown as ManagerRegistry)
  // A new client for each render, so that no answer cached for "p1" reaches the next test.
  const client = new QueryClient()
  const view = renderHook(
    ({impressions}: {impressions: number}) =>
      useAdvertisement({placementId: 'p1', impressions}),
    {
      initialProps: {impressions: 0},
      wrapper: ({children}: {children: ReactNode}) => (
        <QueryClientProvider client={client}>{children}</QueryClientProvider>
      ),
    },
  )
  return {...view, counted: sponsorsManager.countImpression}
}

// The lists hold the reports sent in all after impressions of 0, 1 and 2.
test.each([
  ['client', [0, 1, 2]],
  ['partner', [0, 0, 1]],
])('impressions that the %s counts', async (impressionOwner, expected) => {
  const ad = {impressionOwner}
  const {result, rerender, counted} = show({ad})
  await waitFor(() => expect(result.current.advertisement).toEqual(ad))
  const sent = [0, 1, 2].map(impressions => {
    rerender({impressions})
    return counted.mock.calls.length
  })
  expect(sent).toEqual(expected)
})

test('a refusal gives its error, no advertisement and no count', async () => {
  const error = {errorCode: 'ad.1'}
  const {result, rerender, counted} = show({error})
  await waitFor(() => expect(result.current.error).toEqual(error))
  // Five is enough for either kind of owner, so only the lacking advertisement holds the count
  // back.
  rerender({impressions: 5})
  expect(result.current.advertisement).toBeUndefined()
  expect(counted).not.toHaveBeenCalled()
})
