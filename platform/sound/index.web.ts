import {record} from '@platform/recorder'
import {Asset} from 'expo-asset'

export type Sound = {play(): void; release(): void}

/** A browser mixes by itself. */
export function setSoundMode(): void {}

export function loadSound(asset: number): Sound {
  const {uri, name} = Asset.fromModule(asset)
  const player = new Audio(uri)
  return {
    play() {
      record('sound', 'play', {name})
      player.currentTime = 0
      // Browsers stay silent until the first tap.
      player.play().catch(() => {})
    },
    release() {
      player.pause()
      player.removeAttribute('src')
    },
  }
}
