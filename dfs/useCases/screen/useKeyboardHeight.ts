import {isIOS} from '@platform/device/os'
import {type KeyboardMove, keyboard} from '@platform/keyboard'
import debounce from 'lodash/debounce'
import {useEffect, useState} from 'react'

/** Events that follow each other faster belong to one move of the keyboard. */
const BURST_MS = 100

const MOMENTS = isIOS
  ? (['willShow', 'willHide'] as const)
  : (['didShow', 'didHide'] as const)

const isHiding = ({from, to}: KeyboardMove) =>
  !!from && to.screenY > from.screenY

/** How much of the screen the keyboard covers, in layout units. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0)
  const isClosed = height === 0

  // An opening keyboard counts at once; one that is open may only change its shape.
  useEffect(() => {
    const follow = debounce(
      (move: KeyboardMove) => setHeight(isHiding(move) ? 0 : move.to.height),
      BURST_MS,
      {leading: isClosed, trailing: !isClosed},
    )
    const stops = MOMENTS.map(moment => keyboard.on(moment, follow))
    return () => {
      follow.cancel()
      for (const stop of stops) stop()
    }
  }, [isClosed])

  return height
}
