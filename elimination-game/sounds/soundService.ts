/*
 * Loads the game's sounds and plays them by name. initSounds has to run before playSound has
 * anything to play; useAppStartup calls it once the app is mounted.
 */
import {isIOS} from '@platform/device/os'
import {loadSound, type Sound, setSoundMode} from '@platform/sound'
import mapValues from 'lodash/mapValues'

export const Sounds = {
  choose: require('./files/player_choose.mp3'),
  countdownStart: require('./files/countdown_start.mp3'),
  countdownFull: require('./files/countdown_full.mp3'),
  win: require('./files/player_win.mp3'),
  lose: require('./files/player_lose.mp3'),
  winGame: require('./files/win_screen.mp3'),
} as const satisfies Record<string, number>

type SoundName = keyof typeof Sounds

export class SoundService {
  private players: Partial<Record<SoundName, Sound>> = {}

  initSounds(): void {
    // A repeated call would otherwise leave the earlier players loaded with nobody holding them.
    for (const player of Object.values(this.players)) player.release()
    this.players = mapValues(Sounds, loadSound)
  }

  /** Once, from its beginning. Without the sound the game goes on all the same. */
  playSound(name: SoundName): void {
    const player = this.players[name]
    if (!player) return
    // Set before each play, so a mode chosen elsewhere in the meantime doesn't apply to this
    // sound.
    if (isIOS) setSoundMode({mixes: false, playsWhenSilent: false})
    player.play()
  }
}

export const soundService = new SoundService()
