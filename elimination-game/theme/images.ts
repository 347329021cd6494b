/*
 * Gathers the game's bundled pictures under fixed names and finds a coin's picture by the title of
 * its side. The lookup lowers the title, so "Heads" and "HEADS" both give `heads`.
 */
import type {BundledPicture} from '@platform/picture'
import defaultProfile from '../images/defaultProfile.png'
import glare from '../images/glare.png'
import heads from '../images/heads.png'
import headsSmall from '../images/headsSmall.png'
import mirellLogo from '../images/mirellLogo.png'
import splash from '../images/splash.png'
import tails from '../images/tails.png'
import tailsSmall from '../images/tailsSmall.png'
import timerLines from '../images/timerLines.png'

export const Images = {
  glare,
  heads,
  tails,
  headsSmall,
  tailsSmall,
  timerLines,
  splash,
  defaultProfile,
  mirellLogo,
} satisfies Record<string, BundledPicture>

/** A side's coin, by the side's title in any letter case. */
export function coinOf(title: string): BundledPicture | undefined {
  const key = title.toLowerCase()
  // Own keys only: a title such as "constructor" gives undefined, not something inherited from
  // Object.
  return Object.hasOwn(Images, key)
    ? Images[key as keyof typeof Images]
    : undefined
}
