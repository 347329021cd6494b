import {Onboarding as FirstScreens} from '@app/onboarding/Onboarding'
import {memo, useEffect} from 'react'
import {onDemand} from './onDemand'
import {PlayersPopup} from './popupOverlay'

const MinVersion = onDemand(() =>
  import('./MinVersion').then(module => module.MinVersion),
)
// Its code comes with the start: whoever is new waits for nothing else.
const Onboarding = onDemand(async () => FirstScreens)
const RootStack = onDemand(() =>
  import('@app/navigation/RootStack').then(module => module.RootStack),
)

type Gate = {isSignedIn?: boolean; needsUpdate: boolean}

const screenFor = ({isSignedIn, needsUpdate}: Gate) => {
  if (needsUpdate) return MinVersion
  return isSignedIn ? RootStack : Onboarding
}

/** Fetches the screens that will be shown, while the start goes on. */
export const preloadScreens = (gate: Gate) => screenFor(gate).preload()

/** How long the screens that aren't shown yet leave the connection to the others. */
const CALM = 3000

/** The forced update, the way in, or the game. */
export const ScreenSwitch = memo((gate: Gate) => {
  const {isSignedIn, needsUpdate} = gate
  const Screens = screenFor(gate)
  // So that nobody looks at an empty page after signing in or out.
  useEffect(() => {
    if (needsUpdate) return
    const next = {isSignedIn: !isSignedIn, needsUpdate}
    const timer = setTimeout(preloadScreens, CALM, next)
    return () => clearTimeout(timer)
  }, [isSignedIn, needsUpdate])
  if (!isSignedIn) return <Screens />
  return (
    <PlayersPopup>
      <Screens />
    </PlayersPopup>
  )
})
