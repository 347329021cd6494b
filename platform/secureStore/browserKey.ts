/** Where a browser's storage holds an encrypted text. */
export const browserKey = (name: string) => `encrypted:${name}`
