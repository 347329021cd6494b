import {useEffect} from 'react'
import {BackHandler} from 'react-native'
import {goBack} from '../navigator'

/**
 * The phone's back key. It asks the listener that came last first, so ours comes anew
 * whenever the way back changes: else a covered screen would hear the key.
 */
export function useSystemBack(steps: number): void {
  useEffect(() => {
    if (!steps) return
    const subscription = BackHandler.addEventListener(
      'hardwareBackPress',
      goBack,
    )
    return () => subscription.remove()
  }, [steps])
}
