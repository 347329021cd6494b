const SECRET_NAME = /^code$|password|token/i
const SECRET_IN_ADDRESS =
  /([?&](?:code|[^=&#]*(?:password|token)[^=&#]*)=)[^&#\s]*/gi

/**
 * For what others get to read. A link may carry what resets a password, by
 * itself or within an address.
 */
export function withoutSecrets<Value>(value: Value): Value {
  if (value === undefined) return value
  const text = JSON.stringify(value, (name, item) => {
    if (SECRET_NAME.test(name)) return undefined
    return typeof item === 'string'
      ? item.replace(SECRET_IN_ADDRESS, '$1')
      : item
  })
  return JSON.parse(text)
}
