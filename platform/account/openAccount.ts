import {session} from '@platform/session'
import isEqual from 'fast-deep-equal'

/** What the form says of the player. */
export type AccountDetails = {username: string; emailAddress?: string}

/** The account that a sign-up has opened, or may have: its answer can be lost. */
export type OpenedAccount = {
  /** Tells it from any other that the form could open. */
  owner: unknown
  details: AccountDetails
  isCertain: boolean
}

/** The details of the account that an earlier attempt may have opened, if it was this very one. */
export const openedDetails = (
  opened: OpenedAccount | undefined,
  owner: unknown,
): AccountDetails | undefined =>
  isEqual(opened?.owner, owner) ? opened?.details : undefined

const NAME_TAKEN = 'usr.64'
const ACCOUNT_EXISTS = 'usr.49'

/**
 * Opens an account and signs in to it. An attempt after one that failed half-way goes on
 * with the account that is there, and corrects what the form says otherwise now.
 *
 * What asks the server resolves to its refusal, or to nothing when all went well, and
 * rejects when no answer came.
 */
export async function openAccount<
  Refusal extends {errorCode?: string | number},
>({
  owner,
  details,
  opened,
  keepOpened,
  signUp,
  signIn,
  correct,
  signal,
}: {
  owner: unknown
  details: AccountDetails
  /** By an earlier attempt with this form. */
  opened: OpenedAccount | undefined
  keepOpened: (opened: OpenedAccount | undefined) => void
  signUp: () => Promise<Refusal | undefined>
  signIn: () => Promise<Refusal | undefined>
  /** For the player who is signed in by then. */
  correct: (earlier: AccountDetails) => unknown
  /** Whoever has gone back to the form isn't signed in any more. */
  signal?: AbortSignal
}): Promise<{refusal?: Refusal; hasAccount: boolean}> {
  const earlier = openedDetails(opened, owner)
  const goOn = async () => {
    const refusal = await signIn()
    const isIn = !refusal && !!session.now()
    if (isIn && earlier && !isEqual(earlier, details)) await correct(earlier)
    return refusal
  }

  if (earlier) {
    const refusal = await goOn()
    if (!refusal || opened?.isCertain) return {refusal, hasAccount: true}
  }
  // From here on there may be one, whether an answer comes or not.
  keepOpened({owner, details, isCertain: false})
  const refusal = await signUp()
  // Taken by this very player: an earlier attempt came through late, or the system has sent
  // the request twice, as browsers do when its connection breaks.
  const {errorCode} = refusal ?? {}
  const mayBeOwn =
    errorCode === NAME_TAKEN || (earlier && errorCode === ACCOUNT_EXISTS)
  if (mayBeOwn && !(await goOn())) return {hasAccount: true}

  keepOpened(refusal ? opened : {owner, details, isCertain: true})
  if (refusal) return {refusal, hasAccount: false}
  if (signal?.aborted) return {hasAccount: true}
  return {refusal: await signIn(), hasAccount: true}
}
