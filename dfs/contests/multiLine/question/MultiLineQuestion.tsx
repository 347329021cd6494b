/*
 * Lays out one question as a row with its title, help on the statistic, its choices and a button
 * to further lines. The line and value to show are selected from the store and feed both title and
 * choices. The button opens a drawer whose rows are this same component, given one line each.
 * Picks and blocking are read in small children, which keeps the row itself from being drawn
 * again.
 */
import {FixedShadow} from '@dfs/components/FixedShadow/FixedShadow'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {QuestionStatus} from '@dfs/enums/questions'
import {convertMinimalToI18NType} from '@dfs/errors/messages'
import {showDrawer} from '@dfs/navigation/showDrawer'
import type {MinimalQuestion} from '@dfs/services/clientBackend/multiLine'
import {useSelected} from '@dfs/store'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {memo, useMemo} from 'react'
import {Pressable, type StyleProp, View, type ViewStyle} from 'react-native'
import type {PlayerSection} from '../section/sectionRows'
import {AltProjectionIndicator} from './AltProjectionIndicator'
import {Choices} from './Choices'
import {canManage, openManagement} from './openManagement'
import {sportdataKeysOf, withLine} from './question'
import {rowHeight} from './rowHeight'
import {StatPopupContent} from './StatPopupContent'
import {selectIsBlocked, selectShownLine} from './selectPick'
import {styles} from './styles'

export type MultiLineQuestionProps = {
  section: PlayerSection
  question: MinimalQuestion
  contestId: string
  contestRenderType?: ContestRenderTypes
  /** That the caller lists questions of. */
  status?: QuestionStatus
  /**
   * Puts the last-row style on the row, its mask and the promotion's shadow alike, so that the
   * three match.
   */
  isLastItem?: boolean
  /** Shows the line that was picked in place of the current one. */
  renderSelection?: boolean
  /**
   * Leaves out the button to other lines and the locks.
   */
  forSummary?: boolean
  /**
   * Wraps the row in the promotion's shadow and leaves out the locks.
   */
  promoSection?: boolean
  /** After each press on a choice, whatever became of it. */
  onSelection?: () => void
}

/** One question about a player and its choices. A pick draws only the choices anew. */
export const MultiLineQuestion = memo(function MultiLineQuestion({
  section,
  question,
  contestId,
  contestRenderType = ContestRenderTypes.multiLine,
  status = QuestionStatus.available,
  isLastItem = false,
  renderSelection = true,
  forSummary = false,
  promoSection = false,
  onSelection,
}: MultiLineQuestionProps) {
  const i18nService = useI18nService()
  const contest = {contestId, contestRenderType}
  // A pick on the line already shown gives an equal result. With 20.5 current, a pick on 20.5
  // changes nothing here, while one on 22.5 changes both line and title.
  const {line, value} = useSelected(selectShownLine, {
    ...contest,
    question,
    isPickShown: renderSelection,
  })
  // Uses value and not line.l, because the two can differ: when the current line has gone, the
  // first line is shown while the title keeps its own number.
  const title = withLine(question.qT, value)
  // What a pick of this question claims, such as its player. Choices passes the keys on with a
  // pick and Dimmer looks for them among the other picks, so both need the same list.
  const keys = useMemo(
    () => sportdataKeysOf(section, question, {contestRenderType}),
    [section, question, contestRenderType],
  )

  const openLines = () => {
    const isWheel = contestRenderType === ContestRenderTypes.wheels
    // Only the wheel's type has to be passed, as the overlay takes multiLine by default.
    showDrawer({
      name: NAVIGATION_SCREENS.MULTI_LINE.PROJECTIONS_OVERLAY,
      passProps: {
        contestId,
        section,
        question,
        status,
        // Or the pick would land in the other contest's record.
        ...(isWheel && {contestRenderType}),
      },
    })
  }

  // A row in the drawer has a single line and so doesn't offer the drawer again. Dimmer stands
  // last because later siblings are drawn over earlier ones.
  const content = (
    <>
      {question.c.length > 1 && !forSummary && (
        <PressableOpacity
          accessibilityLabel={i18nService.t(
            'multiLine.pickSelection.alternateProjections',
          )}
          hitSlop={scaledWidth(10)}
          onPress={openLines}
        >
          <AltProjectionIndicator
            width={scaledWidth(22)}
            color={COLORS.PRIMARY_TEXT}
          />
        </PressableOpacity>
      )}
      <View style={styles.heading}>
        <TextWrapper
          {...convertMinimalToI18NType(title)}
          style={styles.title}
          alternateStyle={question.isPromo ? styles.reward : styles.emphasis}
          italicsStyle={styles.former}
        />
        <StatPopupContent statPopup={question.statPopup} />
      </View>
      <Choices
        section={section}
        question={question}
        contest={contest}
        line={line}
        title={title}
        keys={keys}
        hasLocks={!renderSelection && !promoSection && !forSummary}
        onSelection={onSelection}
      />
      <Dimmer
        blocked={{contest, question, keys, line}}
        style={isLastItem && styles.lastRow}
      />
    </>
  )
  const style = [
    styles.row,
    {height: rowHeight(section.periodClassifier)},
    isLastItem && styles.lastRow,
  ]
  // A long press opens the management only where canManage holds and picks are shown, so not from
  // the drawer of lines. With accessible left on, a screen reader would take the row as one
  // element and not reach the choices inside.
  const row =
    canManage && renderSelection ? (
      <Pressable
        accessible={false}
        style={style}
        onLongPress={() =>
          openManagement({section, question, contestId, status})
        }
      >
        {content}
      </Pressable>
    ) : (
      <View style={style}>{content}</View>
    )
  return promoSection ? (
    <FixedShadow style={[styles.promo, isLastItem && styles.lastRow]}>
      {row}
    </FixedShadow>
  ) : (
    row
  )
})

/** Only this is drawn when a pick elsewhere blocks the question, or frees it. */
function Dimmer({
  blocked,
  style,
}: {
  /**
   * Taken from the selector's signature, so the two can't drift apart.
   */
  blocked: Parameters<typeof selectIsBlocked>[0]
  style: StyleProp<ViewStyle>
}) {
  // A question is also blocked on a line other than the picked one. In the drawer, a pick on 20.5
  // therefore dims the rows for 18.5 and 22.5.
  const isBlocked = useSelected(selectIsBlocked, blocked)
  return isBlocked && <View style={[styles.mask, style]} />
}
