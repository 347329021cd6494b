/*
 * Draws the sides of one line and ties them to the stored pick. The pick is read by contest and
 * question, and the same pair goes to the hook that records a new one, so both concern the same
 * entry. Reading it here rather than in the parent keeps a pick from redrawing the whole question.
 * Without a line there are no buttons.
 */
import type {
  CompactChoice,
  CompactText,
  MinimalQuestion,
} from '@dfs/services/clientBackend/multiLine'
import {useSelected} from '@dfs/store'
import type {ContestView} from '@dfs/store/slices/pickEm'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useMakePickEmSelection} from '@dfs/useCases/contests/useMakePickEmSelection'
import {isDefined} from '@platform/values/isDefined'
import {useMemo} from 'react'
import {View} from 'react-native'
import type {PlayerSection} from '../section/sectionRows'
import {ChoiceButton} from './ChoiceButton'
import {LockIcon} from './LockIcon'
import {selectPick} from './selectPick'
import {styles} from './styles'

/** The sides of one line. */
export function Choices({
  section,
  question,
  contest,
  line,
  title,
  keys,
  hasLocks,
  onSelection,
}: {
  section: PlayerSection
  question: MinimalQuestion
  contest: ContestView
  line?: MinimalQuestion['c'][number]
  title: CompactText
  keys: string[]
  /** A line with one side shows a lock in place of the other. */
  hasLocks: boolean
  onSelection?: () => void
}) {
  const questionId = question._id
  const pick = useSelected(selectPick, {...contest, questionId})
  // Holds the section with this question as its only one, and stays the same object until either
  // changes.
  const selectionData = useMemo(
    () => ({...section, q: [question]}),
    [section, question],
  )
  const {selectChoice} = useMakePickEmSelection({
    ...contest,
    questionId,
    sportdataKeys: keys,
    selectionData,
  })

  const choices = (line?.c ?? []).filter(isDefined)
  // Set for exactly one choice. With none, or with two, it is undefined and no lock appears.
  const [only] = choices.length === 1 ? choices : []
  // A missing renderDisabledChoice counts as true; only an explicit false hides the lock.
  const hasLock = hasLocks && only && (question.renderDisabledChoice ?? true)
  const lock = (
    <View style={styles.lock}>
      <LockIcon width={scaledWidth(24)} color={COLORS.SECONDARY_TEXT} />
    </View>
  )
  const button = (choice: CompactChoice) => {
    // Once the question has a pick, its other choices get a mask: with 'under' picked, 'over' is
    // covered. The !! turns an empty id into false, as React Native accepts strings only inside
    // Text.
    const [choiceId] = choice
    const isPicked = choiceId === pick.choiceId
    return (
      <View key={choiceId} style={styles.place}>
        <ChoiceButton
          choice={choice}
          player={section.title}
          question={question}
          title={title}
          contestRenderType={contest.contestRenderType}
          isPicked={isPicked}
          isCoverage={pick.isCoverage}
          pickedAt={isPicked ? pick.multiplier : undefined}
          onSelect={selectChoice}
          onSelection={onSelection}
        />
        {!!pick.choiceId && !isPicked && <View style={styles.choiceMask} />}
      </View>
    )
  }
  // The lock takes the missing side's place: after a lone 'over', before any other lone choice.
  return (
    <View style={styles.choices}>
      {hasLock && only[1] !== 'over' && lock}
      {choices.map(button)}
      {hasLock && only[1] === 'over' && lock}
    </View>
  )
}
