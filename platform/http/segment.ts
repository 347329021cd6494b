/**
 * One value as one part of a request's path. Ids come from links, pushes and
 * typed text, and none of them may lead to another address.
 */
export function segment(value: string | number): string {
  const text = String(value)
  // Encoding leaves these two alone, and addresses resolve them.
  if (text === '.' || text === '..' || text === '') {
    throw new Error('A part of the address is missing or not allowed')
  }
  return encodeURIComponent(text)
}

/** Several ids in one part of the path, with plain commas between them. */
export function segments(values: readonly (string | number)[]): string {
  return values.map(segment).join(',')
}
