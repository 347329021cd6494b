import isEqual from 'fast-deep-equal'

/** The account that a sign-up has opened, or may have: its answer can be lost. */
export type OpenedAccount = {
  /** What signs in to it. */
  credentials: unknown
  username: string
  isCertain: boolean
}

const NAME_TAKEN = 'usr.64'
const ACCOUNT_EXISTS = 'usr.49'

/**
 * Opens an account and signs in to it. An attempt after one that failed half-way goes on
 * with the account that is there, under the name that the form shows now.
 *
 * What asks the server resolves to its refusal, or to nothing when all went well, and
 * rejects when no answer came.
 */
export async function openAccount<
  Refusal extends {errorCode?: string | number},
>({
  credentials,
  username,
  opened,
  keepOpened,
  signUp,
  signIn,
  rename,
  signal,
}: {
  credentials: unknown
  username: string
  /** By an earlier attempt with this form. */
  opened: OpenedAccount | undefined
  keepOpened: (opened: OpenedAccount | undefined) => void
  signUp: () => Promise<Refusal | undefined>
  signIn: () => Promise<Refusal | undefined>
  /** For the player who is signed in by then. */
  rename: () => unknown
  /** Whoever has gone back to the form isn't signed in any more. */
  signal?: AbortSignal
}): Promise<{refusal?: Refusal; hasAccount: boolean}> {
  const isOpened = !!opened && isEqual(opened.credentials, credentials)
  const goOn = async () => {
    const refusal = await signIn()
    if (!refusal && isOpened && opened.username !== username) await rename()
    return refusal
  }

  if (isOpened) {
    const refusal = await goOn()
    if (!refusal || opened.isCertain) return {refusal, hasAccount: true}
  }
  // From here on there may be one, whether an answer comes or not.
  keepOpened({credentials, username, isCertain: false})
  const refusal = await signUp()
  // Taken by this very player: an earlier attempt came through late, or the system has sent
  // the request twice, as browsers do when its connection breaks.
  const {errorCode} = refusal ?? {}
  const mayBeOwn =
    errorCode === NAME_TAKEN || (isOpened && errorCode === ACCOUNT_EXISTS)
  if (mayBeOwn && !(await goOn())) return {hasAccount: true}

  keepOpened(refusal ? undefined : {credentials, username, isCertain: true})
  if (refusal) return {refusal, hasAccount: false}
  if (signal?.aborted) return {hasAccount: true}
  return {refusal: await signIn(), hasAccount: true}
}
