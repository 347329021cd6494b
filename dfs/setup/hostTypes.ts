import type {
  ButtonAlignments,
  ButtonTypes,
  NagAlertTypes,
} from '@dfs/enums/interface'
import type {Amount} from '@dfs/formats/decimals'
import type {Given, Options, ScreenName, Screens} from '@platform/navigation'
import type {TextOptions, TextTree} from '@platform/texts'
import type {ReactNode} from 'react'

/** What the host app hands to the library, and the records that pass between them. */

/** The built-in texts by language code. They load when somebody needs them. */
export type LocalLanguages = {en: () => Promise<TextTree>}

/** A text as the server names it; of several key paths the first found holds. */
export type I18NType = {
  i18nKey?: string | readonly string[]
  additionalOptions?: TextOptions
}

export type PopupButton = {
  type?: ButtonTypes
  text: string | I18NType
  onPress?: () => unknown
}

export type PopupOptions = {
  title?: string | I18NType
  content?: string | I18NType
  /** Rows by lines, with a tab between the two cells of each. */
  table?: string | I18NType
  body?: string | I18NType
  buttons?: readonly PopupButton[]
  buttonAlignment?: ButtonAlignments
  children?: ReactNode
}

export type NagAlertOptions = {
  type?: NagAlertTypes
  i18nKey?: string | readonly string[]
  additionalOptions?: TextOptions
  autoDismiss?: boolean
  overrideTitleBarOffset?: boolean
  errorCode?: string | number
  disableDismiss?: boolean
  disableModalDismiss?: boolean
  /** Neither other news nor the next screen closes it, and its time waits while it is covered. */
  isLasting?: boolean
  /** Lets the caller dismiss this alert later. */
  nagAlertId?: string
  options?: Options
}

/** A screen by its id, with the values that it asks for. */
export type ModalOptions = {
  [Id in ScreenName]: {screen: Id; options?: Options} & Given<
    'props',
    Screens[Id]
  >
}[ScreenName]

export type DepositOptions = {
  componentId?: string
  /** In cents. */
  customAmountOverride?: Amount
  onSuccess?: (result: {
    amount: unknown
    balanceUpdateFailure?: boolean
  }) => unknown
  onError?: (error: unknown) => unknown
  resetRootToLobby?: boolean
}

type SquadContestOptions = {
  contestId?: string
  resetRootToLobby?: boolean
  league?: string
  statistic?: string
}

export type HostNavigation = {
  setOnboardingRoot: () => unknown
  goToConfigFailure: () => unknown
  goToForceAppUpdate: () => unknown
  goToOnboarding: () => unknown
  goToResetPassword: (options: {
    emailAddress?: string
    code?: string
  }) => unknown
  goToDeposits: (options?: DepositOptions) => unknown
  goToEvergreenContest: (options?: object) => unknown
  goToSquadContest: (options: SquadContestOptions) => unknown
  goToLobby: () => unknown
  goToMultiLineWheelsContest: (options: {contestId?: string}) => unknown
}

export type PushRouter = {
  handleDeepLink: (path: string, params: Record<string, unknown>) => unknown
}

/** A paid entry that the server accepted; the amounts are cents. */
export type EntrySuccess = {
  profile?: {
    username?: string | null
    email?: {address?: string | null} | null
    consent?: {marketingEmail?: boolean | null} | null
  } | null
  currentBalance: unknown
  entryFee: unknown
}
