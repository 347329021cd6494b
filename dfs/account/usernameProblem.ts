type Verdict = {exists?: boolean; valid?: boolean}

/**
 * Why the server won't give a name, as the last part of a text's key. It calls a taken one
 * invalid too.
 */
export function usernameProblem({
  exists,
  valid,
}: Verdict): 'usernameExists' | 'invalidUsernameLong' | undefined {
  if (exists) return 'usernameExists'
  if (!valid) return 'invalidUsernameLong'
}
