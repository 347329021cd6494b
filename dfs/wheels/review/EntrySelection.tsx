/*
 * Draws one pick as a bar with the player's image, two texts and, if it can be removed, a cross,
 * as well as the empty place for a further pick. `EntrySelection` splits off the promo flag, which
 * decides only about the shadow, and passes the rest on to the bar.
 */
import {FixedShadow} from '@dfs/components/FixedShadow/FixedShadow'
import {isGolf} from '@dfs/components/PlayerImage/college'
import {PlayerImageBar} from '@dfs/components/PlayerImage/PlayerImageBar'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {CloseIcon} from '@dfs/icons/interface'
import type {PlayerImageData} from '@dfs/services/clientBackend/multiLine'
import type {I18NType} from '@dfs/setup/hostTypes'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import {styles} from './selectionStyles'

/**
 * The bar's default width and the placeholder share this, so an empty place is as large as a pick.
 */
const WIDTH = scaledWidth(343)
/**
 * Width divided by height: 343 / 4.035… = 85, so a bar of the default width is 85 units high.
 */
const RATIO = 4.035294117647059

type Props = {
  isPromo: boolean
  playerTitle: I18NType
  questionTitle: I18NType
  /**
   * Goes to the image bar as a whole, while its colour and league also decide how the texts are
   * coloured.
   */
  playerImage: PlayerImageData
  /** Shows a cross that calls it. */
  cancelButton?: () => void
  /**
   * Falls back to `WIDTH`. The height follows from the ratio, so a caller sets only this.
   */
  width?: number
}

/** One pick of an entry for the wheel. */
export function EntrySelection({isPromo, ...pick}: Props) {
  const bar = <WheelsPlayerSectionBar {...pick} />
  return isPromo ? <FixedShadow style={styles.promo}>{bar}</FixedShadow> : bar
}

function WheelsPlayerSectionBar({
  playerTitle,
  questionTitle,
  playerImage,
  cancelButton,
  width = WIDTH,
}: Omit<Props, 'isPromo'>) {
  const i18nService = useI18nService()
  const {color, league} = playerImage
  // A golfer stands before a light ground, others before their team's colour.
  const isLight = !color || isGolf(league)
  // One colour for both texts and the cross. Without a team colour no background is set for the
  // bar, and white would have nothing dark to stand on.
  const ink = isLight ? COLORS.PRIMARY_TEXT : COLORS.WHITE
  return (
    <PlayerImageBar
      {...playerImage}
      width={width}
      aspectRatio={RATIO}
      borderStyle={[styles.bar, !isLight && {backgroundColor: color}]}
    >
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.player, {color: ink}]}>
          {i18nService.tSSR(playerTitle)}
        </Text>
        <Text numberOfLines={2} style={[styles.question, {color: ink}]}>
          {i18nService.tSSR(questionTitle)}
        </Text>
      </View>
      {cancelButton && (
        <PressableOpacity
          accessibilityLabel={i18nService.t('wheels.reviewEntry.removePick')}
          hitSlop={scaledWidth(16)}
          style={styles.cancel}
          onPress={cancelButton}
        >
          <CloseIcon width={scaledWidth(24)} color={ink} />
        </PressableOpacity>
      )}
    </PlayerImageBar>
  )
}

/** Where another pick belongs. */
export function EntrySelectionPlaceholder() {
  // Has no press handler of its own; the review screen wraps it in a pressable that closes the
  // review.
  return (
    <View style={[styles.placeholder, {width: WIDTH, height: WIDTH / RATIO}]}>
      <TextWrapper
        interceptTouch
        i18nKey="wheels.reviewEntry.pickPlaceholder"
        style={styles.placeholderText}
      />
    </View>
  )
}
