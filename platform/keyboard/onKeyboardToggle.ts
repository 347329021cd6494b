import {isAndroid} from '@platform/device/os'
import {keyboard} from '.'

/** Tells, as early as the system does, that the keyboard comes (true) or goes. */
export function onKeyboardToggle(
  listener: (isUp: boolean) => void,
): () => void {
  const [comes, goes] = isAndroid
    ? (['didShow', 'didHide'] as const)
    : (['willShow', 'willHide'] as const)
  const stops = [
    keyboard.on(comes, () => listener(true)),
    keyboard.on(goes, () => listener(false)),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}
