import {inTime} from '@platform/async/inTime'
import {getStringAsync, setStringAsync} from 'expo-clipboard'

const LONGEST_WAIT_MS = 3000

export const clipboard = {
  /**
   * Empty when it can't be read. A browser asks first, and a player who doesn't
   * answer keeps no screen waiting.
   */
  getText: (): Promise<string> =>
    inTime(getStringAsync(), LONGEST_WAIT_MS, '').catch(() => ''),

  /** Rejects when a browser doesn't allow it. */
  async setText(text: string): Promise<void> {
    await setStringAsync(text)
  },
}
