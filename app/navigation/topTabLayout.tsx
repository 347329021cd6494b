import {Inert} from '@platform/navigation'
import type {ComponentProps, ReactNode} from 'react'
import {screenLayout} from './screenLayout'
import {useIsSelectedTab} from './useIsSelectedTab'

/** Of the navigators whose pages lie side by side. */
export const topTabLayout = (given: ComponentProps<typeof screenLayout>) => (
  <TabPage>{screenLayout(given)}</TabPage>
)

const TabPage = ({children}: {children: ReactNode}) => (
  <Inert isInert={!useIsSelectedTab()}>{children}</Inert>
)
