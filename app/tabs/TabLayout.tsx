import {useIsSelectedTab} from '@app/navigation/useIsSelectedTab'
import {Covered} from '@platform/navigation'
import {useIsFocused} from '@react-navigation/native'
import type {ReactNode} from 'react'

/** A tab that isn't selected rests. One under another page goes on: a swipe may show it. */
export function TabLayout({children}: {children: ReactNode}) {
  const isSelected = useIsSelectedTab()
  // Known a moment earlier. What still rests when its own focus changes never hears of it.
  const isFocused = useIsFocused()
  return <Covered isCovered={!isSelected && !isFocused}>{children}</Covered>
}
