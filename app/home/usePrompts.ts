import {usePermissions} from '@app/permissions/usePermissions'
import {useGolfDispatch, useRedux} from '@app/store'
import {selectSettings, selectUser} from '@app/store/selectors'
import {setHasSeenATTRequest} from '@app/store/slices/settings'
import {start} from '@platform/async/start'
import {deviceEvents} from '@platform/deviceEvents'
import {useIsFocused} from '@react-navigation/native'
import {useEffect, useEffectEvent, useState} from 'react'
import {StatusBar} from 'react-native'

/**
 * Leads the player through the questions that are due, one at a time: notifications,
 * location, tracking, and the zip code of those who keep their location to themselves.
 */
export function usePrompts() {
  const dispatch = useGolfDispatch()
  const {requestNotifications, requestAppTrackingTransparency} =
    usePermissions()
  const {userId, details} = useRedux(selectUser)
  const {hasSeenATTRequest, location} = useRedux(selectSettings)
  const [areDone, setAreDone] = useState(false)
  const [mayAskZipCode, setMayAskZipCode] = useState(false)
  const isFocused = useIsFocused()

  useEffect(
    () =>
      deviceEvents.on('onboardingComplete', () => {
        StatusBar.setBarStyle('dark-content')
        setAreDone(true)
      }),
    [],
  )

  const isWelcomed = !!userId && !!details?.ftue
  const {hasSeenLocationScreen, hasSeenZipCodeModal, hasAllowedLocationAccess} =
    location ?? {}

  const askNext = useEffectEvent(() => {
    start(requestNotifications)
    if (!isWelcomed) return
    if (!hasSeenATTRequest) {
      start(requestAppTrackingTransparency)
      dispatch(setHasSeenATTRequest())
    } else if (
      hasSeenLocationScreen &&
      !hasSeenZipCodeModal &&
      !hasAllowedLocationAccess
    ) {
      setMayAskZipCode(true)
    }
  })

  const answers = [
    isWelcomed,
    hasSeenATTRequest,
    hasSeenLocationScreen,
    hasSeenZipCodeModal,
    hasAllowedLocationAccess,
  ].join()
  // At a log-in the navigators around this screen come to life after it.
  const [canNavigate, setCanNavigate] = useState(false)
  useEffect(() => setCanNavigate(true), [])

  const [considered, setConsidered] = useState<string>()
  // What is answered elsewhere waits, so that nobody is called back from there.
  useEffect(() => {
    if (!canNavigate || !isFocused || considered === answers) return
    setConsidered(answers)
    askNext()
  }, [canNavigate, isFocused, considered, answers])

  return {areDone, mayAskZipCode}
}
