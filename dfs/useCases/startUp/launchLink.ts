import type {ParsedURL} from '@dfs/services/LaunchService'
import {isSteerableBuild} from '@dfs/setup/links'

/** The link that opened the app, as far as it steers the start. */
export type LaunchLink = Pick<ParsedURL, 'protocol' | 'hostname' | 'query'>

type SteeredStart = {
  configId?: string
  credentials?: {email: string; password: string}
}

const textOf = (value: unknown): string | undefined =>
  value ? String(value) : undefined

/** What a link asks of an internal build. Any other link asks for nothing. */
export function steeredStart(
  link: LaunchLink | null | undefined,
  prefix: string,
): SteeredStart {
  if (!link || !isSteerableBuild(link, prefix)) return {}
  const {query} = link
  const email = textOf(query.email)
  const password = textOf(query.password)
  return {
    configId: textOf(query.configId),
    ...(email && password && {credentials: {email, password}}),
  }
}

let areCredentialsUsed = false

/** Once a launch: a later load of the configuration must not undo a sign-out. */
export function takeCredentials({credentials}: SteeredStart) {
  if (!credentials || areCredentialsUsed) return
  areCredentialsUsed = true
  return credentials
}

/**
 * What the run remembers of the link that opened the app: enough to ask
 * for the same configuration again, and no password.
 */
export function keptLink({protocol, hostname, query}: LaunchLink): string {
  const {configId, environment} = query
  return JSON.stringify({protocol, hostname, query: {configId, environment}})
}

export function readKeptLink(text: string | null | undefined) {
  return text ? (JSON.parse(text) as LaunchLink) : undefined
}
