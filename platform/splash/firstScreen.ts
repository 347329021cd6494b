/** How long the first screen has the device for itself. */
const HEAD_START = 300

let tell = () => {}

/** Settles once the player sees the app's first screen. */
export const firstScreen = new Promise<void>(resolve => {
  tell = resolve
})

/** The splash screen has made room for it. */
export function firstScreenIsThere(): void {
  setTimeout(tell, HEAD_START)
}
