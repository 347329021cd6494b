/*
 * Draws a squad's payout levels as three rows that share one list of steps: thresholds above, a
 * bar with one segment per level, and multipliers below. Each step carries its own left offset, so
 * a threshold and its multiplier line up. Segments are equally wide whatever their thresholds, and
 * each is filled by its own progress. A cancelled entry has no bar, just its result if that is
 * asked for.
 */
import {Indicator} from '@dfs/components/EntryTile/Indicator'
import {EntryIndicator, EntryStatus} from '@dfs/enums/entries'
import type {I18NType} from '@dfs/setup/hostTypes'
import type {SquadLevel} from '@dfs/store/records'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {useId} from 'react'
import {type DimensionValue, View} from 'react-native'
import Svg, {Defs, LinearGradient, Rect, Stop} from 'react-native-svg'
import {filledShare, lastReached} from './squadLevels'
import {styles} from './styles'

/** Where a level's labels begin, with the result beside the bar and without. */
const BESIDE_RESULT: DimensionValue[] = ['29%', '62.5%', '92%']
/**
 * Like the list above, made for exactly three levels.
 */
const FULL_WIDTH: DimensionValue[] = ['30%', '63%', '93%']

/** For any other number of levels: a little before each one's end. */
const placeOf = (index: number, count: number): DimensionValue =>
  `${((index + 1) / count) * 100 - (index === count - 1 ? 7 : 4)}%`

/**
 * Counted in characters of the formatted number, separators included: "100" has three and stays
 * narrow, while "1,000" has five and gets the wider label.
 */
const WIDE_FROM = 4

/** How far a squad is on its way up the payouts. */
export function SquadProgressBar({
  entryStatus,
  levels,
  indicator,
  showIndicator = false,
  title,
}: {
  /**
   * Matters only when closed: the fills then take their final colour.
   */
  entryStatus?: EntryStatus
  levels?: readonly SquadLevel[]
  indicator?: EntryIndicator
  /** Beside the bar. */
  showIndicator?: boolean
  /** The statistic that counts. */
  title?: I18NType
}) {
  const i18nService = useI18nService()
  // Checked before the levels, so a cancelled squad shows its result even when it has none.
  if (indicator === EntryIndicator.canceled) {
    if (!showIndicator) return null
    return (
      <View style={styles.canceled}>
        <Indicator indicator={indicator} />
      </View>
    )
  }
  // An empty list passes this test and draws the title over a bar without segments.
  if (!levels) return null

  const usualPlaces = showIndicator ? BESIDE_RESULT : FULL_WIDTH
  // With four levels placeOf gives 21%, 46%, 71% and 93%: each segment's end less 4, and less 7
  // for the last, whose label needs room before the edge.
  const places =
    levels.length === usualPlaces.length
      ? usualPlaces
      : levels.map((_, index) => placeOf(index, levels.length))
  // Colours the multiplier of the highest reached level alone. With none reached it is -1, which
  // matches no index.
  const reached = lastReached(levels)
  // Formats once for all rows. A level without a threshold shows 0.
  const steps = levels.map((level, index) => ({
    ...level,
    key: `level-${index}`,
    left: places[index],
    threshold: (level.threshold ?? 0).toLocaleString(),
  }))
  return (
    <View style={styles.row}>
      <View style={styles.column}>
        <View style={styles.thresholds}>
          <Text numberOfLines={1} style={styles.title}>
            {i18nService.tSSR(title)}
          </Text>
          {steps.map(({key, left, threshold}) => (
            <Text
              key={key}
              style={[
                styles.threshold,
                threshold.length >= WIDE_FROM && styles.wideThreshold,
                {left},
              ]}
            >
              {threshold}
            </Text>
          ))}
        </View>
        <View style={styles.bar}>
          {steps.map(({key, progress}, index) => (
            <View
              key={key}
              style={[
                styles.segment,
                index === 0 && styles.firstSegment,
                index === levels.length - 1 && styles.lastSegment,
                index > 0 && index < levels.length - 1 && styles.innerSegment,
              ]}
            >
              <Fill
                share={filledShare({progress})}
                isFinal={entryStatus === EntryStatus.closed}
              />
            </View>
          ))}
        </View>
        <View style={styles.multipliers}>
          {steps.map(({key, left, multiplier}, index) => (
            <Text
              key={key}
              style={[
                styles.multiplier,
                index === reached && styles.reachedMultiplier,
                {left},
              ]}
            >
              {i18nService.t('entries.squad.progressBar.multiplier', {
                multiplier,
              })}
            </Text>
          ))}
        </View>
      </View>
      {showIndicator && (
        <View style={styles.result}>
          <Indicator indicator={indicator} />
        </View>
      )}
    </View>
  )
}

/**
 * Fills one segment. The share is a part of that segment, not of the whole bar: 0.4 gives a width
 * of 40%.
 */
function Fill({share, isFinal}: {share: number; isFinal: boolean}) {
  // The gradient is looked up by id, and in a browser that search covers the whole page, so each
  // fill needs an id of its own. As a hook it must come before the early return.
  const glow = useId()
  if (!share) return null
  const width: DimensionValue = `${share * 100}%`
  // A full level, or any progress once the entry is closed, gets the plain success colour; the
  // gradient is for a level still under way.
  if (share === 1 || isFinal) {
    return <View style={[styles.fill, {width}]} />
  }
  return (
    <View style={{width}}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={glow} x1="0" y1="0" x2="1" y2="0">
            <Stop offset="0" stopColor="#FF9900" />
            <Stop offset="0.5" stopColor="#FFC634" />
            <Stop offset="1" stopColor="#FFDE88" />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${glow})`} />
      </Svg>
    </View>
  )
}
