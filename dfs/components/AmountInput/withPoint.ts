/**
 * Half the world's keyboards have a comma where others have the point. One that is typed
 * or pasted with cents behind it is a point; those that the field shows group thousands.
 */
export function withPoint(typed: string, shown = ''): string {
  let same = 0
  while (same < typed.length && typed[same] === shown[same]) same += 1
  return typed.slice(0, same) + typed.slice(same).replace(/,(?=\d{0,2}$)/, '.')
}
