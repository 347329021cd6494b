import {isAndroid} from '@platform/device/os'
import {keyboard} from '.'

const MOMENTS = isAndroid
  ? (['didShow', 'didHide'] as const)
  : (['willShow', 'willHide'] as const)

/** Tells, as early as the system does, that the keyboard comes (true) or goes. */
export function onKeyboardToggle(
  listener: (isUp: boolean) => void,
): () => void {
  const [comes, goes] = MOMENTS
  const stops = [
    keyboard.on(comes, () => listener(true)),
    keyboard.on(goes, () => listener(false)),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}
