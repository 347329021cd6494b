import {start} from '@platform/async/start'
import {createAudioPlayer, setAudioModeAsync} from 'expo-audio'

export type Sound = {
  /** From the beginning, also while it still plays. */
  play(): void
  release(): void
}

type SoundMode = {
  /** Beside the music of other apps, instead of silencing it. */
  mixes: boolean
  /** Also when the phone is switched to silent. */
  playsWhenSilent: boolean
}

/** Holds for every sound of the app. */
export function setSoundMode({mixes, playsWhenSilent}: SoundMode): void {
  start(
    setAudioModeAsync({
      interruptionMode: mixes ? 'mixWithOthers' : 'doNotMix',
      playsInSilentMode: playsWhenSilent,
    }),
  )
}

/** `asset` is what `require('….mp3')` gives. */
export function loadSound(asset: number): Sound {
  const player = createAudioPlayer(asset)
  return {
    play: () =>
      start(async () => {
        await player.seekTo(0)
        player.play()
      }),
    release: () => player.remove(),
  }
}
