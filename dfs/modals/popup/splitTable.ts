/** Rows by lines, and in each the two cells that a tab parts. */
export function splitTable(text: string): [left: string, right: string][] {
  return text.split('\n').map(row => {
    const [left = '', right = ''] = row.split('\t')
    return [left, right]
  })
}
