import type {LinkParameters} from '@platform/branch'

/** Anybody can send a link, so each value is looked at before it is used. */
const textOf = (record: unknown, name: string): string | undefined => {
  const value = (record as Record<string, unknown> | null | undefined)?.[name]
  return typeof value === 'string' && value ? value : undefined
}

/** Of the e-mail about a forgotten password. */
export function resetLink(params: LinkParameters | undefined) {
  const emailAddress = textOf(params, 'emailAddress')
  const code = textOf(params, 'code')
  return emailAddress && code ? {emailAddress, code} : undefined
}

/** Into a league. */
export function inviteLink(params: LinkParameters | undefined) {
  const inviteId = textOf(params?.data, 'inviteId')
  return inviteId
    ? {inviteId, groupName: textOf(params?.data, 'groupName')}
    : undefined
}

/** From a player who recommends the app. */
export function referralLink(params: LinkParameters | undefined) {
  const referredBy = textOf(params, 'referredBy')
  return referredBy
    ? {referredBy, campaign: textOf(params, '~campaign')}
    : undefined
}
