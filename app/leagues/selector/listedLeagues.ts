/*
 * Builds the items of the league picker, keyed by league id, and decides which name each one
 * carries.
 */
import {res} from '@app/constants/res'
import {type GroupsById, isClosed} from '@app/domain/groups'
import type {Group} from '@services/shared/records'

type LeagueItem = {_id: string; label: string}

const isRoyale = ({type}: Group) => type === res.Groups.Type.SubContest

/** Those to play in, and the current one whatever its state. */
export function listedLeagues({
  leagues,
  playing,
  currentId = '',
  royaleTitle,
}: {
  leagues: GroupsById
  playing: readonly string[]
  currentId: string | undefined
  /** For the only royale that is on. */
  royaleTitle: string
}): Record<string, LeagueItem> {
  // The set keeps the current league from being listed twice: a and b playing with b current gives
  // a and b. Ids without a league in the store are dropped in the next step.
  const ids = new Set([...playing, currentId])
  const listed = [...ids].flatMap(id => leagues[id] ?? [])
  const royales = listed.filter(isRoyale)
  // The shared title is used only for a single listed royale that isn't closed. With two, both
  // show their group names, so they can be told apart.
  const labelOf = (group: Group) =>
    isRoyale(group) && royales.length === 1 && !isClosed(group)
      ? royaleTitle
      : (group.groupName ?? '')
  return Object.fromEntries(
    listed.map(group => [group._id, {_id: group._id, label: labelOf(group)}]),
  )
}
