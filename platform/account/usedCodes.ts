/** Of these an attempt was accepted, or may have been: its answer can be lost. */
const used = new Set<string>()

/**
 * Sends a code that is good for one use. With a refusal comes whether an earlier attempt
 * may have used the code up, so that what it was sent for is done.
 *
 * `send` resolves to the server's refusal, or to nothing when all went well, and rejects
 * when no answer came.
 */
export async function sendCode<Refusal>(
  code: string,
  send: () => Promise<Refusal | undefined>,
): Promise<{refusal?: Refusal; mayBeDone: boolean}> {
  const mayBeDone = used.has(code)
  used.add(code)
  const refusal = await send()
  if (refusal && !mayBeDone) used.delete(code)
  return {refusal, mayBeDone}
}
