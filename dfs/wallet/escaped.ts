const MARKS: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
}

/** A text inside a page's markup. */
export const escaped = (text: unknown): string =>
  String(text).replace(/[&<>"']/g, mark => MARKS[mark] ?? '')

/** A value inside a page's script; it can't end the script. */
export const literal = (value: unknown): string =>
  JSON.stringify(value).replace(/</g, '\\u003c')
