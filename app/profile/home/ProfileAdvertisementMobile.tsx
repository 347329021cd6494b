/*
 * Shows the profile's sponsor as a picture that links to its page, and asks for fresh placements
 * when the screen gains focus. What is drawn comes from the store alone, and the request is
 * dispatched as a thunk whose result isn't read here. Without an ad in the store no request is
 * sent from here, so the first one has to get there by another way.
 */
import {useConfig} from '@app/config/useConfig'
import {ClientAdSpots} from '@app/constants/variants'
import {SponsorUtil} from '@app/domain/sponsors'
import {sponsorsQuery} from '@app/loading/cardQueries'
import {useGolfDispatch, useRedux} from '@app/store'
import {fetchSponsorPlacements} from '@app/store/thunks/sponsors'
import {AdvertisementUtil} from '@app/ui/AdvertisementUtil'
import {DeepLinkImage} from '@app/ui/DeepLinkImage'
import {StyleUtil} from '@app/ui/StyleUtil'
import {start} from '@platform/async/start'
import {Picture} from '@platform/picture'
import {useFocusEffect} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {useCallback} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {profilePill} from '../ProfilePill'

/** The profile's sponsor; nothing while there is none. */
export function ProfileAdvertisementMobile({
  containerStyle,
}: {
  containerStyle?: StyleProp<ViewStyle>
}) {
  const i18n = useI18n()
  const dispatch = useGolfDispatch()
  const config = useConfig()
  const ad = useRedux(
    state => state.sponsor.profile,
    AdvertisementUtil.compareAdvertisementsPaths,
  )
  // The effect depends on this boolean and not on the ad. When one sponsor replaces another it
  // stays true, the callback keeps its identity, and no new request follows.
  const hasAd = !!ad
  const url = config?.defaults?.urls?.clientBackend

  // Not for each new placement: sponsors may take turns with every answer.
  useFocusEffect(
    useCallback(() => {
      // Besides a focus, a change of the listed values runs this again while the screen is in
      // front: once the first ad arrives, hasAd turns from false to true and one request goes out.
      if (!hasAd || !url) return
      const query = sponsorsQuery(config, url)
      const sponsorPlacement = ClientAdSpots.Profile
      start(dispatch(fetchSponsorPlacements({...query, sponsorPlacement})))
    }, [dispatch, config, url, hasAd]),
  )

  // Both are needed: with no picture or no target not even the empty frame is drawn.
  const picture = SponsorUtil.getImageUrlFromAd(ad, config)
  const target = SponsorUtil.getClickThroughUrlFromAd(ad, config)
  if (!picture || !target) return null
  return (
    <View
      style={[
        profilePill.shape,
        StyleUtil.advertisementBackgroundStyleConcatenation(styles.frame, ad),
        containerStyle,
      ]}
    >
      <DeepLinkImage
        url={target}
        label={i18n.t('words.sponsor')}
        image={
          <Picture source={picture} fit="contain" style={styles.picture} />
        }
      />
    </View>
  )
}

/**
 * The picture has the pill's own ratio of 4.75, so at full width it fills the frame, whose hidden
 * overflow cuts it to the round corners.
 */
const styles = StyleSheet.create({
  frame: {overflow: 'hidden'},
  picture: {aspectRatio: 4.75, width: '100%'},
})
