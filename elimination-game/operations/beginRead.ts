import {makeReadOrder} from '@platform/async/readOrder'

const begin = makeReadOrder()
const statusOf = (questionId: string) => `${questionId} status`

type Known = {_id: string}

/** Begin it before the request leaves: what is newer than the question stands. */
export function beginRead() {
  const read = begin()
  return {
    /** A record without an id costs only itself. */
    newest: <Item extends Known>(
      records: readonly (Item | undefined)[] = [],
    ): Item[] =>
      records.filter(
        (record): record is Item => !!record?._id && read.land(record._id),
      ),

    hasNewerStatus: (questionId: string) =>
      read.isOvertaken(statusOf(questionId)),
  }
}

/** A live event has told how a round stands. */
export const noteStatus = (questionId: string) =>
  begin().land(statusOf(questionId))
