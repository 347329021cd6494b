/*
 * Answers picture requests with SVG drawn on the spot from the folder and name in the address. The
 * route strips the extension, drawingFor chooses a shape by folder and then by name, and
 * sendDrawing puts the result on the reply. Words come from the contests of the fantasy world
 * first and from the tables here second. Choices made by name involve nothing random, so a name
 * gets the same pick at each request.
 */
import {setTimeout as sleep} from 'node:timers/promises'
import type {Area, Backend} from '../Backend'
import {wordmark} from '../golf/home/drawings'
import {
  athlete,
  background,
  badge,
  type Ground,
  icon,
  jersey,
  tile,
} from './drawings'
import {prompts} from './prompts'
import {sendDrawing} from './sendDrawing'

const GROUNDS: Ground[] = [
  ['#1B4966', '#018396'],
  ['#4B3F72', '#C2413B'],
  ['#2F6F4E', '#07B092'],
  ['#22304A', '#7A3E48'],
]
const HAIR = ['#2b1d14', '#5a3a22', '#1c1c1f', '#a8743a']

const PROVIDERS: Record<string, [string, string]> = {
  email: ['@', '#018396'],
  google: ['G', '#4285F4'],
  facebook: ['f', '#1877F2'],
  apple: ['A', '#111111'],
}

const WORDS: Record<string, [string, string]> = {
  'first-deposit': ['Deposit now', 'and get into the action'],
  'deposit-invitation': ['Deposit now', ''],
  'extra-deposit': ['More to play', 'A bonus on your next deposit'],
  deposit: ['Deposit now', 'and make your first entry'],
  riskFreeHero: ['Risk free', 'Up to $100'],
  referAFriend: ['Play together', 'Invite a friend'],
  rondel: ['Rondel', 'Two picks and a spin'],
}

/** As the app frames them. */
const PROMOTION_SIZES: Record<string, [number, number]> = {
  'deposit-invitation': [626, 770],
  'extra-deposit': [694, 376],
}

const WORDMARKS: Record<string, [string, string]> = {
  'trifecta-title': ['TRIFECTA', '#FF5BED'],
  'royale-title': ['PELTO ROYALE!', '#07B092'],
}

const SLOW_MS = 3000

/**
 * Adds up the character codes: 'ab' gives 97 + 98 = 195, an empty name 0.
 */
const numberOf = (name: string) =>
  [...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0)

/**
 * Picks by remainder: 195 % 4 = 3 takes the fourth ground for 'ab'. A list that grows or changes
 * order gives existing names other colours, and the list must not be empty.
 */
const oneOf = <Item>(items: readonly Item[], name: string): Item =>
  items[numberOf(name) % items.length] as Item

function wordsFor({world}: Backend, name: string): [string, string] {
  // Without the ending, 'abc-logo' and 'abc-example' both find the contest 'abc'.
  const id = name.replace(/-(logo|example)$/, '')
  const contest = world.fantasy.contests.get(id)
  if (contest) return [contest.title, contest.subtitle ?? 'Make your picks']
  // WORDS is asked with the full name; an unknown 'golf_night' becomes 'golf night' without a
  // subtitle.
  return WORDS[name] ?? [name.replace(/[-_]/g, ' '), '']
}

function drawingFor(backend: Backend, folder: string, name: string): string {
  const {season} = backend.world.fantasy
  if (folder === 'providers') {
    const [letter, color] = PROVIDERS[name] ?? ['?', '#1B4966']
    return badge(letter, color)
  }
  if (folder === 'prompts') return prompts[name] ?? icon('?')
  if (folder === 'leagues') return icon(name.slice(0, 1).toUpperCase())
  if (folder === 'athletes' || folder === 'golfers') {
    // A known athlete wears the team's colours; otherwise the name picks the first and white is
    // the second. Hair goes by name in both cases.
    const team = season.athletes.get(name)?.team
    const [color] = oneOf(GROUNDS, name)
    return athlete(
      team?.color ?? color,
      team?.secondaryColor ?? '#ffffff',
      oneOf(HAIR, name),
    )
  }
  if (folder === 'kits') {
    const team = season.teams.get(name)
    return jersey(team?.color ?? '#1B4966', team?.secondaryColor ?? '#fff')
  }
  const ground = oneOf(GROUNDS, name)
  if (folder === 'lobbyHeroes') {
    return tile(...wordsFor(backend, name), ground, 750, 406)
  }
  if (folder === 'contests') {
    // The app writes on its right half.
    const [title] = wordsFor(backend, name)
    return tile(title, '', ground, 608, 300, 0.45)
  }
  if (folder === 'advertisements') {
    return tile(...wordsFor(backend, name), ground, 686, 144)
  }
  // From here on the name decides whatever the folder, so folders with a shape of their own have
  // to return above.
  const size = PROMOTION_SIZES[name]
  if (size) return tile(...wordsFor(backend, name), ground, ...size)
  if (WORDMARKS[name]) return wordmark(...WORDMARKS[name])
  // A background with an entry in WORDS, such as 'rondel', falls through to the tile with its
  // text.
  if (folder === 'backgrounds' && !WORDS[name]) return background(ground)
  const [title, subtitle] = wordsFor(backend, name)
  return tile(title, subtitle, ground)
}

/** Every picture that a server address may name is drawn here. */
export const media: Area = (app, backend) => {
  // What a network makes of pictures on a bad day.
  app.get('/media/faults/missing.svg', async (_, reply) =>
    reply.code(404).type('text/plain').send('No such picture'),
  )
  app.get('/media/faults/page.svg', async (_, reply) =>
    reply.type('text/html').send('<html><body>Please log in</body></html>'),
  )
  app.get('/media/faults/slow.svg', async (_, reply) => {
    await sleep(SLOW_MS)
    return reply.type('image/svg+xml').send(icon('S'))
  })

  app.get<{Params: {folder: string; name: string}}>(
    '/media/:folder/:name',
    async (request, reply) => {
      const {folder, name} = request.params
      // 'royale-title.png' becomes 'royale-title', the form in which the tables have their keys.
      const drawing = drawingFor(backend, folder, name.replace(/\.\w+$/, ''))
      return sendDrawing(reply, drawing)
    },
  )
}
