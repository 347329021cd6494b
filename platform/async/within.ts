import {inTime} from './inTime'

/** Rejects when the answer takes longer than that many milliseconds. */
export async function within<Answer>(
  milliseconds: number,
  answer: Promise<Answer>,
): Promise<Answer> {
  // Made beforehand, so that a report tells who has waited.
  const tooLate = new Error(`No answer within ${milliseconds} ms`)
  const ended = await inTime(answer, milliseconds, tooLate)
  if (ended === tooLate) throw tooLate
  return ended as Answer
}
