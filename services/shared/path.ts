import {segment, segments} from '@platform/http/segment'
import type {Id} from './ParamUtils'

/**
 * A request's path: path`/api/v1/groups/${groupId}`. Each value becomes one
 * encoded part, a list its elements with commas between them.
 */
export function path(
  pieces: TemplateStringsArray,
  ...values: (Id | readonly Id[])[]
): string {
  return pieces.reduce((done, piece, index) => {
    const value = values[index - 1] as Id | readonly Id[]
    return (
      done +
      (typeof value === 'object' ? segments(value) : segment(value)) +
      piece
    )
  })
}
