import {loadSound, type Sound, setSoundMode} from '@platform/sound'

let sound: Sound | undefined

/** Once and early, so that a new question is heard at once. */
export function loadAlertSound(): void {
  if (sound) return
  setSoundMode({mixes: true, playsWhenSilent: true})
  sound = loadSound(require('@assets/sounds/bird_3.mp3'))
}

export function playAlertSound(): void {
  // A question may be there before anything else.
  loadAlertSound()
  sound?.play()
}
