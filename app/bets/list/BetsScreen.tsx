/*
 * Lists questions with the wagers placed on them, joining two reads: the wagers of the last
 * scoring, which come in pages, and the player's own newer ones. The outer component settles whose
 * wagers are meant and remounts the inner one when contest, league or users change. The inner one
 * merges both reads into a map and an order of question ids, then loads the questions and choices
 * which those ids name. Cards get the merged map and the newer wagers as they came.
 */
import {FlatListBetCard} from '@app/bets/cards/FlatListBetCard'
import {
  useContestChoices,
  useContestQuestions,
} from '@app/bets/data/useContestRecords'
import {useWagerCount} from '@app/bets/data/useWagerCount'
import {NoBets} from '@app/bets/NoBets'
import {useRedux} from '@app/store'
import {
  selectCurrentContestId,
  selectCurrentLeagueId,
} from '@app/store/selectors'
import {space} from '@app/theme/look'
import {FailedContent} from '@app/ui/FailedContent'
import {OnceRead} from '@app/ui/OnceRead'
import {PageFooter} from '@app/ui/PageFooter'
import {together} from '@app/ui/together'
import {List} from '@platform/list'
import {useSession} from '@platform/session/useSession'
import {useI18n} from '@services/i18n/useI18n'
import {ENUMS} from '@services/shared/enums'
import {useCallback, useMemo} from 'react'
import {StyleSheet} from 'react-native'
import {useGetRoyaleUserData} from './useGetRoyaleUserData'
import {useGetUsersWagers} from './useGetUsersWagers'
import {useGetWagersSincePass} from './useGetWagersSincePass'
import {useKnownUsers} from './useKnownUsers'
import {
  getSortedQuestionIds,
  getUserIdsForRoyale,
  mergeWagerData,
  type WagersByQuestion,
} from './wagersByQuestion'

type BetsScreenProps = {
  /** Whose wagers are listed. */
  userIds?: string[]
  /** Or everybody's. */
  getAllWagers?: boolean
  isPeltoRoyale?: boolean
}

/**
 * One shared array keeps its identity between renders; a fresh `[]` as default would make
 * useKnownUsers filter again on each of them.
 */
const NOBODY: string[] = []

/** The wagers of some players in the current contest and league. */
export function WagersSinceLastPassBetScreen({
  userIds = NOBODY,
  ...props
}: BetsScreenProps) {
  const contestId = useRedux(selectCurrentContestId)
  const groupId = useRedux(selectCurrentLeagueId) ?? ''
  const known = useKnownUsers(userIds, {
    contestId,
    groupId,
    page: 1,
    count: useWagerCount(),
    getAllWagersForGroup: !!props.getAllWagers,
  })
  return (
    <BetsScreen
      // Nothing of one list belongs to another.
      key={[contestId, groupId, ...known].join()}
      contestId={contestId}
      groupId={groupId}
      userIds={known}
      {...props}
    />
  )
}

function BetsScreen({
  contestId,
  groupId,
  userIds,
  getAllWagers = false,
  isPeltoRoyale = false,
}: Required<Pick<BetsScreenProps, 'userIds'>> &
  BetsScreenProps & {contestId: string; groupId: string}) {
  const i18n = useI18n()
  const userId = useSession()?.userId
  const scored = useGetUsersWagers({
    userIds,
    contestId,
    groupId,
    getAllWagersForGroup: getAllWagers,
  })
  // Asked only when the player's own wagers belong in the list: it shows everybody's, or the
  // player is among its users.
  const recent = useGetWagersSincePass({
    contestId,
    groupId,
    // They follow the scored ones, so that a wager is never in neither.
    pass: scored.pass,
    enabled: getAllWagers || (!!userId && userIds.includes(userId)),
  })
  // Both helpers get the same pair, so each id in the order has an entry in the map. Merging one
  // pair and sorting another could leave a card without its wagers.
  const {wagersByQuestionId, questionIds} = useMemo(() => {
    const merging = {
      initWagerData: recent.wagers,
      wagersByQuestionId: scored.rows,
    }
    return {
      wagersByQuestionId: mergeWagerData(merging),
      questionIds: getSortedQuestionIds(merging),
    }
  }, [recent.wagers, scored.rows])
  const {questions, ...names} = useCardRecords(
    contestId,
    wagersByQuestionId,
    questionIds,
  )
  // Goes by the merged map, so players who appear on later pages are looked up too. Outside a
  // royale the ids are empty.
  useGetRoyaleUserData({
    userIds: getUserIdsForRoyale({isPeltoRoyale, wagersByQuestionId}),
    groupId,
    isPeltoRoyale,
  })

  const renderCard = useCallback(
    (questionId: string) => (
      <FlatListBetCard
        questionToWagerList={wagersByQuestionId}
        contestId={contestId}
        groupId={groupId}
        questionId={questionId}
        userIds={userIds}
        initialWagers={recent.wagers}
      />
    ),
    [wagersByQuestionId, contestId, groupId, userIds, recent.wagers],
  )

  // No rows may only mean that an answer is still due, so both reads stand around NoBets.
  if (questionIds.length === 0) {
    return (
      <OnceRead of={[scored, recent]}>
        <NoBets />
      </OnceRead>
    )
  }
  // One known question is enough to draw the list. When a later page brings ids without questions,
  // the list therefore stays in place and the footer shows the loading.
  const isAnyNamed = questionIds.some(id => questions[id])
  return (
    <OnceRead of={isAnyNamed ? [] : names}>
      <List
        rows={questionIds}
        rowKey={id => id}
        renderRow={renderCard}
        estimatedRowSize={220}
        contentStyle={styles.content}
        header={
          recent.hasFailed ? (
            <FailedContent
              message={i18n.t('betsTab.newestMissing')}
              isRetrying={recent.isReading}
              onRetry={recent.readNow}
            />
          ) : null
        }
        footer={
          <PageFooter
            {...together(scored, names)}
            isPaging={scored.isPaging || names.isLoading}
          />
        }
        onEndReached={scored.readMore}
      />
    </OnceRead>
  )
}

/** What the cards name by id. */
function useCardRecords(
  contestId: string,
  wagersByQuestionId: WagersByQuestion,
  questionIds: readonly string[],
) {
  const load = useContestQuestions({contestId, questionIds})
  const picked = Object.values(wagersByQuestionId).flatMap(({wagers}) =>
    wagers.map(({choiceId}) => choiceId),
  )
  // A wager names only the choice that was picked, but a matchup has others to show beside it.
  // These ids are known once the questions are there, so the choices asked for grow after the
  // first read.
  const opposed = Object.values(load.questions)
    .filter(({type}) => type === ENUMS.questionTypes.matchupWagering)
    .flatMap(({choiceIds = []}) => choiceIds)
  // The caller gets only the state of the questions' read; this one's result is not passed on.
  useContestChoices({contestId, choiceIds: [...picked, ...opposed]})
  return load
}

const styles = StyleSheet.create({content: {padding: space.listEdge}})
