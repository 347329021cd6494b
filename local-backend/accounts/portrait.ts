/*
 * Builds a small SVG from nothing but the name, so the same name gives the same initials and
 * colour.
 */
import {escaped} from '../http/escaped'

const GROUNDS = [
  '#1B4966',
  '#2F6F4E',
  '#7A3E48',
  '#4B3F72',
  '#8A5A2B',
  '#245B7A',
]

/** A round of colour with the initials: the picture of who has uploaded none. */
export function portrait(name: string): string {
  // "BirdieHunter" gives "BH"; "birdie" has no capitals, so its first letter becomes "B".
  const capitals = name.match(/[A-Z]/g)
  const initials = (capitals ?? [name.slice(0, 1)]).slice(0, 2).join('')
  // "Al" sums to 65 + 108 = 173, and 173 % 6 = 5 picks the last ground.
  const sum = [...name].reduce(
    (total, letter) => total + letter.charCodeAt(0),
    0,
  )
  const ground = GROUNDS[sum % GROUNDS.length]
  return `<svg xmlns="http://www.w3.org/2000/svg" width="160" height="160" viewBox="0 0 160 160"><rect width="160" height="160" fill="${ground}"/><text x="80" y="102" font-family="Arial, sans-serif" font-size="62" font-weight="700" fill="#fff" text-anchor="middle">${escaped(initials.toUpperCase())}</text></svg>`
}
