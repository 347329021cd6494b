import {start} from '@platform/async/start'
import {useButtonPressed, useNavigation} from '@platform/navigation'
import {useEffect} from 'react'

const WAY_OUT = 'wayOut'

/**
 * What Back does in place of leaving the screen, however the player goes back. It ends with
 * the component, so that nobody is held in a screen that can't be shown.
 */
export function useWayOut(goBack: (() => unknown) | undefined): void {
  const {mergeOptions} = useNavigation()
  const isHeld = !!goBack
  useEffect(() => {
    if (!isHeld) return
    const letGo = (popStackOnPress: boolean) => {
      const backButton = {id: WAY_OUT, popStackOnPress}
      start(mergeOptions({topBar: {backButton}}))
    }
    letGo(false)
    return () => letGo(true)
  }, [isHeld, mergeOptions])
  useButtonPressed(buttonId => {
    if (buttonId === WAY_OUT) start(() => goBack?.())
  })
}
