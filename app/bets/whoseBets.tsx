import {useAnalytics} from '@app/analytics/useAnalytics'
import {customAppEvents} from '@app/constants/events'
import {useRedux} from '@app/store'
import {selectUserId} from '@app/store/selectors'
import {useMatchupChoice} from '@app/ui/selectors/useMatchupChoice'
import {useRoute} from '@react-navigation/native'
import {useMemo} from 'react'
import {WagersSinceLastPassBetScreen} from './list/BetsScreen'

const useIsRoyale = (): boolean =>
  !!(useRoute().params as {isPeltoRoyale?: boolean} | undefined)?.isPeltoRoyale

export function MyBets() {
  useAnalytics(customAppEvents.picksMyPicksView)
  // Without an id it is reported as for any other member.
  const userId = useRedux(selectUserId) ?? ''
  const userIds = useMemo(() => [userId], [userId])
  return (
    <WagersSinceLastPassBetScreen
      userIds={userIds}
      isPeltoRoyale={useIsRoyale()}
    />
  )
}

/** Of both sides of the chosen matchup. */
export function MatchupBets() {
  const {homeMember, awayMember} = useMatchupChoice().shown?.details ?? {}
  const userIds = useMemo(
    () =>
      [homeMember, awayMember].flatMap(member =>
        member ? (member.user?._id ?? '') : [],
      ),
    [homeMember, awayMember],
  )
  return <WagersSinceLastPassBetScreen userIds={userIds} />
}

export function AllBets() {
  useAnalytics(customAppEvents.picksAllPicksView)
  return (
    <WagersSinceLastPassBetScreen getAllWagers isPeltoRoyale={useIsRoyale()} />
  )
}
