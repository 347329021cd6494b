/*
 * Picks whose wagers the shared bets screen shows: the player's own, those of both sides of a
 * matchup, or everyone's. The first two pass a list of user ids, the last a flag instead.
 */
import {useAnalytics} from '@app/analytics/useAnalytics'
import {customAppEvents} from '@app/constants/events'
import {useMatchupChoice} from '@app/ui/selectors/useMatchupChoice'
import {useSession} from '@platform/session/useSession'
import {useMemo} from 'react'
import {WagersSinceLastPassBetScreen} from './list/BetsScreen'

export type BetsParams = {isPeltoRoyale?: boolean} | undefined
type Given = {route: {params?: BetsParams}}

export function MyBets({route}: Given) {
  useAnalytics(customAppEvents.picksMyPicksView)
  // The player's record may still be on its way.
  const userId = useSession()?.userId ?? ''
  // Keeps the same array between draws while the id is unchanged.
  const userIds = useMemo(() => [userId], [userId])
  return (
    <WagersSinceLastPassBetScreen
      userIds={userIds}
      isPeltoRoyale={route.params?.isPeltoRoyale}
    />
  )
}

/** Of both sides of the chosen matchup. */
export function MatchupBets() {
  const {homeMember, awayMember} = useMatchupChoice().shown?.details ?? {}
  // A missing member is left out, but a member without a user id stays as an empty string. Home
  // "a" with no away member gives ["a"]; with an away member lacking an id, ["a", ""].
  const userIds = useMemo(
    () =>
      [homeMember, awayMember].flatMap(member =>
        member ? (member.user?._id ?? '') : [],
      ),
    [homeMember, awayMember],
  )
  return <WagersSinceLastPassBetScreen userIds={userIds} />
}

export function AllBets({route}: Given) {
  useAnalytics(customAppEvents.picksAllPicksView)
  return (
    <WagersSinceLastPassBetScreen
      getAllWagers
      isPeltoRoyale={route.params?.isPeltoRoyale}
    />
  )
}
