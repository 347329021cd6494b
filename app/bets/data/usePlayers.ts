import {res} from '@app/constants/res'
import {useGolfDispatch, useRedux} from '@app/store'
import {selectPlayers} from '@app/store/selectors'
import {setPlayers} from '@app/store/slices/players'
import {keepAsking} from '@platform/async/untilAnswered'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import keyBy from 'lodash/keyBy'
import {useEffect, useState} from 'react'

/** Every golfer by id, asked for once in a session. */
export function usePlayers() {
  const dispatch = useGolfDispatch()
  const players = useRedux(selectPlayers)
  const isThere = !!players[res.ReduxState.Initialized]
  const [hasAsked, setHasAsked] = useState(false)

  useEffect(() => {
    if (isThere) return
    setHasAsked(false)
    return keepAsking(async () => {
      try {
        const {players: found} = await answered(
          managers.get('sportsDataManager').getPlayers({
            league: res.Groups.League,
            apiVersion: 'v1',
            view: res.BackendViews.Minimal,
          }),
        )
        if (found?.length) dispatch(setPlayers({players: keyBy(found, '_id')}))
      } finally {
        setHasAsked(true)
      }
    })
  }, [dispatch, isThere])

  return {players, isLoading: !isThere && !hasAsked}
}
