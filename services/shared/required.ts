/** For what an answer is about: without it, as from a server in trouble, it is asked for again. */
export function required<Value>(value: Value | undefined): Value {
  if (value === undefined) throw new Error('The answer lacks what it is about')
  return value
}
