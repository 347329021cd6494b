import {useWayBack} from '@platform/navigation'
import {keep} from '@platform/visit'
import type {NavigationContainerRefWithCurrent} from '@react-navigation/native'
import {useEffect, useState} from 'react'
import {stepsBackIn, TAB, tabIn} from './place'

/**
 * Lets the system go back within the golf screens, and a reload find the tab. Stands before
 * them, so that what is open in a screen is left first.
 */
export function FollowPlace({
  navigation,
}: {
  navigation: NavigationContainerRefWithCurrent<ReactNavigation.RootParamList>
}): null {
  const [steps, setSteps] = useState(0)
  useEffect(() => {
    const follow = () => setSteps(stepsBackIn(navigation.getRootState()))
    if (navigation.isReady()) follow()
    const listening = [
      navigation.addListener('ready', follow),
      navigation.addListener('state', follow),
      keep(TAB, () => tabIn(navigation.getRootState())),
    ]
    return () => {
      for (const stop of listening) stop()
    }
  }, [navigation])
  useWayBack(navigation.goBack, steps)
  return null
}
