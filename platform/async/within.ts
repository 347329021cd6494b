import {inTime} from './inTime'

const TOO_LATE = Symbol('too late')

/** Rejects when the answer takes longer than that many milliseconds. */
export async function within<Answer>(
  milliseconds: number,
  answer: Promise<Answer>,
): Promise<Answer> {
  const ended = await inTime(answer, milliseconds, TOO_LATE)
  if (ended === TOO_LATE) throw new Error(`No answer within ${milliseconds} ms`)
  return ended as Answer
}
