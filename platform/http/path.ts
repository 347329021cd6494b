import {segment, segments} from './segment'

type Id = string | number

/**
 * A request's path: path`/api/v1/groups/${groupId}`. Each value becomes one encoded part, a list
 * its elements with commas between them; without a value there is no such path.
 */
export function path(
  pieces: TemplateStringsArray,
  ...values: (Id | readonly Id[] | null | undefined)[]
): string {
  return pieces.reduce((done, piece, index) => {
    const value = values[index - 1] ?? ''
    return (
      done +
      (typeof value === 'object' ? segments(value) : segment(value)) +
      piece
    )
  })
}
