import {isAndroid, isBrowser} from '@platform/device/os'
import {useEffect, useState} from 'react'
import {onKeyboardToggle} from './onKeyboardToggle'

/**
 * Whether the keyboard lifts what stands at the foot of the screen, as Android's does; an
 * iPhone's lies over it.
 */
export function useIsLifted(): boolean {
  const [isLifted, setIsLifted] = useState(false)
  useEffect(() => {
    if (isAndroid && !isBrowser) return onKeyboardToggle(setIsLifted)
  }, [])
  return isLifted
}
