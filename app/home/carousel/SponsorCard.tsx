import {useConfig} from '@app/config/useConfig'
import type {ClientAdSpots} from '@app/constants/variants'
import {type SponsorPlacement, SponsorUtil} from '@app/domain/sponsors'
import {sponsorsQuery} from '@app/loading/cardQueries'
import {useGolfDispatch} from '@app/store'
import {fetchSponsorPlacements} from '@app/store/thunks/sponsors'
import {DeepLinkImage} from '@app/ui/DeepLinkImage'
import {StyleUtil} from '@app/ui/StyleUtil'
import {start} from '@platform/async/start'
import {Picture} from '@platform/picture'
import {useFocusEffect} from '@react-navigation/native'
import {useCallback} from 'react'
import {StyleSheet, View} from 'react-native'

/** An advertisement among the home cards. */
export function SponsorCard({
  ad,
  spot,
}: {
  ad: SponsorPlacement
  spot: ClientAdSpots
}) {
  const dispatch = useGolfDispatch()
  const config = useConfig()
  const url = config?.defaults?.urls?.clientBackend
  useFocusEffect(
    useCallback(() => {
      if (!url) return
      const query = {...sponsorsQuery(config, url), sponsorPlacement: spot}
      start(dispatch(fetchSponsorPlacements(query)))
    }, [dispatch, config, url, spot]),
  )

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
