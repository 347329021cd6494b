/*
 * Works out which text keys explain an error or a server message. An alert takes an explicit key
 * first, then keys built from the error's code, then a default. The same keys, stripped of prefix
 * and ending, become the code that names a pop-up or alert.
 */
import type {NagAlertTypes} from '@dfs/enums/interface'
import type {I18NType} from '@dfs/setup/hostTypes'
import type {TextOptions} from '@platform/texts'
import {isDefined} from '@platform/values/isDefined'

type Keys = string | readonly string[]

const DEFAULT_KEY = 'errorMessaging.default.content'

type NagAlertMessage = {
  i18nKey: Keys
  type: NagAlertTypes
  additionalOptions?: TextOptions
  errorCode?: string | number
}

/**
 * Reads the code off any thrown value, even null or a plain object; a code that is neither string
 * nor number counts as none.
 */
function codeOf(error: unknown): string | number | undefined {
  const code = (error as {errorCode?: unknown} | null | undefined)?.errorCode
  return typeof code === 'string' || typeof code === 'number' ? code : undefined
}

/** The alert shows the first key for which there is a text. */
export function getNagAlertMessage({
  i18nKey,
  error,
  type = 'error',
  defaultKey = DEFAULT_KEY,
  additionalOptions,
}: {
  i18nKey?: Keys | null
  error?: unknown
  type?: NagAlertTypes
  defaultKey?: string
  additionalOptions?: TextOptions
}): NagAlertMessage {
  const errorCode = codeOf(error)
  // An explicit key replaces the error's own texts, but the error's code is still passed along.
  if (isDefined(i18nKey)) return {i18nKey, type, additionalOptions, errorCode}
  if (!error) return {i18nKey: DEFAULT_KEY, type, additionalOptions}
  return {
    i18nKey: [
      `errorMessaging.${errorCode}.title`,
      `errorMessaging.${errorCode}.content`,
      defaultKey,
    ],
    type,
    additionalOptions,
    errorCode,
  }
}

/**
 * The order matters, as each ending is tried once on what the former ones left.
 */
const ENDINGS = ['.content', '.message', '.description', '.body', '.title']

/** The code under which the screen views of pop-ups and alerts are told apart. */
export function getI18nKeyIdentifier(key: Keys | null | undefined): {
  messageCode: string
} {
  const first = (typeof key === 'string' ? key : key?.[0]) ?? ''
  if (!/^\w*\./.test(first)) return {messageCode: ''}
  const code = first.replace(/^errorMessaging\./, '')
  const messageCode = ENDINGS.reduce(
    (rest, ending) =>
      rest.endsWith(ending) ? rest.slice(0, -ending.length) : rest,
    code,
  )
  return {messageCode}
}

/** The short form in which the server sends many texts. */
type MinimalText = {k: Keys; o?: TextOptions}

export function convertMinimalToI18NType<T>(
  text: T | MinimalText,
): T | I18NType {
  // Anything without a `k` passes through as the same value, including null and the long form.
  if (typeof text !== 'object' || text === null || !('k' in text)) {
    return text as T
  }
  return {i18nKey: text.k, additionalOptions: text.o}
}
