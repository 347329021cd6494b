/** The golf texts, as the translation manager gives them. */
export type Translator = {
  t(key: string, options?: Readonly<Record<string, unknown>>): string
}
