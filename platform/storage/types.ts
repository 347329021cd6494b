/** Texts kept on the device between runs, in the clear. Each call may fail. */
export type TextStore = {
  getItem(key: string): Promise<string | null>
  setItem(key: string, text: string): Promise<void>
  removeItem(key: string): Promise<void>
}
