/*
 * Serves the golfers from the store and asks for them only while the store isn't marked as
 * initialized. An answer reaches callers by way of the store, keyed by `_id`, so every user of the
 * hook sees the same records.
 */
import {res} from '@app/constants/res'
import {useGolfDispatch, useRedux} from '@app/store'
import {selectPlayers} from '@app/store/selectors'
import {setPlayers} from '@app/store/slices/players'
import {useRead} from '@platform/reads/useRead'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import keyBy from 'lodash/keyBy'

/** Every golfer by id, asked for once in a session. */
export function usePlayers() {
  const dispatch = useGolfDispatch()
  const players = useRedux(selectPlayers)
  const isThere = !!players[res.ReduxState.Initialized]
  const {isLoading} = useRead({
    key: isThere ? undefined : ['golf', 'players'],
    ask: () =>
      answered(
        managers.get('sportsDataManager').getPlayers({
          league: res.Groups.League,
          apiVersion: 'v1',
          view: res.BackendViews.Minimal,
        }),
      ),
    // An empty answer is dropped, so it can't replace what the store holds.
    take({players: found}) {
      if (found?.length) dispatch(setPlayers({players: keyBy(found, '_id')}))
    },
  })
  return {players, isLoading}
}
