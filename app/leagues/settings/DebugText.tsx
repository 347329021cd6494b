import {PeltoText} from '@app/ui/PeltoText'
import {Text} from '@platform/primitives'
import {usePopupToggle} from '@services/popup/PopupProvider'
import type {ServiceError} from '@services/shared/results'
import type {ReactNode} from 'react'

/** A text that tells the support more when it is pressed for long. */
export function DebugText({
  error,
  children,
}: {
  error: ServiceError
  children: ReactNode
}) {
  const {togglePopup} = usePopupToggle()
  const {errorCode = '', errorMessage = ''} = error
  const explain = () =>
    togglePopup(true, {
      // It has no button, so a tap on it closes it.
      body: (
        <Text onPress={() => togglePopup(false)}>
          <PeltoText>{`**Error Code:** ${errorCode}\n**Message: **\n${errorMessage}`}</PeltoText>
        </Text>
      ),
    })
  return <Text onLongPress={explain}>{children}</Text>
}
