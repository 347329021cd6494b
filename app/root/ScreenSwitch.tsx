import {memo} from 'react'
import {onDemand} from './onDemand'

const MinVersion = onDemand(() =>
  import('./MinVersion').then(module => module.MinVersion),
)
const Onboarding = onDemand(() =>
  import('@app/onboarding/Onboarding').then(module => module.Onboarding),
)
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

/** The forced update, the way in, or the game. */
export const ScreenSwitch = memo((gate: Gate) => {
  const Screens = screenFor(gate)
  return <Screens />
})
