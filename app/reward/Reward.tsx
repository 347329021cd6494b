/*
 * Shows the sponsors' offers on a page that can be pulled to refresh: those in header go into a
 * carousel, those in list stand one below the other. useRewards supplies both lists and the state
 * of the read. Offers already at hand stay visible while new ones are fetched; just an empty page
 * hands that state to OnceRead, which stands around the notice that there are no rewards.
 */
import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import {hp, wp} from '@app/domain/screenShares'
import type {SponsorPlacement} from '@app/domain/sponsors'
import {Carousel} from '@app/home/carousel/Carousel'
import {DynamicInfoScreen} from '@app/play/DynamicInfoScreen'
import {Colors} from '@app/theme/Colors'
import {panel, space} from '@app/theme/look'
import {AdvertisementUtil} from '@app/ui/AdvertisementUtil'
import {OnceRead} from '@app/ui/OnceRead'
import {PeltoText} from '@app/ui/PeltoText'
import {start} from '@platform/async/start'
import {RefreshControl} from '@platform/list/RefreshControl'
import {ScrollView} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'
import {RewardCardAdvertisementMobile} from './RewardCardAdvertisementMobile'
import {useRewards} from './useRewards'

/**
 * Also the React key of an offer, so offers side by side need different first pictures to be told
 * apart.
 */
const pictureOf = (ad: SponsorPlacement) =>
  AdvertisementUtil.getFirstAssetPath(ad)

/** What sponsors offer the players. */
export function Reward() {
  useAnalytics(res.customAppEvents.offerwallScreenViewed)
  // isRefreshing belongs to the pull alone. The read that starts when the player arrives doesn't
  // set it, so the refresh spinner stays hidden then.
  const {header, list, isRefreshing, refreshAds, read} = useRewards()
  // One offer in either list is enough to bring up the title and leave out the notice.
  const isEmpty = header.length === 0 && list.length === 0

  // CAROUSEL and styles are declared further down. That works because they are read when the
  // component renders, after the whole module has run.
  return (
    <ScrollView
      style={panel.page}
      contentContainerStyle={styles.content}
      refreshControl={
        <RefreshControl
          colors={[Colors.peltoPink]}
          refreshing={isRefreshing}
          tintColor={Colors.peltoPink}
          onRefresh={() => start(refreshAds)}
        />
      }
    >
      {isEmpty ? (
        <OnceRead of={read}>
          {/* It scrolls by itself, which would keep the pull from this page. */}
          <View pointerEvents="none" style={styles.empty}>
            <DynamicInfoScreen i18nKey="lobby.home.reward.noRewards" />
          </View>
        </OnceRead>
      ) : (
        <>
          <PeltoText i18nKey="lobby.home.reward.title" style={styles.title} />
          {header.length > 0 && (
            <View style={styles.carousel}>
              <Carousel height={CAROUSEL}>
                {header.map(ad => (
                  <RewardCardAdvertisementMobile key={pictureOf(ad)} ad={ad} />
                ))}
              </Carousel>
            </View>
          )}
          {list.map(ad => (
            <View key={pictureOf(ad)} style={styles.slot}>
              <RewardCardAdvertisementMobile ad={ad} />
            </View>
          ))}
        </>
      )}
    </ScrollView>
  )
}

/** Its dots take 24 of it. */
const CAROUSEL = wp(60) + 24

/**
 * A card fills its parent and has no height of its own, so slot has to give it one, as the
 * carousel's height does above. flexGrow on content stretches a short page to the full height.
 */
const styles = StyleSheet.create({
  content: {flexGrow: 1, paddingBottom: space.gap},
  empty: {marginHorizontal: wp(7), marginTop: hp(20)},
  title: {
    color: Colors.peltoPink,
    fontFamily: res.Fonts.SuperetteMedium,
    fontSize: wp(6),
    marginVertical: space.gap,
    textAlign: 'center',
  },
  carousel: {marginBottom: wp(4)},
  slot: {height: hp(25), marginBottom: 15, paddingHorizontal: space.edge},
})
