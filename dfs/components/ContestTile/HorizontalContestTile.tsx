/*
 * Draws a contest's picture and lays its facts over it: entry count, countdown or live mark,
 * prizes, subtitle and a call to play. Each is left out when its data is missing. prizeLines
 * decides what is said of the prizes and PrizeText draws it; LockTime follows the clock for its
 * corner alone.
 */
import contestFallback from '@dfs/assets/horizontal_contest_fallback.png'
import {hasPassed, timeLeft} from '@dfs/components/CountdownTimer/timeLeft'
import {ImageWrapper} from '@dfs/components/ImageWrapper/ImageWrapper'
import {ContestTypes} from '@dfs/enums/contests'
import {UsersIcon} from '@dfs/icons/game'
import type {ImageDescriptor} from '@dfs/store/records'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {useNow} from '@platform/clock/useNow'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import {FTPInjectedText} from './FTPInjectedText'
import {PrizeText} from './PrizeText'
import {type ContestPrize, prizeLines} from './prizeLines'
import {styles} from './styles'

const DAYS_FROM_HOURS = 48

type ContestTileProps = {
  image?: ImageDescriptor
  /**
   * Zero is shown; only a missing count hides the corner.
   */
  entriesCount?: number
  /** When entries close. */
  lockTime?: string
  prize?: readonly ContestPrize[]
  subtitle?: string
  /** As wide as the screen. */
  isHero?: boolean
  type?: string
  /**
   * Needed for the call to play, which appears on a hero of the pick'em type alone.
   */
  contestId?: string
  onPress?: () => void
}

/** One contest on its picture. */
export function HorizontalContestTile({
  image,
  entriesCount,
  lockTime,
  prize,
  subtitle,
  isHero = false,
  type,
  contestId,
  onPress,
}: ContestTileProps) {
  // Undefined when there is neither a jackpot nor a tournament prize, and then no prize text is
  // drawn.
  const prizes = prizeLines({prizes: prize, isHero, contestType: type})
  // The picture comes first because later siblings are drawn over it. The `!!` turns strings into
  // booleans, as an empty string left among a View's children is not allowed outside a Text.
  return (
    <PressableOpacity onPress={onPress} style={isHero && styles.filling}>
      <View style={isHero ? styles.hero : styles.tile}>
        <ImageWrapper
          {...image}
          width="100%"
          height="100%"
          resizeMode="cover"
          fallback={contestFallback}
        />
        {typeof entriesCount === 'number' && (
          <View style={styles.entries}>
            <UsersIcon
              width={scaledWidth(14.69)}
              color={COLORS.TERTIARY_TEXT}
            />
            <Text style={styles.text}>{entriesCount.toLocaleString()}</Text>
          </View>
        )}
        {!!lockTime && <LockTime lockTime={lockTime} />}
        {prizes && <PrizeText {...prizes} />}
        {!!subtitle && (
          <Text numberOfLines={1} style={[styles.text, styles.subtitle]}>
            {subtitle}
          </Text>
        )}
        {isHero && type === ContestTypes.pickEm && !!contestId && (
          <FTPInjectedText contestId={contestId} />
        )}
      </View>
    </PressableOpacity>
  )
}

/**
 * A component of its own so that a tick of useNow redraws this corner and not the whole tile with
 * its picture.
 */
function LockTime({lockTime}: {lockTime: string}) {
  const i18nService = useI18nService()
  const now = useNow()
  // Asked first, so a time that has passed never reaches timeLeft. With entries closing in five
  // seconds the corner reads 00:00:05, and the live mark once they have passed.
  if (hasPassed(lockTime, now)) {
    return (
      <View style={[styles.corner, styles.live]}>
        <Text style={styles.liveText}>
          {i18nService.t('entries.indicators.live')}
        </Text>
      </View>
    )
  }
  return (
    <View style={[styles.corner, styles.countdown]}>
      <Text style={styles.text}>
        {timeLeft(lockTime, now, DAYS_FROM_HOURS)}
      </Text>
    </View>
  )
}
