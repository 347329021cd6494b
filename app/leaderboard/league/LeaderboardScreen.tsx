/*
 * Lists the players of one group in one contest. useBoard settles which board is meant,
 * useLeaderboard reads its pages, and each user is turned into the props of a LeaderboardModule.
 * With no entries the empty message is rendered inside OnceRead, which is given the state of the
 * reads; otherwise reaching the list's end asks for more. Rows use the ids that useLeaderboard
 * returns, not those of useBoard, because the board before may still be on show.
 */
import {useContest} from '@app/bets/data/useContest'
import {res} from '@app/constants/res'
import {NoLeaderboard} from '@app/leaderboard/NoLeaderboard'
import type {LeaderboardParams} from '@app/leaderboard/params'
import {selectRankedContest} from '@app/leaderboard/rankedContest'
import {useFirstRows} from '@app/leaderboard/useFirstRows'
import {useArrival} from '@app/loading/useArrival'
import type {Opened} from '@app/navigation/routes'
import {useRedux, useReduxWith} from '@app/store'
import {
  selectCurrentLeagueId,
  selectLeague,
  selectUser,
} from '@app/store/selectors'
import {panel, space} from '@app/theme/look'
import {GolfButton} from '@app/ui/GolfButton'
import {OnceRead} from '@app/ui/OnceRead'
import {PageFooter} from '@app/ui/PageFooter'
import {List} from '@platform/list'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import type {GolfLeaderboardUser} from '@services/shared/records'
import {useMemo} from 'react'
import {StyleSheet, View} from 'react-native'
import {
  LeaderboardModule,
  type LeaderboardModuleProps,
} from './LeaderboardModule'
import {prizePath} from './prizePath'
import {useLeaderboard} from './useLeaderboard'

/**
 * The type asked for when the ranked contest lists none of its own.
 */
const ENTRY_LIST = 'entryList'

/** The current league and contest, or those that a past result names. */
function useBoard({
  useCurrent = false,
  groupId = '',
  contestId = '',
  type = '',
  pass,
}: LeaderboardParams) {
  // Both selectors run before the early return, since hooks must be called in the same order
  // whether or not the current board is wanted.
  const contest = useRedux(selectRankedContest)
  const currentLeagueId = useRedux(selectCurrentLeagueId) ?? ''
  if (!useCurrent) return {groupId, contestId, type, pass}
  return {
    groupId: currentLeagueId,
    contestId: contest?._id ?? '',
    type: contest?.leaderboardTypes?.[0] ?? ENTRY_LIST,
    pass: contest?.lastCompletedPass,
  }
}

/** The players of a league or royale by their place in one contest. */
export function LeaderboardScreen({
  route: {params},
}: Opened<LeaderboardParams>) {
  const {isCompleted, totalCount} = params
  // While isOther is set, the rows can't be pressed and the page is drawn at half opacity.
  const {users, names, groupId, contestId, isOther, ...list} = useLeaderboard(
    useBoard(params),
  )
  const me = useRedux(selectUser)
  const arrival = useArrival()
  // Leagues play for the honour.
  const hasPrize =
    useReduxWith(selectLeague, groupId)?.type === res.Groups.Type.SubContest ||
    !params.useCurrent
  useFirstRows(res.customAppEvents.royaleLeaderboardView, users.length > 0)

  const entries = useMemo(() => {
    // A name from the league's memberships comes before the profile's username, and an empty one
    // falls through to the next.
    const toEntry = ({
      userId,
      place,
      score,
      scoring,
      profile,
    }: GolfLeaderboardUser): LeaderboardModuleProps => {
      // Only the reader's own row gets a path from the store's user. It is laid over the profile's
      // image record, whose other fields stay.
      const path = userId === me.userId ? me.profile?.image?.path : undefined
      return {
        userId,
        groupId,
        contestId,
        isCompleted,
        totalCount,
        isDisabled: isOther,
        place,
        score,
        username: names[userId] || profile?.username || '',
        balance: scoring?.balance,
        gain: scoring?.maxFutureGain,
        loss: scoring?.maxFutureLoss,
        // A new picture of one's own shows at once.
        imageData: path ? {...profile?.image, path} : profile?.image,
      }
    }
    // Gaps among the users are dropped first, because toEntry destructures its argument and would
    // throw on null.
    return users.filter(Boolean).map(toEntry)
  }, [users, names, me, groupId, contestId, isCompleted, totalCount, isOther])

  // A current board waits on the arrival as well as on its own pages; a past result, whose ids
  // came with the route, has only its pages to wait for.
  if (entries.length === 0) {
    return (
      <OnceRead of={params.useCurrent ? [arrival, list] : list}>
        <NoLeaderboard />
      </OnceRead>
    )
  }
  return (
    <View style={[panel.page, isOther && styles.former]}>
      <List
        // Another league's rows begin at the top.
        key={[groupId, contestId].join()}
        rows={entries}
        rowKey={({userId}, index) => `${index}/${userId}`}
        renderRow={renderRow}
        estimatedRowSize={74}
        gap={space.line}
        contentStyle={styles.content}
        header={
          hasPrize ? <SeePrize contestId={contestId} groupId={groupId} /> : null
        }
        footer={<PageFooter {...list} />}
        onEndReached={list.readMore}
      />
    </View>
  )
}

/**
 * Defined outside the component, so the list gets the same function on every render.
 */
const renderRow = (entry: LeaderboardModuleProps) => (
  <LeaderboardModule {...entry} />
)

/**
 * A component of its own, so that the contest is looked up only where a prize is possible. Without
 * a picture path it draws nothing.
 */
function SeePrize({contestId, groupId}: {contestId: string; groupId: string}) {
  const i18n = useI18n()
  const navigation = useNavigation()
  const {contest} = useContest(contestId)
  const assetPath = prizePath(contest, groupId)
  if (!assetPath) return null
  return (
    <GolfButton
      label={i18n.t('leaderboard.seePrize')}
      style={styles.prize}
      onPress={() => navigation.navigate(res.Navigation.Prize, {assetPath})}
    />
  )
}

const styles = StyleSheet.create({
  content: {padding: space.listEdge},
  prize: {marginBottom: 12},
  former: {opacity: 0.5},
})
