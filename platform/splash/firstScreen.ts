let tell = () => {}

/** Settles once the splash screen has made room for the app's first screen. */
export const firstScreen = new Promise<void>(resolve => {
  tell = resolve
})

export const firstScreenIsThere = (): void => tell()
