/*
 * Draws one trifecta contest as a card of the carousel and leads from it to the web view where the
 * picks are made. The contest itself comes in as a prop, the shared pictures from the config and
 * the number of players from the store. TrifectaSwiper starts the read of those numbers for all
 * its cards, so this component only looks up its own and asks for nothing.
 */
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import type {HomeTrifectaCard} from '@app/domain/homeCards'
import {useRedux} from '@app/store'
import {PeltoText} from '@app/ui/PeltoText'
import {eventLogger} from '@platform/eventLogger'
import {Picture} from '@platform/picture'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet} from 'react-native'
import {CardButton} from '../carousel/CardButton'
import {HomeCard, prizeText} from '../carousel/HomeCard'
import {trifectaInfoPage} from './trifectaInfoPage'

const {homeScreenCtaTrifecta, homeScreenInfoTrifecta} = res.customAppEvents

/** A free contest of three picks, which are made on a web page. */
export function TrifectaCard({card}: {card: HomeTrifectaCard}) {
  const i18n = useI18n()
  const navigation = useNavigation()
  const assets = useConfig()?.defaults?.assets
  // The counts are keyed by contest id, so a contest that has none yet gives undefined here.
  const playerCount = useRedux(
    state => state.counts.trifectaEntryCounts[card.contestId],
  )
  // A prize picture wins over the prize text, and a card without a path for its button's label
  // gets an empty label.
  const {prizeImageUrl, primaryButtonI18nPath} = card
  return (
    <HomeCard
      name={card.contestName}
      background={card.backgroundImageUrl || assets?.ondrelCardBackground}
      titlePicture={assets?.trifectaCardTitle}
      prize={
        prizeImageUrl ? (
          <Picture source={prizeImageUrl} fit="contain" style={styles.prize} />
        ) : (
          <PeltoText
            adjustsFontSizeToFit
            numberOfLines={2}
            overrideText={card.prizeText}
            style={prizeText}
          />
        )
      }
      playerCount={playerCount}
      startDate={card.displayDate}
      info={{
        page: trifectaInfoPage(card.extendedFields),
        event: homeScreenInfoTrifecta,
      }}
    >
      <CardButton
        label={primaryButtonI18nPath ? i18n.t(primaryButtonI18nPath) : ''}
        onPress={() => {
          // The tap is logged first, then the whole card goes along as the route's parameter.
          eventLogger.event(homeScreenCtaTrifecta)
          navigation.navigate(res.Navigation.TrifectaWebView, {card})
        }}
      />
    </HomeCard>
  )
}

const styles = StyleSheet.create({prize: {flex: 1, width: '80%'}})
