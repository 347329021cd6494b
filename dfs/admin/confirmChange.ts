import {showPopup} from '@dfs/navigation/messages'
import type {I18NType} from '@dfs/setup/hostTypes'
import once from 'lodash/once'

const BUTTONS = 'pickSelection.adminButton'

/** Asks an administrator before what can't be taken back. */
export function confirmChange({
  title,
  content,
  confirm = {i18nKey: `${BUTTONS}.confirm`},
  skip = {i18nKey: `${BUTTONS}.skip`},
  onConfirm,
  onSkip,
}: {
  title?: string | I18NType
  content: string | I18NType
  confirm?: string | I18NType
  skip?: I18NType
  onConfirm: () => unknown
  onSkip?: () => unknown
}): void {
  showPopup({
    title,
    content,
    buttons: [
      // A second press may come before the popup has gone.
      {type: 'primary', text: confirm, onPress: once(onConfirm)},
      {type: 'secondary', text: skip, onPress: onSkip},
    ],
  })
}
