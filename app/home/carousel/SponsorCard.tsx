import {useConfig} from '@app/config/useConfig'
import type {ClientAdSpots} from '@app/constants/variants'
import {type SponsorPlacement, SponsorUtil} from '@app/domain/sponsors'
import {useNewestPlacement} from '@app/loading/useNewestPlacement'
import {DeepLinkImage} from '@app/ui/DeepLinkImage'
import {StyleUtil} from '@app/ui/StyleUtil'
import {Picture} from '@platform/picture'
import {StyleSheet, View} from 'react-native'

/** An advertisement among the home cards. */
export function SponsorCard({
  ad,
  spot,
}: {
  ad: SponsorPlacement
  spot: ClientAdSpots
}) {
  const config = useConfig()
  useNewestPlacement(spot)
  if (!ad.data?.assets?.length) return null
  return (
    <DeepLinkImage
      url={SponsorUtil.getClickThroughUrlFromAd(ad, config)}
      label="Sponsor"
      image={
        <View
          style={StyleUtil.advertisementBackgroundStyleConcatenation(
            styles.card,
            ad,
          )}
        >
          <Picture
            source={SponsorUtil.getImageUrlFromAd(ad, config)}
            style={StyleSheet.absoluteFill}
          />
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({
  card: {borderRadius: 15, height: '100%', overflow: 'hidden', width: '100%'},
})
