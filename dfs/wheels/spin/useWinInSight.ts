import type {ScrollViewElement} from '@platform/primitives'
import {useEffect, useRef, useState} from 'react'
import type {LayoutChangeEvent} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {DRAWER_HEIGHT} from './drawerStyles'

/** What the wheel has given stays in sight when the drawer comes up, in a low window too. */
export function useWinInSight(hasDrawer: boolean) {
  const {top, bottom} = useSafeAreaInsets()
  const page = useRef<ScrollViewElement>(null)
  const [height, setHeight] = useState(0)
  const [win, setWin] = useState({y: 0, height: 0})

  const free = Math.max(height - DRAWER_HEIGHT - bottom, win.height)
  const covered = top + win.y + win.height - free
  useEffect(() => {
    if (hasDrawer && covered > 0) page.current?.scrollTo({y: covered})
  }, [hasDrawer, covered])

  return {
    page,
    /** The drawer leaves at least that much above it. */
    winHeight: win.height,
    measurePage: ({nativeEvent}: LayoutChangeEvent) =>
      setHeight(nativeEvent.layout.height),
    measureWin: ({nativeEvent}: LayoutChangeEvent) =>
      setWin(nativeEvent.layout),
  }
}
