import {bootstrapAnalytics} from '@app/analytics/bootstrapAnalytics'
import {useConfig} from '@app/config/useConfig'
import type {PlainRoute} from '@app/navigation/routes'
import {useBootstrap} from '@app/startup/useBootstrap'
import {useGolfDispatch} from '@app/store'
import {setRedirect} from '@app/store/slices/settings'
import {keepPlace} from '@dfs/navigation/keepPlace'
import {start} from '@platform/async/start'
import {TryLater} from '@platform/boundary/TryLater'
import {splash} from '@platform/splash'
import {firstScreen} from '@platform/splash/firstScreen'
import {isStorageBlocked} from '@platform/storage'
import {useEffect, useState} from 'react'
import {fontsReady} from './fonts'
import {GolfScreens as Screens} from './GolfScreens'
import {LoadFailure} from './LoadFailure'
import {onDemand} from './onDemand'
import {Unseen} from './Unseen'

const GolfScreens = onDemand(async () => {
  await fontsReady
  return Screens
})
const FantasySide = onDemand(
  () => import('./FantasySide').then(module => module.FantasySide),
  TryLater,
)

GolfScreens.preload()

export type AppProps = {
  /** A golf route to open once the home screen is up. */
  redirect?: PlainRoute
}

/** Shows nothing until the start is through, then the golf app. */
export function App({redirect}: AppProps) {
  const dispatch = useGolfDispatch()
  const config = useConfig()
  const startUp = useBootstrap()
  const {isBootstrapped, isSignedIn, needsUpdate} = startUp
  const [isReady, setIsReady] = useState(false)

  useEffect(() => {
    if (redirect) dispatch(setRedirect({redirect}))
  }, [dispatch, redirect])
  useEffect(() => {
    if (config) start(bootstrapAnalytics(config))
  }, [config])

  const showFirstScreen = async () => {
    try {
      // Whoever was elsewhere before a reload would begin something in golf.
      if (!needsUpdate) await keepPlace()
    } finally {
      splash.hide()
      await firstScreen
      setIsReady(true)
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
    <>
      <GolfScreens
        isSignedIn={isSignedIn}
        needsUpdate={needsUpdate}
        onReady={() => start(showFirstScreen())}
      />
      {/* The fantasy library doesn't keep the golf app waiting. It replaces
          whatever is shown when it can't get its own configuration, so it must
          not start over a forced update: that would be a way past it. */}
      {isReady && !needsUpdate && (
        <Unseen>
          <FantasySide />
        </Unseen>
      )}
    </>
  )
}
