import {isBrowser} from '@platform/device/os'
import {getStringAsync, hasStringAsync, setStringAsync} from 'expo-clipboard'

export const clipboard = {
  /** Without asking the player, as reading does. Only a try tells a browser. */
  mayHaveText: async (): Promise<boolean> => isBrowser || hasStringAsync(),

  /** Only on a press: iPhones and browsers ask first. Empty when it can't be read. */
  getText: (): Promise<string> => getStringAsync().catch(() => ''),

  /** Rejects when a browser doesn't allow it. */
  async setText(text: string): Promise<void> {
    await setStringAsync(text)
  },
}
