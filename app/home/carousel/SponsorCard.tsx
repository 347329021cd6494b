/*
 * Draws one sponsor placement as a picture that links to the address derived from the ad and the
 * config. Its spot goes to useNewestPlacement on each render, whether or not there is anything to
 * draw.
 */
import {useConfig} from '@app/config/useConfig'
import type {ClientAdSpots} from '@app/constants/variants'
import {type SponsorPlacement, SponsorUtil} from '@app/domain/sponsors'
import {useNewestPlacement} from '@app/loading/useNewestPlacement'
import {DeepLinkImage} from '@app/ui/DeepLinkImage'
import {StyleUtil} from '@app/ui/StyleUtil'
import {Picture} from '@platform/picture'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet} from 'react-native'

/** An advertisement among the home cards. */
export function SponsorCard({
  ad,
  spot,
}: {
  ad: SponsorPlacement
  spot: ClientAdSpots
}) {
  const i18n = useI18n()
  const config = useConfig()
  useNewestPlacement(spot)
  // Stands below the hooks, since React needs the same hooks in each render. Without data, or with
  // an empty list of assets, the card draws nothing.
  if (!ad.data?.assets?.length) return null
  return (
    <DeepLinkImage
      url={SponsorUtil.getClickThroughUrlFromAd(ad, config)}
      label={i18n.t('words.sponsor')}
      style={StyleUtil.advertisementBackgroundStyleConcatenation(
        styles.card,
        ad,
      )}
      image={
        <Picture
          source={SponsorUtil.getImageUrlFromAd(ad, config)}
          style={StyleSheet.absoluteFill}
        />
      }
    />
  )
}

const styles = StyleSheet.create({
  card: {borderRadius: 15, flex: 1, overflow: 'hidden'},
})
