/** In milliseconds: no server is so slow that it books an entry or a payment later than that. */
export const LONGEST_BOOKING = 150_000
