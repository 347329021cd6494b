const SUBJECT = '?subject='

/** Makes a link of "mailto:address?subject=Any words", whatever the words hold. */
export function mailLink(text: string): string {
  const [address = '', ...subject] = text.split(SUBJECT)
  if (subject.length === 0) return address
  return address + SUBJECT + encodeURIComponent(subject.join(SUBJECT).trim())
}
