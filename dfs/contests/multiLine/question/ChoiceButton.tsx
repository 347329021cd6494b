/*
 * Draws one choice as a button and builds both its visible text and its spoken label from the same
 * title, with multiplier and type filled in. A press hands the choice to the caller and then
 * reports the press. The component is memoised, so unchanged props spare it a redraw when its
 * parent draws.
 */
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {convertMinimalToI18NType} from '@dfs/errors/messages'
import type {
  CompactChoice,
  CompactText,
  MinimalQuestion,
} from '@dfs/services/clientBackend/multiLine'
import type {I18NType} from '@dfs/setup/hostTypes'
import type {ContestView} from '@dfs/store/slices/pickEm'
import {useI18nService} from '@dfs/useCases/useService'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {whetherChosen} from '@platform/primitives/whetherChosen'
import {memo} from 'react'
import {spokenText} from './spokenText'
import {styles} from './styles'

const TITLES = 'pickSelection.choiceTitles.multiLine'
/**
 * Last resort for a question that brings no choice titles of its own.
 */
const REGULAR: CompactText = {k: [`${TITLES}.regular`]}

/** One side of a line. A pick on the other side leaves it as it is. */
export const ChoiceButton = memo(function ChoiceButton({
  choice: [choiceId, type, multiplier],
  player,
  question,
  title,
  contestRenderType,
  isPicked,
  isCoverage,
  pickedAt,
  onSelect,
  onSelection,
}: {
  choice: CompactChoice
  player?: CompactText
  question: MinimalQuestion
  title: CompactText
  contestRenderType: ContestView['contestRenderType']
  isPicked: boolean
  isCoverage: boolean
  /** What the choice paid when it was picked. */
  pickedAt?: number
  onSelect: (choice: {choiceId: string; multiplier: number}) => void
  onSelection?: () => void
}) {
  const i18nService = useI18nService()
  const labelOf = (text: CompactText | undefined) =>
    spokenText(
      i18nService.tSSR(convertMinimalToI18NType<I18NType | undefined>(text)),
    )
  // The title for this choice's type goes first, then the question's common one, then the regular
  // one.
  const {k, o} = question.choiceTitlesByType?.[type] ?? question.cT ?? REGULAR
  // multiplier and type follow the spread, so they win over options of the same name. A choice
  // picked at 2 still shows 2 when it now pays 1.8; without pickedAt, or with 0, the current
  // multiplier is shown.
  const text = {
    k,
    o: {
      ...o,
      multiplier: pickedAt || multiplier,
      type: `${TITLES}.${type}-${contestRenderType}`,
    },
  }
  // The bare type is the second key, a fallback for a type without a title.
  const side = i18nService.t([`pickSelection.choiceTitles.${type}`, type])
  const written = labelOf(text)
  return (
    <PressableOpacity
      accessibilityLabel={[
        labelOf(player),
        side,
        labelOf(title),
        // A wheel's choices say only their side.
        written === side ? '' : written,
      ]
        .join(' ')
        .trim()}
      {...whetherChosen(isPicked)}
      style={[
        styles.choice,
        isCoverage && styles.coverageChoice,
        question.isPromo && styles.promoChoice,
        isPicked && (isCoverage ? styles.coverage : styles.picked),
      ]}
      onPress={() => {
        // The current multiplier is passed on, even while the button shows the one from pickedAt.
        onSelect({choiceId, multiplier})
        onSelection?.()
      }}
    >
      <TextWrapper
        interceptTouch
        {...convertMinimalToI18NType(text)}
        style={[styles.choiceText, question.isPromo && styles.reward]}
        alternateStyle={question.isPromo ? styles.reward : styles.side}
        italicsStyle={styles.former}
      />
    </PressableOpacity>
  )
})
