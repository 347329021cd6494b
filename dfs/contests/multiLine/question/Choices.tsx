import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {convertMinimalToI18NType} from '@dfs/errors/messages'
import type {
  CompactChoice,
  CompactText,
  MinimalQuestion,
} from '@dfs/services/clientBackend/multiLine'
import type {I18NType} from '@dfs/setup/hostTypes'
import type {ContestView} from '@dfs/store/slices/pickEm'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useMakePickEmSelection} from '@dfs/useCases/contests/useMakePickEmSelection'
import {useI18nService} from '@dfs/useCases/useService'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {whetherChosen} from '@platform/primitives/whetherChosen'
import {isDefined} from '@platform/values/isDefined'
import {useMemo} from 'react'
import {View} from 'react-native'
import type {PlayerSection} from '../section/sectionRows'
import {LockIcon} from './LockIcon'
import type {Pick} from './selectPick'
import {spokenText} from './spokenText'
import {styles} from './styles'

const TITLES = 'pickSelection.choiceTitles.multiLine'
const REGULAR: CompactText = {k: [`${TITLES}.regular`]}

/** The sides of one line. */
export function Choices({
  section,
  question,
  contest,
  line,
  title,
  keys,
  pick,
  hasLocks,
  onSelection,
}: {
  section: PlayerSection
  question: MinimalQuestion
  contest: ContestView
  line?: MinimalQuestion['c'][number]
  title: CompactText
  keys: string[]
  pick: Pick
  /** A line with one side shows a lock in place of the other. */
  hasLocks: boolean
  onSelection?: () => void
}) {
  const i18nService = useI18nService()
  const selectionData = useMemo(
    () => ({...section, q: [question]}),
    [section, question],
  )
  const {selectChoice} = useMakePickEmSelection({
    ...contest,
    questionId: question._id,
    sportdataKeys: keys,
    selectionData,
  })

  const choices = (line?.c ?? []).filter(isDefined)
  const [only] = choices.length === 1 ? choices : []
  const hasLock = hasLocks && only && (question.renderDisabledChoice ?? true)
  const lock = (
    <View style={styles.lock}>
      <LockIcon width={scaledWidth(24)} color={COLORS.SECONDARY_TEXT} />
    </View>
  )
  const labelOf = (text: typeof section.title) =>
    spokenText(
      i18nService.tSSR(convertMinimalToI18NType<I18NType | undefined>(text)),
    )

  const button = ([choiceId, type, multiplier]: CompactChoice) => {
    const isPicked = choiceId === pick.choiceId
    const {k, o} = question.choiceTitlesByType?.[type] ?? question.cT ?? REGULAR
    const text = {
      k,
      o: {
        ...o,
        multiplier: (isPicked && pick.multiplier) || multiplier,
        type: `${TITLES}.${type}-${contest.contestRenderType}`,
      },
    }
    const side = i18nService.t([`pickSelection.choiceTitles.${type}`, type])
    const written = labelOf(text)
    return (
      <View key={choiceId} style={styles.place}>
        <PressableOpacity
          accessibilityLabel={[
            labelOf(section.title),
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
            pick.isCoverage && styles.coverageChoice,
            question.isPromo && styles.promoChoice,
            isPicked && (pick.isCoverage ? styles.coverage : styles.picked),
          ]}
          onPress={() => {
            selectChoice({choiceId, multiplier})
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
        {!!pick.choiceId && !isPicked && <View style={styles.choiceMask} />}
      </View>
    )
  }
  return (
    <View style={styles.choices}>
      {hasLock && only[1] !== 'over' && lock}
      {choices.map(button)}
      {hasLock && only[1] === 'over' && lock}
    </View>
  )
}
