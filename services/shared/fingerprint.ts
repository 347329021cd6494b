/** Tells texts apart that shouldn't be readable where they are kept; 53 bits long. */
export function fingerprint(text: string): string {
  let [one, other] = [0xdeadbeef, 0x41c6ce57]
  for (let index = 0; index < text.length; index++) {
    const code = text.charCodeAt(index)
    one = Math.imul(one ^ code, 2654435761)
    other = Math.imul(other ^ code, 1597334677)
  }
  one = Math.imul(one ^ (one >>> 16), 2246822507)
  one ^= Math.imul(other ^ (other >>> 13), 3266489909)
  other = Math.imul(other ^ (other >>> 16), 2246822507)
  other ^= Math.imul(one ^ (one >>> 13), 3266489909)
  return ((other & 0x1fffff) * 2 ** 32 + (one >>> 0)).toString(36)
}
