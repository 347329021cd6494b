import {useIsSelectedTab} from '@app/navigation/useIsSelectedTab'
import {Covered} from '@platform/navigation'
import type {ReactNode} from 'react'

/** A tab that isn't selected rests. One under another page goes on: a swipe may show it. */
export function TabLayout({children}: {children: ReactNode}) {
  return <Covered isCovered={!useIsSelectedTab()}>{children}</Covered>
}
