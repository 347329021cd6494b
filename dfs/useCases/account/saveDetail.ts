import {rememberPlayer} from '@dfs/services/signedInUser'
import type {UserService} from '@dfs/services/UserService'
import type {UserProfile} from '@dfs/store/records'
import {lookUp} from '@platform/async/lookUp'
import {wasRefused} from '@platform/http/refusals'

/** In milliseconds, before each look. */
const PAUSES = [0, 1000, 3000]

/** Whether the server has it in the signed-in player's profile. */
export async function isSaved(
  detail: string,
  userService: UserService,
  detailOf: (profile: UserProfile) => string | undefined,
): Promise<boolean> {
  const {user} = await userService.getUser()
  const saved = user.profile && detailOf(user.profile)
  return saved?.toLowerCase() === detail.toLowerCase()
}

/** Sends a change of the player's profile, once. The profile tells when its answer got lost. */
export async function saveDetail(
  detail: string,
  {
    send,
    userService,
    detailOf,
  }: {
    send: () => Promise<unknown>
    userService: UserService
    detailOf: (profile: UserProfile) => string | undefined
  },
): Promise<void> {
  const isWanted = rememberPlayer()
  try {
    await send()
  } catch (failure) {
    if (wasRefused(failure)) throw failure
    const look = async () =>
      (await isSaved(detail, userService, detailOf)) || undefined
    const saved = await lookUp({look, pauses: PAUSES, isWanted})
    if (typeof saved === 'string') throw failure
  }
}
