import {useAnalytics} from '@app/analytics/useAnalytics'
import {customAppEvents} from '@app/constants/events'
import {useRedux} from '@app/store'
import {selectUserId} from '@app/store/selectors'
import {useMatchupChoice} from '@app/ui/selectors/useMatchupChoice'
import {useMemo} from 'react'
import {WagersSinceLastPassBetScreen} from './list/BetsScreen'

export type BetsParams = {isPeltoRoyale?: boolean} | undefined
type Given = {route: {params?: BetsParams}}

export function MyBets({route}: Given) {
  useAnalytics(customAppEvents.picksMyPicksView)
  // Without an id it is reported as for any other member.
  const userId = useRedux(selectUserId) ?? ''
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
