/*
 * Decides when the player is alerted and when the banner shows, and carries out its two actions.
 * The alert depends only on a question appearing and on the client's settings; the banner also
 * needs a player whom it concerns, another tab than Play, and not to have been closed.
 */
import {res} from '@app/constants/res'
import {useRedux} from '@app/store'
import {selectClientSettings, shouldUserSeePopup} from '@app/store/selectors'
import {vibrate} from '@platform/vibration'
import {useEffect, useEffectEvent, useState} from 'react'
import {playAlertSound} from './alertSound'
import {useToastState} from './PeltoToastProvider'
import {useHasLiveQuestion} from './useHasLiveQuestion'

const {BottomTabNavigator, Play} = res.Navigation

/** Tells of a new live question, wherever the player is. */
export function useNewQuestionToast() {
  const {navigation, routeLength = 1, focusedRoute} = useToastState().content
  const hasQuestion = useHasLiveQuestion()
  const concernsPlayer = useRedux(shouldUserSeePopup)
  const {sound = true, vibrate: vibrates = true} =
    useRedux(selectClientSettings) ?? {}
  const [isClosed, setIsClosed] = useState(false)
  // Closing holds until there is no question at all.
  if (isClosed && !hasQuestion) setIsClosed(false)

  // Reads the latest settings without being a dependency, so that switching the sound on does not
  // set off an alert.
  const alertPlayer = useEffectEvent(() => {
    if (sound) playAlertSound()
    if (vibrates) vibrate()
  })
  useEffect(() => {
    if (hasQuestion) alertPlayer()
  }, [hasQuestion])

  const close = () => setIsClosed(true)

  function openQuestion(): void {
    close()
    // With a single screen on the stack there is nothing to pop.
    if (routeLength > 1) navigation?.popToTop()
    navigation?.navigate(BottomTabNavigator, {screen: Play}, {pop: true})
  }

  return {
    isShown:
      hasQuestion && concernsPlayer && !isClosed && focusedRoute !== Play,
    close,
    openQuestion,
  }
}
