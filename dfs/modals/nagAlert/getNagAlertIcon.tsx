/*
 * Chooses the icon for a banner's type and draws it in the same ink as the text. A missing type or
 * `system` gives null, and the banner then drops the icon's place and indents the text instead.
 */
import type {NagAlertTypes} from '@dfs/enums/interface'
import {
  FatalErrorIcon,
  InfoIcon,
  SuccessIcon,
  WarningIcon,
} from '@dfs/icons/messages'
import {scaledWidth} from '@dfs/styles/size'
import type {ReactElement} from 'react'
import {inkOn} from './banner'

/**
 * `satisfies` demands an entry for each type, so a type without an icon has to say so with
 * `undefined`, while the entries keep their exact component types.
 */
const ICONS = {
  system: undefined,
  info: InfoIcon,
  success: SuccessIcon,
  warning: WarningIcon,
  error: FatalErrorIcon,
} satisfies Record<NagAlertTypes, unknown>

export function getNagAlertIcon(
  type: NagAlertTypes | undefined,
): ReactElement | null {
  const Icon = type && ICONS[type]
  return Icon ? <Icon width={scaledWidth(24)} color={inkOn(type)} /> : null
}
