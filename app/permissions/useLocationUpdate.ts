/*
 * Gives a function that sends the player's coordinates to the client back-end as a GraphQL
 * mutation. The manager and the address are picked up while rendering; the sending itself is
 * started and not awaited, so the caller gets no result.
 */
import {useConfig} from '@app/config/useConfig'
import {start} from '@platform/async/start'
import {managers} from '@services/registry/managers'
import type {Coordinates} from '@services/shared/records'

/**
 * Has to match the name inside the mutation below, since a GraphQL server uses it to find the
 * operation to run.
 */
const operationName = 'updateUserLocationCoordinates'

export const updateUserLocationCoordinates = `
  mutation updateUserLocationCoordinates($coordinates: LocationCoordinates!) {
    updateUserLocationCoordinates(coordinates: $coordinates)
  }
`

/** Tells the back-end where the player is. Nobody waits for it. */
export function useLocationUpdate() {
  const networkingManager = managers.get('networkingManager')
  const url = useConfig()?.defaults?.urls?.clientBackend ?? ''

  return {
    sendLocationInformationToServer(coordinates: Coordinates): void {
      start(
        networkingManager.graphQL({
          url,
          data: {
            query: updateUserLocationCoordinates,
            variables: {coordinates},
            operationName,
          },
        }),
      )
    },
  }
}
