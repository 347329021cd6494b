/*
 * Turns wager records into card props by joining them with the league's members, the player's own
 * profile and the choices, all from the store. The result keeps the order and number of the
 * wagers: a name or choice that isn't held becomes an empty string, and the wager stays. Nothing
 * is fetched here, so the choices have to be loaded elsewhere.
 */
import {useConfig} from '@app/config/useConfig'
import {publicAvatarUrl} from '@app/domain/avatars'
import {useRedux, useReduxWith} from '@app/store'
import {
  selectBetsTab,
  selectChoicesByIds,
  selectUser,
} from '@app/store/selectors'
import type {BetsTabMember} from '@app/store/slices/betsTab'
import type {GolfUserState} from '@app/store/slices/user'
import type {Wager} from '@services/shared/records'
import keyBy from 'lodash/keyBy'
import {useMemo} from 'react'
import type {WagerItem} from './BetCard'

/**
 * One shared object, so that a league without members doesn't upset the memo below on each render.
 */
const NO_MEMBERS: Record<string, BetsTabMember> = {}

/** The player needs no record in the league to be named. */
function bettorOf(
  userId: string | undefined,
  members: Readonly<Record<string, BetsTabMember>>,
  me: Pick<GolfUserState, 'userId' | 'profile'>,
): {username: string; avatarUrl?: string} {
  // The league's record goes before the player's own profile, even if it has no display name.
  const member = members[userId ?? '']
  if (member) {
    return {username: member.displayName ?? '', avatarUrl: member.avatarURL}
  }
  // Without the first check, a wager with no userId would bear the player's name whenever the
  // player's own id is undefined too.
  if (!userId || userId !== me.userId) return {username: ''}
  const {username, image} = me.profile ?? {}
  return {username: username ?? '', avatarUrl: image?.path}
}

/** A league's wagers as their cards show them. */
export function useWagerItems(
  groupId: string,
  wagers: readonly Wager[],
): WagerItem[] {
  const config = useConfig()
  const members = useRedux(selectBetsTab).users[groupId] ?? NO_MEMBERS
  const me = useRedux(selectUser)
  // This array is new on each render, so the memo below depends on the records found and not on
  // the ids.
  const choiceIds = wagers.map(({choiceId}) => choiceId)
  const held = useReduxWith(selectChoicesByIds, choiceIds)

  return useMemo(() => {
    const choices = keyBy(held, '_id')
    return wagers.map(wager => {
      const {username, avatarUrl} = bettorOf(wager.userId, members, me)
      return {
        id: wager._id,
        username,
        profileURL: publicAvatarUrl({avatarUrl, config}),
        choiceTitle: choices[wager.choiceId]?.title ?? '',
        odds: wager.odds,
        wagerValue: wager.amountRisked,
        wagerResults: wager.wagerScore,
      }
    })
  }, [wagers, held, members, me, config])
}
