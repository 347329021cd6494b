import {Refusal} from '../http/Refusal'

/**
 * Sets one value deep in the world: "accounts.accounts.player-1.username".
 * Maps are entered by key, and a date stays a date.
 */
export function change(world: object, path: string, value: unknown): void {
  const keys = path.split('.')
  const last = keys.pop()
  let place: unknown = world
  for (const key of keys) place = memberOf(place, key)
  if (!last || typeof place !== 'object' || place === null) {
    throw new Refusal(404, 'core.7', `The world has no ${path}`)
  }
  const isDate = memberOf(place, last) instanceof Date
  const next = isDate && typeof value === 'string' ? new Date(value) : value
  if (place instanceof Map) place.set(last, next)
  else (place as Record<string, unknown>)[last] = next
}

function memberOf(place: unknown, key: string): unknown {
  if (place instanceof Map) return place.get(key)
  if (typeof place !== 'object' || place === null) return undefined
  return Object.hasOwn(place, key)
    ? (place as Record<string, unknown>)[key]
    : undefined
}
