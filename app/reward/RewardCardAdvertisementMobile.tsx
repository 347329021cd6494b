/*
 * Draws one sponsor's offer as a picture that opens the sponsor's link when tapped. SponsorUtil
 * works out both the picture and the link from the ad and the app's configuration.
 */
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {type SponsorPlacement, SponsorUtil} from '@app/domain/sponsors'
import {checkAndOpenURL} from '@app/links/checkAndOpenURL'
import {Button} from '@app/ui/Button'
import {StyleUtil} from '@app/ui/StyleUtil'
import {start} from '@platform/async/start'
import {eventLogger} from '@platform/eventLogger'
import {Picture} from '@platform/picture'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet} from 'react-native'

/** A sponsor's offer; it fills its parent. */
export function RewardCardAdvertisementMobile({ad}: {ad: SponsorPlacement}) {
  const i18n = useI18n()
  const config = useConfig()
  // No data, no assets or an empty list of them draws nothing. The hooks stand above this return
  // because React needs the same hooks in the same order on each render.
  if (!ad.data?.assets?.length) return null
  return (
    <Button
      accessibilityLabel={i18n.t('lobby.reward.offer')}
      accessibilityRole="link"
      containerStyle={StyleUtil.advertisementBackgroundStyleConcatenation(
        styles.card,
        ad,
      )}
      onPress={() => {
        // Logged before the link is opened, so the tap counts even if the opening fails.
        eventLogger.event(res.customAppEvents.offerwallAdTapped)
        const url = SponsorUtil.getClickThroughUrlFromAd(ad, config)
        start(checkAndOpenURL({url}))
      }}
    >
      <Picture
        source={SponsorUtil.getImageUrlFromAd(ad, config)}
        style={StyleSheet.absoluteFill}
      />
    </Button>
  )
}

/**
 * flex takes the height that the parent gives, and overflow cuts the picture, which is laid over
 * the whole card, to the round corners.
 */
const styles = StyleSheet.create({
  card: {borderRadius: 10, flex: 1, overflow: 'hidden'},
})
