/*
 * Decides which invented ad fills which slot of the app, from the header and the card carousels to
 * the screen after a bet. A slot is a record built from an ad's name, which gives the picture's
 * file, the offer's path and the background colour. `adNamed` returns the ad itself for drawing,
 * while `adFor` finds a single slot by its placement id.
 */
import type {Poster} from './drawings'

/** Invented sponsors: what their picture says, and its colours and size. */
const ADS = {
  'fairway-coffee': {
    title: 'Fairway Coffee',
    text: 'A free cup for every birdie',
    ground: ['#5A3A22', '#A8743A'],
    size: [694, 416],
  },
  'tee-line': {
    title: 'Tee Line',
    text: 'Clubs that forgive',
    ground: ['#1B4966', '#07B092'],
    size: [694, 146],
  },
  'green-keeper': {
    title: 'Green Keeper',
    text: 'Your lawn, tour ready',
    ground: ['#2F6F4E', '#8FB339'],
    size: [694, 416],
  },
  'sunny-links': {
    title: 'Sunny Links',
    text: 'Golf holidays from $299',
    ground: ['#D9822B', '#C2413B'],
    size: [694, 416],
  },
  'night-golf': {
    title: 'Night Golf',
    text: 'Play under the lights',
    ground: ['#22304A', '#4B3F72'],
    size: [390, 780],
  },
} as const satisfies Record<string, Poster>
/**
 * Taken from the keys of the table, so a slot that names an ad missing there doesn't compile.
 */
export type AdName = keyof typeof ADS

export const adNamed = (name: string) =>
  name in ADS ? ADS[name as AdName] : undefined

/**
 * The given fields are spread last, so a `backgroundColor` among them would replace the first
 * colour of the ad's ground.
 */
const placement = (name: AdName, extendedFields: object = {}) => ({
  advertisementKind: 'image',
  data: {
    assets: [
      {
        path: `${name}.svg`,
        labels: ['main'],
        type: 'image',
        placeholderImage: null,
        repeat: false,
      },
    ],
    targetPath: `/offers/${name}`,
    extendedFields: {backgroundColor: ADS[name].ground[0], ...extendedFields},
  },
})

const inCarousel = (name: AdName, adPlacementArrayIndex: number) => ({
  ...placement(name),
  adPlacementArrayIndex,
})

/**
 * Each carousel has one ad to offer: a maximum of 0 empties it, and a maximum of 5 still gives
 * one. The header, profile and post-pick slots ignore the maximum.
 */
export const sponsorPlacements = (maximum: {
  ondrel: number
  royale: number
  leagues: number
}) => ({
  appHeader: placement('tee-line'),
  profile: placement('tee-line'),
  ondrelCards: [inCarousel('fairway-coffee', -1)].slice(0, maximum.ondrel),
  leaguesCards: [inCarousel('green-keeper', -1)].slice(0, maximum.leagues),
  royaleCards: [inCarousel('sunny-links', 1)].slice(0, maximum.royale),
  // How many bets come before it is left to the configuration.
  postPick: placement('night-golf', {
    wageringType: 'all',
    betType: 'all',
    closeButtonColor: '#FFFFFF',
  }),
})

export const rewards = () => ({
  header: [placement('sunny-links'), placement('fairway-coffee')],
  list: [placement('green-keeper'), placement('fairway-coffee')],
})

/** For who asks for one placement by its id. */
export function adFor(placementId: string) {
  // The maxima are only there because the parameter demands them; none of the three slots taken
  // here is a carousel.
  const {appHeader, profile, postPick} = sponsorPlacements({
    ondrel: 1,
    royale: 1,
    leagues: 1,
  })
  const placements: Record<string, ReturnType<typeof placement>> = {
    quorinTitleBar: appHeader,
    quorinProfile: profile,
    quorinPostPick: postPick,
  }
  // `impressionOwner` is added only to a placement fetched by its id; those in the home queries go
  // out without it.
  const found = placements[placementId]
  return found && {...found, impressionOwner: 'client'}
}
