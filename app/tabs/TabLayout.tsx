import {Covered} from '@platform/navigation'
import {useNavigationState, useRoute} from '@react-navigation/native'
import type {ReactNode} from 'react'

/** A tab that isn't selected rests. One under another page goes on: a swipe may show it. */
export function TabLayout({children}: {children: ReactNode}) {
  const {key} = useRoute()
  const isSelected = useNavigationState(
    ({routes, index}) => routes[index]?.key === key,
  )
  return <Covered isCovered={!isSelected}>{children}</Covered>
}
