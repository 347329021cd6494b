import {getStringAsync, setStringAsync} from 'expo-clipboard'

const LONGEST_WAIT_MS = 3000

export const clipboard = {
  /**
   * Empty when it can't be read. A browser asks first, and a player who doesn't
   * answer keeps no screen waiting.
   */
  async getText(): Promise<string> {
    let timer: ReturnType<typeof setTimeout> | undefined
    const tooLate = new Promise<string>(resolve => {
      timer = setTimeout(resolve, LONGEST_WAIT_MS, '')
    })
    try {
      return await Promise.race([getStringAsync(), tooLate])
    } catch {
      return ''
    } finally {
      clearTimeout(timer)
    }
  },

  /** Rejects when a browser doesn't allow it. */
  async setText(text: string): Promise<void> {
    await setStringAsync(text)
  },
}
