import {Boundary} from '@platform/boundary'
import {ScreenFailure} from '@platform/boundary/ScreenFailure'
import type {ReactElement} from 'react'

type Given = {
  navigation: {canGoBack: () => boolean; goBack: () => void}
  children: ReactElement
}

/** Of every navigator: a screen or tab that fails leaves the others as they are. */
export const screenLayout = ({navigation, children}: Given) => (
  <Boundary
    fallback={retry => (
      <ScreenFailure
        onRetry={retry}
        onLeave={navigation.canGoBack() ? navigation.goBack : undefined}
      />
    )}
  >
    {children}
  </Boundary>
)
