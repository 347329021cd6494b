import {useAnalytics} from '@app/analytics/useAnalytics'
import type {WagerItem} from '@app/bets/cards/BetCard'
import {TitleHeader} from '@app/bets/cards/TitleHeader'
import {useWagerItems} from '@app/bets/cards/useWagerItems'
import {WagerCard} from '@app/bets/cards/WagerCard'
import {useWagerCount} from '@app/bets/data/useWagerCount'
import {useGetRoyaleUserData} from '@app/bets/list/useGetRoyaleUserData'
import {wagersOn, withNewer} from '@app/bets/list/wagersByQuestion'
import {questionTitle} from '@app/bets/questionTitle'
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import type {Opened} from '@app/navigation/routes'
import {useGolfDispatch, useRedux, useReduxWith} from '@app/store'
import {
  selectLastCompletedPass,
  selectLeague,
  selectQuestions,
} from '@app/store/selectors'
import {panel, space} from '@app/theme/look'
import {FailedContent} from '@app/ui/FailedContent'
import {PageFooter} from '@app/ui/PageFooter'
import {Spinner} from '@app/ui/Spinner'
import {mayHaveMore, usePagedLoad} from '@app/ui/usePagedLoad'
import {keepAsking} from '@platform/async/untilAnswered'
import {List} from '@platform/list'
import {managers} from '@services/registry/managers'
import type {Wager} from '@services/shared/records'
import {useCallback, useEffect, useMemo} from 'react'
import {StyleSheet, View} from 'react-native'
import {fetchQuestionChoices} from './fetchQuestionChoices'
import type {SeeMoreParams} from './params'

const NO_WAGERS: Wager[] = []
const rowKey = ({id}: WagerItem) => id

/** All wagers of a list's players on one question. */
export function SeeMoreScreen({route: {params}}: Opened<SeeMoreParams>) {
  useAnalytics(res.customAppEvents.picksQuestionView)
  const {groupId, questionId} = params
  const question = useRedux(selectQuestions)[questionId]
  const {wagers, ...list} = useQuestionWagers(params)
  useQuestionChoices(params)
  const league = useReduxWith(selectLeague, groupId)
  const players = useGetRoyaleUserData({
    userIds: [...new Set(wagers.flatMap(({userId}) => userId ?? []))],
    groupId,
    isPeltoRoyale: league?.type === res.Groups.Type.SubContest,
  })
  const items = useWagerItems(groupId, wagers)
  const lastId = items.at(-1)?.id
  const renderRow = useCallback(
    ({id, ...wager}: WagerItem) => (
      <View key={id} style={[styles.row, id === lastId && styles.last]}>
        <WagerCard {...wager} showBottomBorder={id !== lastId} />
      </View>
    ),
    [lastId],
  )

  const isEmpty = items.length === 0
  return (
    <View style={[panel.page, styles.page]}>
      {list.isLoading ||
      (players.isLoading && !players.hasFailed && list.isFirstPage) ? (
        <Spinner />
      ) : list.hasFailed && isEmpty ? (
        <FailedContent isRetrying={list.isReloading} onRetry={list.reload} />
      ) : (
        <>
          <View style={styles.title}>
            <TitleHeader questionTitle={questionTitle(question)} />
          </View>
          <List
            rows={items}
            rowKey={rowKey}
            renderRow={renderRow}
            estimatedRowSize={78}
            footer={
              list.isPaging || list.hasFailed ? <PageFooter {...list} /> : null
            }
            onEndReached={list.loadMore}
          />
        </>
      )}
    </View>
  )
}

function useQuestionWagers({
  contestId,
  groupId,
  questionId,
  userIds,
  initialWagers,
}: SeeMoreParams) {
  const count = useWagerCount()
  const pass = useRedux(selectLastCompletedPass) ?? 'none'
  const {rows: scored, ...list} = usePagedLoad({
    subject: [contestId, groupId, questionId, ...userIds].join(),
    version: pass,
    renewsPages: true,
    none: NO_WAGERS,
    load: page =>
      managers.get('wagerManager').getWagersForQuestion({
        contestId,
        groupId,
        questionId,
        pass,
        page,
        count,
        userIds,
      }),
    merge: (held, page) => withNewer(held, page.wagers ?? []),
    mayLoadMore: (held, last) => mayHaveMore(last, {shown: held.length, count}),
  })
  const wagers = useMemo(
    () => wagersOn(questionId, {initWagerData: initialWagers, scored}),
    [questionId, initialWagers, scored],
  )
  return {wagers, isFirstPage: scored.length <= count, ...list}
}

function useQuestionChoices({contestId, questionId}: SeeMoreParams): void {
  const dispatch = useGolfDispatch()
  const url = useConfig()?.defaults?.urls?.graphql
  useEffect(() => {
    if (!url) return
    const asked = {contestId, questionId}
    return keepAsking(() => dispatch(fetchQuestionChoices(url, asked)))
  }, [dispatch, url, contestId, questionId])
}

const {backgroundColor, borderColor, borderRadius, borderWidth} =
  StyleSheet.flatten(panel.card)

// The list fills the screen, so its rows draw the card's frame.
const styles = StyleSheet.create({
  page: {paddingHorizontal: space.listEdge, paddingTop: space.listEdge},
  title: {
    borderTopLeftRadius: borderRadius,
    borderTopRightRadius: borderRadius,
    overflow: 'hidden',
  },
  row: {
    backgroundColor,
    borderColor,
    borderLeftWidth: borderWidth,
    borderRightWidth: borderWidth,
  },
  last: {
    borderBottomLeftRadius: borderRadius,
    borderBottomRightRadius: borderRadius,
    borderBottomWidth: borderWidth,
    marginBottom: 12,
  },
})
