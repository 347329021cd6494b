/** The answer, or the other value when none comes within so many milliseconds. */
export async function inTime<Answer, Otherwise>(
  answer: Promise<Answer>,
  milliseconds: number,
  otherwise: Otherwise,
): Promise<Answer | Otherwise> {
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLate = new Promise<Otherwise>(resolve => {
    timer = setTimeout(resolve, milliseconds, otherwise)
  })
  try {
    return await Promise.race([answer, tooLate])
  } finally {
    clearTimeout(timer)
  }
}
