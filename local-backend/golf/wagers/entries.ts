/*
 * Creates golf entries and finds, ranks and counts them. All entries live in one map of the golf
 * world, and the lookups filter it by contest, group and player. Entering checks the rules first
 * and stores the entry last, so a refusal leaves no entry behind.
 */
import {notFound, Refusal} from '../../http/Refusal'
import {type Contest, isOpen} from '../contests/contest'
import {type GolfWorld, nextId} from '../golfWorld'
import {type Entry, scoringOf} from './entry'
import {placeWagers, type Selection} from './placeWagers'

export const entriesIn = (
  golf: GolfWorld,
  contestId: string,
  groupId?: string,
): Entry[] =>
  [...golf.entries.values()].filter(
    entry =>
      entry.contestId === contestId &&
      (!groupId || entry.groupIds.includes(groupId)),
  )

/** A player has one entry for all leagues, and one for each royale. */
export function entryFor(
  golf: GolfWorld,
  contestId: string,
  userId: string,
  royaleId?: string,
): Entry | undefined {
  // With a royale id the group filter already singles out the entry. Without one, the type keeps
  // royale entries from passing for the league entry.
  return entriesIn(golf, contestId, royaleId).find(
    entry =>
      entry.userId === userId && (!!royaleId || entry.type === 'wagering'),
  )
}

/**
 * The entry is not in the golf world yet; the caller stores it.
 */
const newEntry = (
  golf: GolfWorld,
  contest: Contest,
  given: Pick<Entry, 'userId' | 'type' | 'groupIds'>,
): Entry => ({
  ...given,
  id: nextId(golf, 'golf-entry'),
  contestId: contest.id,
  wagers: [],
})

export function enterLeagues(
  golf: GolfWorld,
  contest: Contest,
  userId: string,
  groupIds: string[],
  selections: Selection[],
  now: Date,
): Entry {
  if (entryFor(golf, contest.id, userId)) {
    throw new Refusal(400, 'contest.25', 'Already entered')
  }
  const isMember = (id: string) =>
    golf.groups.get(id)?.members.some(member => member.userId === userId)
  // The empty list needs its own check, because every is true for it. One league that the player
  // does not belong to refuses the whole entry.
  if (groupIds.length === 0 || !groupIds.every(isMember)) {
    throw new Refusal(400, 'contest.29', 'No league to enter with')
  }
  const entry = newEntry(golf, contest, {userId, type: 'wagering', groupIds})
  // Wagers come before storing: if placeWagers throws, the player has no entry and can try again.
  placeWagers(golf, contest, entry, selections, now)
  golf.entries.set(entry.id, entry)
  return entry
}

export function enterRoyale(
  golf: GolfWorld,
  contest: Contest,
  userId: string,
  groupId: string,
): Entry {
  const royale = golf.groups.get(groupId)
  // An unknown group and a group that is no royale both give undefined here, so they are refused
  // like a royale of another contest.
  if (royale?.royale?.contestId !== contest.id) {
    throw notFound('Royale', 'contest.19')
  }
  if (!isOpen(contest) || royale.status === 'closed') {
    throw new Refusal(400, 'contest.17', 'No more registrations')
  }
  if (entryFor(golf, contest.id, userId, groupId)) {
    throw new Refusal(400, 'contest.25', 'Already entered')
  }
  const entry = newEntry(golf, contest, {
    userId,
    type: 'subContest',
    groupIds: [groupId],
  })
  golf.entries.set(entry.id, entry)
  return entry
}

export type Ranked = {
  entry: Entry
  scoring: ReturnType<typeof scoringOf>
  /** From 0; the same for the same score. */
  place: number
}

export function rankingOf(
  golf: GolfWorld,
  contest: Contest,
  groupId?: string,
  pass?: number,
): Ranked[] {
  // Without a pass, scoringOf falls back to its default and scores as of now.
  const rows = entriesIn(golf, contest.id, groupId)
    .map(entry => ({entry, scoring: scoringOf(contest, entry, pass)}))
    .sort((one, other) => other.scoring.score - one.scoring.score)
  // The first row with the same score sets the place, so ties share it and the next place is
  // skipped: scores of 300, 100, 100 and -50 get 0, 1, 1 and 3.
  return rows.map(row => ({
    ...row,
    place: rows.findIndex(({scoring}) => scoring.score === row.scoring.score),
  }))
}

export function entriesCountByGroup(
  golf: GolfWorld,
  contestId: string,
): Record<string, number> {
  const counts: Record<string, number> = {}
  // An entry counts once in each of its leagues, so the counts can add up to more than the number
  // of entries.
  for (const {groupIds} of entriesIn(golf, contestId)) {
    for (const id of groupIds) counts[id] = (counts[id] ?? 0) + 1
  }
  return counts
}
