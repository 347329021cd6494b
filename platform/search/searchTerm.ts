/** What a player looks for, ready to be compared: capitals and stray blanks don't count. */
export const searchTerm = (typed: string): string =>
  typed.trim().replace(/\s+/g, ' ').toLowerCase()
