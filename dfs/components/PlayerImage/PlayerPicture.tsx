/*
 * Chooses what stands for a player: a jersey or a helmet for the leagues that the two checks
 * accept, otherwise the photo or a default picture. The league is tested before the image, so a
 * player drawn with a jersey or helmet never shows a photo, even if there is one. The form sets
 * the sizes and how a photo fits its box.
 */
import defaultPlayer from '@dfs/assets/defaultPlayerImage.png'
import {ImageWrapper} from '@dfs/components/ImageWrapper/ImageWrapper'
import {ImageType} from '@dfs/enums/interface'
import {BasketballJerseyIcon, HelmetIcon} from '@dfs/icons/players'
import type {PlayerImageData} from '@dfs/services/clientBackend/multiLine'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {Picture} from '@platform/picture'
import {StyleSheet, View} from 'react-native'
import {isBasketball, isFootball} from './college'

type PictureForm = 'normal' | 'compact bar' | 'entry tile'

/**
 * The inset is taken off the width before the helmet is sized; the divisor shrinks the jersey, so
 * a larger one gives a smaller jersey. The satisfies clause makes a form without an entry a type
 * error.
 */
const FORMS = {
  normal: {helmetInset: scaledWidth(40), jerseyDivisor: 2},
  'compact bar': {helmetInset: scaledWidth(30), jerseyDivisor: 2.5},
  'entry tile': {helmetInset: scaledWidth(5), jerseyDivisor: 1},
} satisfies Record<PictureForm, object>

/** The player, or what a college player wears. It fills its parent. */
export function PlayerPicture({
  width,
  aspectRatio,
  form,
  image,
  league,
  color,
  secondaryColor,
  accentColor,
  jerseyNumber,
  fallbackTintColor,
}: Omit<PlayerImageData, 'abbreviation' | 'bottomText'> & {
  width: number
  aspectRatio: number
  form: PictureForm
  fallbackTintColor?: string
}) {
  const {helmetInset, jerseyDivisor} = FORMS[form]
  const number = jerseyNumber || '00'
  // The compact bar shows the whole photo; the other forms fill the box and may crop it.
  const fit = form === 'compact bar' ? 'contain' : 'cover'

  // In the normal form a width of 120 at a ratio of 1.5 gives a jersey 120 / (2 * 1.5) = 40 wide.
  if (isBasketball(league)) {
    return (
      <View style={styles.centred}>
        <BasketballJerseyIcon
          width={width / (jerseyDivisor * aspectRatio)}
          jerseyNumber={number}
          fillColor={color || COLORS.BLACK}
          accentColor={secondaryColor || COLORS.WHITE}
        />
      </View>
    )
  }
  // The colours go on without the black and white that the jersey falls back to, so a missing one
  // is left to HelmetIcon.
  if (isFootball(league)) {
    return (
      <View style={styles.centred}>
        <HelmetIcon
          width={(width - helmetInset) / aspectRatio}
          jerseyNumber={number}
          helmetColor={secondaryColor}
          primaryColor={color}
          facemaskColor={accentColor}
        />
      </View>
    )
  }
  // Without an image there is nothing to load, so the default is drawn directly; ImageWrapper gets
  // the same picture as its fallback.
  if (!image) {
    return <Picture source={defaultPlayer} fit={fit} style={styles.filling} />
  }
  return (
    <ImageWrapper
      type={ImageType.image}
      path={image.path}
      source={image.source}
      width="100%"
      height="100%"
      resizeMode={fit}
      fallback={defaultPlayer}
      fallbackTintColor={fallbackTintColor}
    />
  )
}

const styles = StyleSheet.create({
  centred: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filling: {width: '100%', height: '100%'},
})
