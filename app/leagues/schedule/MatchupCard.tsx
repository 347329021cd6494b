/*
 * Draws one matchup as a pressable card with a title band and a row for each side. The contest's
 * status in the store decides whether the card can be pressed and how a score of zero is shown.
 * Pressing it opens the matchup screen with the same scores that the rows display, and stores the
 * contest as the selected one.
 */
import {res} from '@app/constants/res'
import type {LeagueScheduleRow, ScheduleSide} from '@app/domain/scheduleRows'
import {useGolfDispatch, useReduxWith} from '@app/store'
import {selectContest} from '@app/store/selectors'
import {setSelectedLeagueHomeContest} from '@app/store/slices/ui'
import {panel} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {useNavigation} from '@react-navigation/native'
import {StyleSheet} from 'react-native'
import type {MatchupParams} from '../matchup/params'
import {useIsUnknown} from '../matchup/useIsUnknown'
import {MatchupHeader} from './MatchupHeader'
import {MatchupRow} from './MatchupRow'

/**
 * The schedule, the playoff flag and the contest id are props of their own, because the list takes
 * them out of the row before it passes the rest on.
 */
type MatchupCardProps = {
  matchup: Pick<LeagueScheduleRow, 'bottom' | 'id' | 'status' | 'top'>
  schedule?: LeagueScheduleRow['schedule']
  isPlayoff: boolean
  contestId: string | undefined
}

const {Active, Closed} = res.Status

/** Opens the matchup once its tournament has begun. */
export function MatchupCard({
  matchup: {id, status, top, bottom},
  schedule,
  isPlayoff,
  contestId = '',
}: MatchupCardProps) {
  const dispatch = useGolfDispatch()
  const navigation = useNavigation()
  const contestStatus = useReduxWith(selectContest, contestId)?.status
  // Without a contest in the store the status is undefined, which counts as not begun and leaves
  // the card disabled.
  const hasBegun = contestStatus === Active || contestStatus === Closed

  // Only a score of exactly 0 can become a dash, either before the start or for an unknown side.
  // In an active contest a known side with 0 shows 0, and a score of 500 or a text is kept in
  // every case.
  const scoreOf = ({score}: ScheduleSide, isUnknown: boolean) =>
    (isUnknown || !hasBegun) && score === 0 ? '-' : score
  const contest = {contestId, contestStatus}
  // The hook runs here, once for each side on every render, and scoreOf gets only its result.
  const topScore = scoreOf(top, useIsUnknown(top, contest))
  const bottomScore = scoreOf(bottom, useIsUnknown(bottom, contest))

  const open = () => {
    const params: MatchupParams = {
      matchupId: id,
      contestStatus,
      topScore,
      bottomScore,
      contestId,
    }
    navigation.navigate(res.Navigation.LeagueMatchup, params)
    dispatch(setSelectedLeagueHomeContest({contestId}))
  }
  const common = {isPlayoff, status}

  return (
    <Button
      containerStyle={[panel.card, styles.card]}
      disabled={!hasBegun}
      onPress={open}
    >
      <MatchupHeader title={schedule?.title} />
      <MatchupRow {...top} {...common} score={topScore} />
      <MatchupRow {...bottom} {...common} score={bottomScore} />
    </Button>
  )
}

const styles = StyleSheet.create({card: {overflow: 'hidden', padding: 0}})
