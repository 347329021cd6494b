/*
 * Shows the current pick'em contest under the lobby's navigation header, or a way to reload while
 * there is none. The contest comes from a hook that also supplies the fetch, which runs again on
 * the reload button and on a server signal about the contest on show. Tab selections are turned
 * into a flag in the ui slice.
 */
import {meetSupport} from '@dfs/account/meetSupport'
import {ReloadPicks} from '@dfs/components/ReloadPicks/ReloadPicks'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {MultiLineContest} from '@dfs/contests/multiLine/MultiLineContest'
import {NavigationHeader} from '@dfs/lobby/header/NavigationHeader'
import {placeOf} from '@dfs/navigation/tabs'
import {useAppDispatch} from '@dfs/store'
import {setViewingPickEmLobby} from '@dfs/store/slices/ui'
import {COLORS} from '@dfs/styles/colors'
import {useGetPickEmLobby} from '@dfs/useCases/lobby/useGetPickEmLobby'
import {useSSEListener} from '@dfs/useCases/signals/useSSEListener'
import {start} from '@platform/async/start'
import {Navigation, type ScreenProps} from '@platform/navigation'
import {useEffect} from 'react'
import {StyleSheet} from 'react-native'

/** The tab of the one contest that the server names. */
export function PickEmLobby({componentId}: ScreenProps) {
  const {fetchPickEmLobby, lobby, isLoading} = useGetPickEmLobby()
  const dispatch = useAppDispatch()

  useEffect(() => start(meetSupport), [])

  // Tomorrow's contest follows today's.
  useSSEListener('contestStatusUpdated', ({contestId}) => {
    // Signals about other contests are ignored. With no contest loaded the comparison is with
    // undefined, so a signal that carries an id doesn't match.
    if (contestId === lobby?.contestId) return fetchPickEmLobby()
  })

  // What the registration returns becomes the effect's cleanup, so the arrow must go on returning
  // it; otherwise the listener would outlive the screen.
  useEffect(
    () =>
      Navigation.events().onBottomTabSelected(({selectedTabIndex}) => {
        const viewingPickEmLobby = selectedTabIndex === placeOf('pickEm')
        dispatch(setViewingPickEmLobby({viewingPickEmLobby}))
      }),
    [dispatch],
  )

  const content = () => {
    // The key remounts the contest when its id changes, so no component state carries over from
    // one contest to the next.
    if (lobby?.contestId) {
      return (
        <MultiLineContest
          key={lobby.contestId}
          contestId={lobby.contestId}
          contestAdvertisement={lobby.contestAdvertisement}
        />
      )
    }
    // Covers both the wait for a contest and a fetch that ended without one; `isLoading` tells
    // them apart.
    return (
      <ReloadPicks
        isLoading={isLoading}
        onPress={() => start(fetchPickEmLobby())}
      />
    )
  }
  return (
    <NavigationHeader componentId={componentId} style={styles.screen}>
      {content()}
    </NavigationHeader>
  )
}

PickEmLobby.screenName = NAVIGATION_SCREENS.LOBBY.PICK_EM

const styles = StyleSheet.create({
  screen: {backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND},
})
