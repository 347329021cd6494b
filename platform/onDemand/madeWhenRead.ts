/** A record whose members are each made once, when they are first read. */
export function madeWhenRead<Made extends object>(
  makers: {
    readonly [Name in keyof Made]: () => Made[Name]
  },
): Made {
  const record = {} as Made
  for (const name of Object.keys(makers) as (keyof Made)[]) {
    const keep = (value: Made[keyof Made]) =>
      Object.defineProperty(record, name, {value, enumerable: true})
    Object.defineProperty(record, name, {
      configurable: true,
      enumerable: true,
      get: () => keep(makers[name]())[name],
    })
  }
  return record
}
