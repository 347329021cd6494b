/**
 * Joins card codes into one readable text, looking up the name of each code in a table.
 */
const BRAND_NAMES: Record<string, string> = {
  AM: 'American Express',
  DI: 'Discover',
  JC: 'JCB',
  MC: 'Mastercard',
  MD: 'Maestro',
  SO: 'Solo',
  VD: 'Visa Debit',
  VE: 'Visa Electron',
  VI: 'Visa',
}

/** The brands as a list in a sentence. */
export function formatAvailableCards(codes: readonly string[]): string {
  return codes
    .map((code, index) => {
      // Object.hasOwn keeps a code such as constructor from finding what every object inherits.
      const name = Object.hasOwn(BRAND_NAMES, code) && BRAND_NAMES[code]
      if (!name) return `${code} `
      if (codes.length === 1) return name
      return index === codes.length - 1 ? `& ${name}` : `${name}, `
    })
    .join('')
}
