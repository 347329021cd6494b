import {bootstrapAnalytics} from '@app/analytics/bootstrapAnalytics'
import {useConfig} from '@app/config/useConfig'
import {listenForLinks} from '@app/links/listenForLinks'
import {openedLink} from '@app/links/openedLink'
import {followSession} from '@app/session/followSession'
import {StartUpProvider} from '@app/startup/StartUp'
import {useBootstrap} from '@app/startup/useBootstrap'
import {requestConfigEarly} from '@app/startup/useGetRemoteConfig'
import {GolfStoreProvider, persistor} from '@app/store'
import {FantasyProviders} from '@dfs/navigation/FantasyProviders'
import {reportFailuresTo, start} from '@platform/async/start'
import {TryLater} from '@platform/boundary/TryLater'
import {eventLogger} from '@platform/eventLogger'
import {PlayerHasLeft} from '@platform/http/asPlayer'
import {PersistGate} from '@platform/persistence'
import {readsClient} from '@platform/reads/client'
import {session} from '@platform/session'
import {PopupProvider} from '@services/popup/PopupProvider'
import {createManagers} from '@services/registry/createManagers'
import {QueryClientProvider} from '@tanstack/react-query'
import {type ReactNode, useEffect, useState} from 'react'
import {onDemand} from './onDemand'
import {popup} from './popupOverlay'
import {preloadScreens} from './ScreenSwitch'
import {Unseen} from './Unseen'

const FantasySide = onDemand(
  () => import('./FantasySide').then(module => module.FantasySide),
  TryLater,
)

const managers = createManagers()
// Whoever signs out while something is read has broken nothing.
reportFailuresTo(error => {
  if (!(error instanceof PlayerHasLeft)) eventLogger.error(error)
})
requestConfigEarly(managers.configManager)
followSession()
listenForLinks()
// The code of the first screen is on its way before the start is through.
start(async () => {
  const player = await session.open()
  preloadScreens({isSignedIn: !!player, needsUpdate: false})
})

/**
 * Stands around all that is on display. The roots replace each other, as when the fantasy
 * onboarding takes golf's place; what has begun here goes on.
 */
export function Page({children}: {children: ReactNode}) {
  return (
    <GolfStoreProvider>
      <PersistGate persistor={persistor}>
        <QueryClientProvider client={readsClient}>
          <PopupProvider popup={popup}>
            <Start>{children}</Start>
          </PopupProvider>
        </QueryClientProvider>
      </PersistGate>
    </GolfStoreProvider>
  )
}

/** Starts the golf side, and the fantasy side once golf's first screen is there. */
function Start({children}: {children: ReactNode}) {
  const startUp = useBootstrap()
  const config = useConfig()
  const [isOpen, setIsOpen] = useState(false)
  const [open] = useState(() => () => setIsOpen(true))
  // Over a forced update, the fantasy section would be a way past it.
  const hasFantasy = isOpen && !startUp.needsUpdate

  useEffect(() => {
    if (config) start(bootstrapAnalytics(config))
  }, [config])
  useEffect(() => {
    if (hasFantasy) openedLink.showVisitors()
  }, [hasFantasy])

  return (
    <StartUpProvider value={{...startUp, isOpen, open}}>
      {children}
      {hasFantasy && (
        <Unseen>
          <FantasyProviders>
            <FantasySide />
          </FantasyProviders>
        </Unseen>
      )}
    </StartUpProvider>
  )
}
