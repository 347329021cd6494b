/*
 * Draws the header advertisement held in the store, behind a thin divider and followed by any
 * children. An asset is chosen first, then its address is worked out with the configuration, and
 * the picture becomes a link only if the advertisement has a target. Without an advertisement or
 * an address nothing is drawn, not even the children or the divider.
 */
import {useConfig} from '@app/config/useConfig'
import {hp, wp} from '@app/domain/screenShares'
import {type SponsorPlacement, SponsorUtil} from '@app/domain/sponsors'
import {useRedux} from '@app/store'
import {Colors} from '@app/theme/Colors'
import {AdvertisementUtil} from '@app/ui/AdvertisementUtil'
import {DeepLinkImage} from '@app/ui/DeepLinkImage'
import {Picture} from '@platform/picture'
import {isDefined} from '@platform/values/isDefined'
import {useI18n} from '@services/i18n/useI18n'
import pick from 'lodash/pick'
import pickBy from 'lodash/pickBy'
import type {ReactNode} from 'react'
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'

type AppHeaderAdvertisementMobileProps = {
  assetStyle?: StyleProp<ImageStyle>
  containerStyle?: StyleProp<ViewStyle>
  /** Of the picture to show; without it, the first one. */
  labelId?: string
  children?: ReactNode
}

/** The sponsor's picture in the title bar. */
export function AppHeaderAdvertisementMobile({
  assetStyle,
  containerStyle,
  labelId,
  children,
}: AppHeaderAdvertisementMobileProps) {
  const i18n = useI18n()
  const config = useConfig()
  const ad = useRedux(
    state => state.sponsor.appHeader,
    AdvertisementUtil.compareAdvertisementsPaths,
  )
  // A labelId that no asset carries leaves this undefined, and the component then renders null; it
  // does not fall back to the first picture.
  const asset = ad?.data?.assets?.find(
    ({labels}) => !labelId || labels?.includes(labelId),
  )
  const url = asset && SponsorUtil.getImageUrlFromAd(ad, config, asset)
  if (!ad || !url) return null

  const {extendedFields} = ad.data ?? {}
  const target = SponsorUtil.getClickThroughUrlFromAd(ad, config)
  const backgroundColor = extendedFields?.backgroundColor
  // Later styles win: the default size gives way to assetStyle, and both give way to what the
  // advertisement itself asks for.
  const picture = (
    <Picture
      source={url}
      fit="contain"
      style={[styles.picture, assetStyle, ownSize(extendedFields)]}
    />
  )
  return (
    <View style={styles.row}>
      <View style={styles.divider} />
      <View style={[containerStyle, backgroundColor && {backgroundColor}]}>
        {target ? (
          <DeepLinkImage
            url={target}
            image={picture}
            label={i18n.t('words.sponsor')}
          />
        ) : (
          picture
        )}
        {children}
      </View>
    </View>
  )
}

type Extras = NonNullable<SponsorPlacement['data']>['extendedFields']

/**
 * Undefined fields are dropped because, late in a style list, they would wipe out the size set
 * before them. So {height: 30, width: undefined, backgroundColor: 'red'} becomes {height: 30}, and
 * the earlier width stays. Missing extras give an empty style.
 */
const ownSize = (extras: Extras): ImageStyle =>
  pickBy(pick(extras, ['height', 'width', 'aspectRatio']), isDefined)

const styles = StyleSheet.create({
  row: {alignItems: 'center', flexDirection: 'row'},
  divider: {
    alignSelf: 'stretch',
    backgroundColor: Colors.borderGray,
    marginHorizontal: 10,
    marginVertical: 4,
    width: 1,
  },
  picture: {height: hp(3.8), width: wp(38.5)},
})
