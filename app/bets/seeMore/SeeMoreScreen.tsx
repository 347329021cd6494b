/*
 * Shows the wagers of a list's players on one question, reading them in pages and putting the
 * newer ones it was opened with on top. The question, the league and the last scoring come from
 * the store by the ids in the params, so the screen doesn't depend on which contest is current.
 * Missing names of a royale's players and all choices of the question are fetched alongside. The
 * wagers then become card items, and the rows together draw one framed card.
 */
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
import {load} from '@app/loading/load'
import type {Opened} from '@app/navigation/routes'
import {useRedux, useReduxWith} from '@app/store'
import {
  selectContestById,
  selectLeague,
  selectQuestions,
} from '@app/store/selectors'
import {panel, space} from '@app/theme/look'
import {FailedContent} from '@app/ui/FailedContent'
import {mayHaveMore} from '@app/ui/mayHaveMore'
import {PageFooter} from '@app/ui/PageFooter'
import {Spinner} from '@app/ui/Spinner'
import {List} from '@platform/list'
import {usePages} from '@platform/reads/usePages'
import {useRead} from '@platform/reads/useRead'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {Wager} from '@services/shared/records'
import {useCallback, useMemo} from 'react'
import {StyleSheet, View} from 'react-native'
import {fetchQuestionChoices} from './fetchQuestionChoices'
import type {SeeMoreParams} from './params'

/**
 * Pages can overlap when wagers shift between requests. A repeated one takes its old place, so
 * each id stands in the result once.
 */
const wagersIn = (pages: readonly {wagers?: Wager[]}[]): Wager[] =>
  pages.reduce<Wager[]>((held, {wagers = []}) => withNewer(held, wagers), [])

const rowKey = ({id}: WagerItem) => id

/** All wagers of a list's players on one question. */
export function SeeMoreScreen({route: {params}}: Opened<SeeMoreParams>) {
  useAnalytics(res.customAppEvents.picksQuestionView)
  const {groupId, questionId} = params
  const question = useRedux(selectQuestions)[questionId]
  const {wagers, ...list} = useQuestionWagers(params)
  useQuestionChoices(params)
  const league = useReduxWith(selectLeague, groupId)
  // Several wagers may be of one player, and some may have no userId; the set and the empty array
  // leave each known id once.
  const players = useGetRoyaleUserData({
    userIds: [...new Set(wagers.flatMap(({userId}) => userId ?? []))],
    groupId,
    isPeltoRoyale: league?.type === res.Groups.Type.SubContest,
  })
  const items = useWagerItems(groupId, wagers)
  // The last row closes the frame. When a page is added, renderRow changes with this id, and the
  // row that was last gets its inner border back.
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
  // Missing names hold back only the first page. If they did so later, each page with new players
  // would swap the whole list for the spinner. A failure takes the screen only when there is
  // nothing to show; otherwise it goes to the footer.
  return (
    <View style={[panel.page, styles.page]}>
      {list.isLoading || (players.isLoading && list.isFirstPage) ? (
        <Spinner />
      ) : list.hasFailed && isEmpty ? (
        <FailedContent isRetrying={list.isReading} onRetry={list.readNow} />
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
            onEndReached={list.readMore}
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
  const contest = useReduxWith(selectContestById, contestId)
  // A contest that isn't in the store or has no scoring yet is asked for with 'none'; when a pass
  // appears, `refresh` changes and the list is read again.
  const pass = contest?.lastCompletedPass ?? 'none'
  const {pages, ...list} = usePages({
    key: [
      'golf',
      'question wagers',
      contestId,
      groupId,
      questionId,
      ...userIds,
    ],
    refresh: pass,
    ask: page =>
      answered(
        managers.get('wagerManager').getWagersForQuestion({
          contestId,
          groupId,
          questionId,
          pass,
          page,
          count,
          userIds,
        }),
      ),
    // Counts the scored wagers without repeats and leaves out the initial ones, which came from no
    // page. Two pages of 20 that share one wager count as 39.
    hasMore: (last, pages) =>
      mayHaveMore(last, {shown: wagersIn(pages).length, count}),
  })
  // The initial wagers stay as they were on opening. Once a scoring includes one of them, wagersOn
  // drops that copy for the scored one, so it isn't listed twice.
  const wagers = useMemo(() => {
    const scored = wagersIn(pages)
    return wagersOn(questionId, {initWagerData: initialWagers, scored})
  }, [questionId, initialWagers, pages])
  // Also true before the first page is there.
  return {wagers, isFirstPage: pages.length <= 1, ...list}
}

/**
 * The choices arrive in the store, so nothing is returned and the screen doesn't wait for them.
 * The address is among the values given to `load`, as it may come only with the config.
 */
function useQuestionChoices({contestId, questionId}: SeeMoreParams): void {
  const url = useConfig()?.defaults?.urls?.graphql
  useRead(
    load('question choices', [url, contestId, questionId], () =>
      fetchQuestionChoices(url ?? '', {contestId, questionId}),
    ),
  )
}

/**
 * Flattening gives plain values, which the rows can use side by side: left and right borders on
 * each, the bottom one just on the last.
 */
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
