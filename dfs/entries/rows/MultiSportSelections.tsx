/*
 * Lists the answers of a multi-sport entry as numbered cards that open one by one. Each row holds
 * its own expanded flag, so several can be open at once and the list itself keeps no state. A
 * closed card shows the question with the player's answer; an open one moves the answer into a
 * panel below, next to the correct choice and the points. Cancellation adds a badge in both places
 * and blanks the correct choice.
 */
import {EntryIndicator} from '@dfs/enums/entries'
import {MultiSportAnswer, MultiSportSummaryChoice} from '@dfs/icons/multiSport'
import type {MultiSportSelection} from '@dfs/store/records'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {useState} from 'react'
import {
  LayoutAnimation,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'

/** The answers of a free entry; each opens to show the right one. */
export function MultiSportSelections({
  selections = [],
}: {
  selections?: readonly MultiSportSelection[]
}) {
  // The number is the position in the list counted from one, but the key is the question's id, so
  // an open row stays with its question if the order changes.
  return selections.map((selection, index) => (
    <MultiSportRow
      key={selection.questionId}
      selection={selection}
      label={String(index + 1)}
    />
  ))
}

function MultiSportRow({
  selection,
  label,
}: {
  selection: MultiSportSelection
  label: string
}) {
  const i18nService = useI18nService()
  const [isExpanded, setIsExpanded] = useState(false)
  const {trackingTitle = '', selectionTitle = '', isCorrect} = selection
  // A canceled question has no right answer to show, so the panel gets an empty string in its
  // place, while its points are still passed on.
  const isCanceled = selection.indicator === EntryIndicator.canceled
  // Closed, the title reads like "Winner: Ada"; open, it is just "Winner", because the panel then
  // carries the answer. The card's lower corners become square at the same time, so that the panel
  // joins it. The animation has to be set up before the flag changes, as it applies to the next
  // layout only.
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isExpanded}
        onPress={() => {
          LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
          setIsExpanded(!isExpanded)
        }}
      >
        <MultiSportSummaryChoice
          width={scaledWidth(340)}
          label={label}
          borderBottomRadius={isExpanded ? 0 : undefined}
        />
        <View style={styles.words}>
          <Text
            numberOfLines={2}
            style={[styles.title, isCorrect && styles.correct]}
          >
            {isExpanded ? trackingTitle : `${trackingTitle}: ${selectionTitle}`}
          </Text>
          <Text style={styles.scoring}>
            {i18nService.tSSR(selection.scoring)}
          </Text>
        </View>
        {isCanceled && <Canceled style={styles.corner} />}
      </Pressable>
      {isExpanded && (
        <View style={styles.panel}>
          <MultiSportAnswer
            width={scaledWidth(312)}
            title={selectionTitle}
            answer={
              isCanceled ? '' : i18nService.tSSR(selection.correctChoiceTitle)
            }
            points={i18nService.tSSR(selection.points)}
          />
          {isCanceled && <Canceled style={styles.answerBadge} />}
        </View>
      )}
    </View>
  )
}

/**
 * The badge style makes it absolute, so it takes no room in the layout. The style passed in is
 * meant to supply only the place.
 */
function Canceled({style}: {style: StyleProp<ViewStyle>}) {
  const i18nService = useI18nService()
  return (
    <View style={[styles.badge, style]}>
      <Text style={styles.badgeText}>
        {i18nService.t('entries.pickEm.canceledQuestion')}
      </Text>
    </View>
  )
}

/**
 * The words lie over the drawn card, so they need the absolute fill, and left: 60 keeps them clear
 * of the number. In the panel, the badge gets only a top offset and is centred across by the
 * panel's alignItems. That offset of 92 is tied to how MultiSportAnswer is laid out and has to
 * follow it.
 */
const styles = StyleSheet.create({
  row: {alignItems: 'center', marginBottom: scaledWidth(12)},
  // Beside the number on the card.
  words: {
    ...StyleSheet.absoluteFill,
    left: scaledWidth(60),
    right: scaledWidth(10),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaledWidth(8),
  },
  title: {
    ...Typography.SUB_TITLE,
    flex: 1,
    fontSize: scaledWidth(14),
    lineHeight: scaledWidth(18),
    textAlign: 'left',
    color: COLORS.TERTIARY_TEXT,
  },
  correct: {color: COLORS.SUCCESS},
  scoring: {...Typography.BODY, color: COLORS.TERTIARY_TEXT},
  badge: {
    position: 'absolute',
    paddingVertical: scaledWidth(2),
    paddingHorizontal: scaledWidth(6),
    borderRadius: scaledWidth(2),
    backgroundColor: COLORS.ERROR_ON_DARK,
  },
  badgeText: Typography.LABEL,
  corner: {top: 0, right: 0},
  panel: {
    alignItems: 'center',
    width: scaledWidth(339),
    paddingVertical: scaledWidth(12),
    borderBottomLeftRadius: scaledWidth(7.5),
    borderBottomRightRadius: scaledWidth(7.5),
    backgroundColor: COLORS.BASE_SURFACE,
  },
  answerBadge: {top: scaledWidth(92)},
})
