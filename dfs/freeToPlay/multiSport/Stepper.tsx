/*
 * Draws the steps of a contest as circles joined by lines, with a check mark in those that are
 * completed and a number-like label in the rest. The parent owns the active index and learns of
 * presses through `onPress`. Circle colours follow each step on its own, while line colours follow
 * the first step still open.
 */
import {SuccessIcon} from '@dfs/icons/messages'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {whetherChosen} from '@platform/primitives/whetherChosen'
import {Fragment} from 'react'
import {StyleSheet, View} from 'react-native'
import {nextOpen, type Step} from './steps'

/** A row of numbered circles: which steps are done, and the way to each. */
export function Stepper({
  options,
  activeIndex,
  onPress,
  circleWidth = 24,
  lineHeight = 3,
  lineWidth,
}: {
  options: readonly Step[]
  activeIndex: number
  onPress: (index: number) => void
  /** The sizes are the design's. */
  circleWidth?: number
  lineHeight?: number
  /** As long as the window allows unless given. */
  lineWidth?: number
}) {
  const i18nService = useI18nService()
  const circle = scaledWidth(circleWidth)
  const line = scaledWidth(lineHeight)
  // Shares what the circles leave of 90% of the width among the steps. With 350 to fill and five
  // circles of 24, each line gets (350 - 120) / 5 = 46. Only four lines are drawn, so the row
  // takes 304 and stays within the limit.
  const length = lineWidth
    ? scaledWidth(lineWidth)
    : (wp(90) - options.length * circle) / options.length
  // Lines are dark up to this step. If it is 2, the lines leading to circles 1 and 2 are black and
  // the one to circle 3 is grey; a negative value makes them all black.
  const firstOpen = nextOpen(options)

  // Being active outranks being done: a completed step that is open has the active colour but
  // keeps its check mark.
  const colorOf = (index: number, isDone: boolean) => {
    if (index === activeIndex) return COLORS.ICON_FILL_SECONDARY
    return isDone ? COLORS.BLACK : COLORS.ICON_BACKGROUND
  }
  return (
    <View style={styles.row}>
      {options.map(({label, completed}, index) => (
        <Fragment key={label}>
          {index > 0 && (
            <View
              style={{
                width: length,
                height: line,
                backgroundColor:
                  firstOpen < 0 || index <= firstOpen
                    ? COLORS.BLACK
                    : COLORS.ICON_BACKGROUND,
              }}
            />
          )}
          <PressableOpacity
            accessibilityLabel={i18nService.t('multiSport.questionLabel', {
              label,
            })}
            {...whetherChosen(index === activeIndex)}
            hitSlop={10}
            style={[
              styles.circle,
              {
                width: circle,
                height: circle,
                borderRadius: circle / 2,
                backgroundColor: colorOf(index, completed),
              },
            ]}
            onPress={() => onPress(index)}
          >
            {completed ? (
              <SuccessIcon width={(circle * 7.33) / 12} color={COLORS.WHITE} />
            ) : (
              <Text
                style={[styles.label, index === activeIndex && styles.active]}
              >
                {label}
              </Text>
            )}
          </PressableOpacity>
        </Fragment>
      ))}
    </View>
  )
}

/**
 * Sizes and colours that depend on props or on a step's state are set inline above; only the fixed
 * parts are here.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: scaledWidth(8),
  },
  circle: {alignItems: 'center', justifyContent: 'center'},
  label: Typography.BODY_MEDIUM,
  active: {color: COLORS.WHITE},
})
