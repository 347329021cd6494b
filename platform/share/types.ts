export type ShareContent = {
  message?: string
  /** A link, or a picture as a data address. */
  url?: string
  title?: string
  /** For an e-mail. */
  subject?: string
}
