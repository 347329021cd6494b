/*
 * Draws a contest as a picture with a title bar below, in a large form or a small one. forTracking
 * picks the form, and with it the tile, picture, foot and title styles. A plain string title is
 * used as it is, any other goes through tSSR, and the result is put into the lobby's title text.
 */
import contestDefault from '@dfs/assets/contestDefault.png'
import {ImageWrapper} from '@dfs/components/ImageWrapper/ImageWrapper'
import type {I18NType} from '@dfs/setup/hostTypes'
import type {ImageDescriptor} from '@dfs/store/records'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import type {ReactNode} from 'react'
import {View} from 'react-native'

/** A contest's picture over its title. */
export function ContestTile({
  image,
  title,
  forTracking = false,
  imageOverlay,
}: {
  image?: ImageDescriptor
  title?: I18NType | string
  /** The small form. */
  forTracking?: boolean
  /**
   * Rendered after the picture and inside its box, so it lies over the picture but not over the
   * title.
   */
  imageOverlay?: ReactNode
}) {
  const i18nService = useI18nService()
  // ImageWrapper gets its width and height from this style as well, so both picture styles must
  // keep the two values.
  const picture = forTracking ? styles.smallImage : styles.image
  // `image` is spread first, so the size, resize mode and fallback set here win over fields of the
  // same name in it.
  return (
    <View style={forTracking ? styles.smallTile : styles.tile}>
      <View style={picture}>
        <ImageWrapper
          {...image}
          width={picture.width}
          height={picture.height}
          resizeMode="cover"
          fallback={contestDefault}
        />
        {imageOverlay}
      </View>
      <View style={forTracking ? styles.smallFoot : styles.foot}>
        <Text style={forTracking ? styles.smallTitle : styles.title}>
          {i18nService.t('lobby.contestTileTitle', {
            title: typeof title === 'string' ? title : i18nService.tSSR(title),
          })}
        </Text>
      </View>
    </View>
  )
}

/** Fills up a row of tiles. No screen uses it. @public */
export const EmptyTile = () => <View style={styles.emptyTile} />

/**
 * Shared by the large tile and EmptyTile, so that a filler takes up the same width and margins as
 * a real tile.
 */
const place = {width: scaledWidth(163), marginVertical: scaledWidth(8)}
/**
 * `as const` keeps 'center' a literal type; as a plain string it would not fit the style types.
 */
const foot = {
  alignItems: 'center',
  justifyContent: 'center',
  padding: scaledWidth(4),
  backgroundColor: COLORS.BASE_SURFACE,
} as const

/**
 * The hidden overflow cuts picture and foot to the tile's round corners. Feet have a minimum
 * height, not a fixed one, so a long title makes its tile higher.
 */
const {styles} = combineStyles({
  defaultStyles: {
    tile: {...place, borderRadius: scaledWidth(3), overflow: 'hidden'},
    emptyTile: place,
    image: {width: scaledWidth(163), height: scaledWidth(176)},
    foot: {...foot, minHeight: scaledWidth(60)},
    title: Typography.BUTTON,

    smallTile: {
      width: scaledWidth(109),
      borderRadius: scaledWidth(3),
      overflow: 'hidden',
    },
    smallImage: {width: scaledWidth(109), height: scaledWidth(117.83)},
    smallFoot: {...foot, minHeight: scaledWidth(41)},
    smallTitle: {
      ...Typography.LABEL,
      textAlign: 'center',
      color: COLORS.PRIMARY_TEXT,
    },
  },
})
