const HOST = /^https?:\/\/(\[[^\]]+\]|[^:/]+)/

/** To an Android emulator "localhost" is itself, and this the computer that it runs on. */
const EMULATORS_COMPUTER = '10.0.2.2'

/** Of a bundle's address; a finished app has it from a file. */
export function hostOf(bundle: string | undefined, isAndroid: boolean): string {
  const host = (bundle && HOST.exec(bundle)?.[1]) || 'localhost'
  return isAndroid && host === 'localhost' ? EMULATORS_COMPUTER : host
}
