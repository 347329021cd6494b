import {getModalId} from '@dfs/navigation/modalId'
import {Navigation} from '@platform/navigation'
import {useEffect, useState} from 'react'

/** Tells when the modal of a screen is gone, however it was closed. */
export function useOnDismissed(componentId: string, onDismiss?: () => void) {
  // Whoever opened the modal is told, whatever it has been drawn with since.
  const [first] = useState(() => ({id: getModalId(componentId), onDismiss}))
  useEffect(
    () =>
      Navigation.events().onModalDismissed(dismissal => {
        if (dismissal.componentId === first.id) first.onDismiss?.()
      }),
    [first],
  )
}
