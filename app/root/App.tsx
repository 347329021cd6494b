import type {PlainRoute} from '@app/navigation/routes'
import {useStartUp} from '@app/startup/StartUp'
import {useGolfDispatch} from '@app/store'
import {setRedirect} from '@app/store/slices/settings'
import {keepPlace} from '@dfs/navigation/keepPlace'
import {start} from '@platform/async/start'
import {splash} from '@platform/splash'
import {firstScreen} from '@platform/splash/firstScreen'
import {isStorageBlocked} from '@platform/storage'
import {useEffect, useState} from 'react'
import {fontsReady} from './fonts'
import {GolfScreens as Screens} from './GolfScreens'
import {LoadFailure} from './LoadFailure'
import {onDemand} from './onDemand'

const GolfScreens = onDemand(async () => {
  await fontsReady
  return Screens
})

GolfScreens.preload()

export type AppProps = {
  /** A golf route to open once the home screen is up. */
  redirect?: PlainRoute
}

/** Shows nothing until the start is through, then the golf app. */
export function App({redirect}: AppProps) {
  const dispatch = useGolfDispatch()
  const startUp = useStartUp()
  const {isBootstrapped, isSignedIn, needsUpdate, renew, isOpen, open} = startUp

  useEffect(() => {
    if (redirect) dispatch(setRedirect({redirect}))
  }, [dispatch, redirect])
  // Golf comes back to what it knows, and learns what is new behind its screens.
  const [wasOpen] = useState(isOpen)
  useEffect(() => {
    if (wasOpen) renew()
  }, [wasOpen, renew])

  const showFirstScreen = async () => {
    try {
      // Whoever was elsewhere before a reload would begin something in golf. Later it would
      // forget what they have begun since.
      if (!needsUpdate && !wasOpen) await keepPlace()
    } finally {
      splash.hide()
      await firstScreen
      open()
    }
  }

  // Nobody could stay signed in, and what was sent but not answered would be forgotten.
  if (startUp.hasFailed || isStorageBlocked()) {
    return (
      <LoadFailure isRetrying={startUp.isRetrying} onRetry={startUp.retry} />
    )
  }
  if (!isBootstrapped) return null
  return (
    <GolfScreens
      isSignedIn={isSignedIn}
      needsUpdate={needsUpdate}
      onReady={() => start(showFirstScreen())}
    />
  )
}
