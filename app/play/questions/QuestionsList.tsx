/*
 * Shows the questions of one view, or a notice when there are none. The questions come from the
 * store, while the two reads tell whether they are still on their way. Live questions go to a list
 * of their own; the others are flattened into rows by usePickingState, which also supplies the
 * state that the pickers share through PickingContext. Each row's kind then decides which picker
 * is drawn.
 */
import {wp} from '@app/domain/screenShares'
import {useLiveQuestions} from '@app/loading/useLiveQuestions'
import {useQuestionsByLabel} from '@app/loading/useQuestionsByLabel'
import {NoQuestionsAvailable} from '@app/play/DynamicInfoScreen'
import {LiveQuestions} from '@app/play/live/LiveQuestions'
import {SomewhatUnderlinedHeader} from '@app/play/menus/SomewhatUnderlinedHeader'
import {EventWinnerChoice} from '@app/play/pickers/EventWinnerChoice'
import {EventWinnerWagering} from '@app/play/pickers/EventWinnerWagering'
import {GenericMultipleChoiceWagering} from '@app/play/pickers/GenericMultipleChoiceWagering'
import {MatchupWagering} from '@app/play/pickers/MatchupWagering'
import {PickingContext} from '@app/play/pickers/picking'
import type {PlayView, WageringType} from '@app/play/playViews'
import {useRedux, useReduxWith} from '@app/store'
import {
  selectAnswerableQuestions,
  selectCurrentContestExtendedFields,
  selectCurrentContestId,
} from '@app/store/selectors'
import {space, text} from '@app/theme/look'
import {OnceRead} from '@app/ui/OnceRead'
import {PeltoText} from '@app/ui/PeltoText'
import {Spinner} from '@app/ui/Spinner'
import {List} from '@platform/list'
import {useI18n} from '@services/i18n/useI18n'
import type {GolfQuestion} from '@services/shared/records'
import {StyleSheet} from 'react-native'
import type {QuestionRow} from './listRows'
import {useFakeLoader} from './useFakeLoader'
import {usePickingState} from './usePickingState'

type QuestionsListProps = {
  playView: PlayView
  isLive?: boolean
  wageringEntryType?: WageringType
}

/** The open questions of one view, and how to wager on them. */
export function QuestionsList({
  playView,
  isLive = false,
  wageringEntryType = 'wagering',
}: QuestionsListProps) {
  const contestId = useRedux(selectCurrentContestId)
  const {roundIndex} = useRedux(selectCurrentContestExtendedFields)
  // The label is the view's own name, and the read further down uses the same label and round, so
  // both speak of the same questions.
  const questions = useReduxWith(selectAnswerableQuestions, {
    label: playView,
    roundIndex,
  })
  // Both read hooks are called in either mode, since hooks may not depend on a condition; the mode
  // only decides which result is waited for.
  const liveRead = useLiveQuestions({joins: true})
  // Not needed for live questions, so it is switched off there.
  const read = useQuestionsByLabel({
    contestId,
    label: playView,
    roundIndex,
    enabled: !isLive,
  })

  // Questions already in the store are held back while the read by label is loading, so the list
  // does not start with a part of them.
  if (questions.length === 0 || read.isLoading) {
    return (
      <OnceRead of={isLive ? liveRead : read}>
        <NoQuestionsAvailable isLive={isLive} />
      </OnceRead>
    )
  }
  const shown = {questions, type: wageringEntryType}
  return isLive ? (
    <LiveQuestions {...shown} />
  ) : (
    <PreLiveQuestions {...shown} playView={playView} />
  )
}

type ShownProps = {
  playView: PlayView
  questions: GolfQuestion[]
  type: WageringType
}

function PreLiveQuestions(props: ShownProps) {
  // Both hooks stand before the early return for the spinner, so that their order is the same in
  // each render.
  const {picking, list, rows} = usePickingState(props)
  const isComingIn = useFakeLoader()
  if (isComingIn) return <Spinner />

  // The rows take the balance, the open choice and the searches from here through usePicking, so
  // they must be drawn inside it.
  return (
    <PickingContext value={picking}>
      <List
        ref={list}
        contentStyle={styles.content}
        estimatedRowSize={rows[0]?.kind === 'search' ? 74 : 200}
        gap={space.line}
        header={<ListTitle playView={props.playView} />}
        renderRow={drawRow}
        rowKey={keyOf}
        rowType={kindOf}
        rows={rows}
        style={styles.list}
      />
    </PickingContext>
  )
}

/**
 * Golfers are keyed by their choice's id, the "nobody" row by the question's id with "-nobody",
 * and the other rows by the question's id.
 */
const keyOf = ({key}: QuestionRow) => key
const kindOf = ({kind}: QuestionRow) => kind

// With its own key a row starts anew where a phone uses another one's place.
function drawRow(row: QuestionRow) {
  const {key, question, index} = row
  // React keeps key to itself, so a picker that has to name its row, as adjustScroll asks for,
  // gets it a second time as rowKey.
  const place = {question, rowKey: key}
  // The switch on row.kind narrows the type: only a golfer's row has a choice. A new kind in
  // QuestionRow needs a case here.
  switch (row.kind) {
    case 'search':
      return <EventWinnerWagering key={key} question={question} />
    case 'nobody':
      return (
        <PeltoText
          key={key}
          i18nKey="pickSelection.nobodyFound"
          style={styles.nobody}
        />
      )
    case 'golfer':
      return <EventWinnerChoice key={key} {...place} choice={row.choice} />
    case 'matchup':
      return <MatchupWagering key={key} {...place} index={index} />
    case 'generic':
      return <GenericMultipleChoiceWagering key={key} {...place} />
  }
}

function ListTitle({playView}: {playView: PlayView}) {
  const i18n = useI18n()
  const {roundIndex} = useRedux(selectCurrentContestExtendedFields)
  const roundText = i18n.t('wagering.roundText', {roundIndex})
  // For the view "props" the key is "wagering.props.shortTitle". Not each view needs such a text;
  // without one the title is empty instead of showing the raw key.
  const title = `wagering.${playView}.shortTitle`
  return (
    <SomewhatUnderlinedHeader
      barDenom={2}
      textStyle={styles.title}
      title={i18n.exists(title) ? i18n.t(title, {roundText}) : ''}
    />
  )
}

const styles = StyleSheet.create({
  list: {flex: 1},
  content: {paddingBottom: space.edge, paddingHorizontal: space.listEdge},
  title: {fontSize: wp(7.25)},
  nobody: {...text.body, textAlign: 'center'},
})
