/*
 * Turns stored entries into the plain records that the routes send out. A contest of type 'pickEm'
 * takes its header and selections from freeRecord, while a paid one gets its header, picks, payout
 * ladder and prizes put together here. Squad contests add their progress bar on top, and
 * spinRecord wraps the finished record with a prize title and the entry's age. Entries are only
 * read here, so a record shows the entry as it stands at the call.
 */
import {publicProfile} from '../../accounts/userRecord'
import {GROUP_ID} from '../../configuration/document'
import type {World} from '../../World'
import type {PayoutRows} from '../contests/prizes'
import {MAXIMUM_MULTIPLIER} from '../contests/wheel'
import {text} from '../season/serverText'
import {
  type Entry,
  highestEntryMultiplier,
  highestPayout,
  payoutOf,
} from './entry'
import {freeHeader, freeSelections} from './freeRecord'
import {selectionRecord, squadProgress} from './selectionRecord'

function ownerOf(world: World, {userId}: Entry) {
  const account = world.accounts.accounts.get(userId)
  // An entry without a matching account still gets its record, with user left undefined.
  return account && publicProfile(account).profile
}

function paidHeader(entry: Entry) {
  const {contest, fee, result, winnings, prizeType} = entry
  const maxMultiplier = highestEntryMultiplier(entry)
  // A won entry shows the winnings stored on it, any other the most it could pay: a fee of 500 at
  // a multiplier of 3 reads 1500. A lost one works this out too, but the text for a loss takes its
  // place below.
  const payout = result === 'win' ? winnings : highestPayout(entry)
  const isOpen = result === 'none' || result === 'live'
  const isWheel = prizeType === 'wheels'
  return {
    title: isWheel
      ? text('entries.header.wheelsTitle', {
          title: contest.title,
          multiplier: maxMultiplier,
        })
      : text('entries.header.multiLineTitle', {
          title: `${entry.picks.length} Picks`,
          maxMultiplier,
        }),
    subtitle: text('entries.header.namesSubtitle', {
      // A list brings its separator along.
      names: [
        ', ',
        ...entry.picks.flatMap(({question}) =>
          'athlete' in question ? [question.athlete.lastName] : [],
        ),
      ],
    }),
    entry: text('entries.header.entry', {entryFee: fee}),
    payoutHeader: text(isOpen ? 'entries.maxPayout' : 'entries.payout'),
    payout:
      result === 'lose'
        ? text('entries.header.loss')
        : text('entries.header.payout', {payout}),
  }
}

/** The payout ladder of an entry that pays for more than one count. */
function ladderOf(entry: Entry) {
  // Only flex entries have rows, so the others end up with an empty ladder.
  const rows: PayoutRows =
    entry.prizeType === 'flex' ? (entry.prizes.flex ?? {}) : {}
  // Object.values makes a new array, so sorting it leaves the order within the entry's own prizes
  // alone. The highest count of correct answers comes first.
  return Object.values(rows)
    .sort((one, other) => other.correctAnswers - one.correctAnswers)
    .map(({correctAnswers, eligibleAnswers, multiplier}) => ({
      correctAnswers,
      totalAnswers: eligibleAnswers,
      payout: payoutOf(entry, multiplier),
    }))
}

/** Prizes by group; a spin also tells what the server drew. */
function prizeDataOf({prizes, draw}: Entry) {
  // The wheel is found by the boost that was drawn. Without a draw or a wheel of that boost, the
  // spread below adds nothing and the wheels key is absent.
  const drawn = prizes.wheels?.find(({boost}) => boost === draw?.boost)
  return {
    [GROUP_ID]: {
      prizes: {
        default: prizes.default,
        flex: prizes.flex,
        ...(draw &&
          drawn && {
            wheels: {
              rngNumber: draw.number,
              boost: draw.boost,
              prizes: drawn.prizes,
            },
          }),
      },
    },
  }
}

/** An entry as every screen of the fantasy games reads it. */
export function entryRecord(world: World, entry: Entry) {
  const {contest, fee, picks} = entry
  // These flags steer the spreads below: spreading false adds no keys, so a free entry has no
  // entryPayouts, prizeData or rawSelections at all.
  const isFree = contest.type === 'pickEm'
  const isSquad = contest.renderType === 'squad'
  return {
    _id: entry.id,
    userId: entry.userId,
    user: ownerOf(world, entry),
    contestId: contest._id,
    contestRenderType: contest.renderType,
    type: contest.type,
    status: entry.status,
    entryStatus: entry.status,
    indicator: entry.result,
    entryPrizeType: entry.prizeType,
    entryFee: fee,
    createdAt: entry.createdAt.toISOString(),
    groupIds: [GROUP_ID],
    pass: contest.pass,
    header: isFree ? freeHeader(world, entry) : paidHeader(entry),
    ...(isFree && freeSelections(entry)),
    ...(!isFree && {
      selections: picks.map(pick => selectionRecord(entry, pick)),
      entryPayouts: ladderOf(entry),
      prizeData: prizeDataOf(entry),
      rawSelections: Object.fromEntries(
        picks.map(({question, choice}) => [question.id, choice.id]),
      ),
    }),
    ...(isSquad && squadProgress(entry)),
    audit: {isFirstEntry: isFirst(world, entry)},
  }
}

function isFirst(world: World, entry: Entry): boolean {
  // Free entries have a fee of 0 and do not count. As soon as a player has a second paid entry,
  // the answer turns false for the first one too.
  const paid = [...world.fantasy.entries.values()].filter(
    ({userId, fee}) => userId === entry.userId && fee > 0,
  )
  // Compared by identity, so the entry must be the very object kept in the world, not a copy.
  return paid.length === 1 && paid[0] === entry
}

const MINUTE = 60_000
/**
 * Lengths in minutes, longest first, because the search in spinRecord takes the first unit that
 * fits.
 */
const AGES = [
  ['weeks', 7 * 24 * 60],
  ['days', 24 * 60],
  ['hours', 60],
  ['minutes', 1],
] as const

/** What the big spins show besides the entry. */
export function spinRecord(world: World, entry: Entry, now: Date) {
  // A brand-new entry counts as one minute old, which keeps the count below from being 0.
  const minutes = Math.max(
    1,
    (now.getTime() - entry.createdAt.getTime()) / MINUTE,
  )
  // An age of 1500 minutes is short of a week (10080) but not of a day (1440), so it becomes
  // 'days' with a count of 1 and uses the '_one' text.
  const [unit, size] = AGES.find(([, length]) => minutes >= length) ?? AGES[3]
  const count = Math.floor(minutes / size)
  const multiplier = highestEntryMultiplier(entry)
  return {
    ...entryRecord(world, entry),
    prize: {
      title: text('community.recentSpins.spinText', {multiplier}),
      color: multiplier * 10 >= MAXIMUM_MULTIPLIER ? '#C2413B' : '#07B092',
    },
    entryAgeTitle: text(
      `community.entryAge.${unit}${count === 1 ? '_one' : ''}`,
      {count},
    ),
  }
}
