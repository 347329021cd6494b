import {useAnalytics} from '@app/analytics/useAnalytics'
import {customAppEvents} from '@app/constants/events'
import {useRedux} from '@app/store'
import {
  selectBetsTab,
  selectCurrentLeagueId,
  selectUserId,
} from '@app/store/selectors'
import {useRoute} from '@react-navigation/native'
import {useMemo} from 'react'
import {WagersSinceLastPassBetScreen} from './list/BetsScreen'

const useIsRoyale = (): boolean =>
  !!(useRoute().params as {isPeltoRoyale?: boolean} | undefined)?.isPeltoRoyale

export function MyBets() {
  useAnalytics(customAppEvents.picksMyPicksView)
  const userId = useRedux(selectUserId)
  const userIds = useMemo(() => (userId ? [userId] : []), [userId])
  return (
    <WagersSinceLastPassBetScreen
      userIds={userIds}
      isPeltoRoyale={useIsRoyale()}
    />
  )
}

/** Of both sides of the chosen matchup. */
export function MatchupBets() {
  const {matchups, selectedMatchup} = useRedux(selectBetsTab)
  const leagueId = useRedux(selectCurrentLeagueId) ?? ''
  const {homeMember, awayMember} =
    matchups[leagueId]?.[selectedMatchup]?.details ?? {}
  const homeId = homeMember?.user?._id
  const awayId = awayMember?.user?._id
  const userIds = useMemo(
    () => [homeId, awayId].flatMap(id => id ?? []),
    [homeId, awayId],
  )
  return <WagersSinceLastPassBetScreen userIds={userIds} />
}

export function AllBets() {
  useAnalytics(customAppEvents.picksAllPicksView)
  return (
    <WagersSinceLastPassBetScreen getAllWagers isPeltoRoyale={useIsRoyale()} />
  )
}
