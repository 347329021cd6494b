const LONGEST = 256
const ADDRESS = /^[\w.%+-]+@\[?[a-z\d.-]+\.([a-z]{2,}|\d{1,3})\]?$/i

/** One rule for golf and fantasy: what opens an account on one side signs in on the other. */
export const isEmailAddress = (text: string | null | undefined): boolean =>
  !!text && text.length <= LONGEST && ADDRESS.test(text)
