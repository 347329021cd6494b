/**
 * Replaces the named fields. One that the caller left out becomes absent
 * rather than undefined, so that the state equals its saved copy.
 */
export function replaceFields<State extends object>(
  state: State,
  fields: Partial<State>,
): void {
  for (const name of Object.keys(fields) as (keyof State)[]) {
    const value = fields[name]
    if (value === undefined) delete (state as Partial<State>)[name]
    else state[name] = value as State[keyof State]
  }
}
