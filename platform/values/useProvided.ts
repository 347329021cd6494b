import {type Context, useContext} from 'react'

/** What a provider gives, for those who can do nothing without it. */
export function useProvided<Value>(
  context: Context<Value>,
  problem: string,
): NonNullable<Value> {
  const value = useContext(context)
  if (!value) throw new Error(problem)
  return value
}
