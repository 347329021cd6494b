/*
 * Draws what prizeLines worked out: an amount, its caption and perhaps a guaranteed sum, at the
 * place it names.
 */
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import type {PrizeLines, PrizePlace} from './prizeLines'
import {styles} from './styles'

/**
 * The Record type asks for a style for every PrizePlace, so a new place does not compile until it
 * has one here.
 */
const PLACES: Record<PrizePlace, object> = {
  'beside the middle': styles.prizeBesideMiddle,
  accented: styles.prizeAccented,
  'raised hero': styles.prizeRaisedHero,
  hero: styles.prizeHero,
}

/**
 * Compared with undefined because 0 is a valid guaranteed sum: prizeLines gives it for a
 * tournament without an amount beside a jackpot.
 */
export function PrizeText({amount, caption, guaranteed, place}: PrizeLines) {
  const i18nService = useI18nService()
  return (
    <View style={PLACES[place]}>
      <Text
        style={place === 'accented' ? styles.accentedAmount : styles.amount}
      >
        {i18nService.t('lobby.contestTile.prizeValue', {value: amount})}
      </Text>
      <Text style={styles.caption}>{i18nService.t(caption)}</Text>
      {guaranteed !== undefined && (
        <Text style={styles.guaranteed}>
          {i18nService.t('lobby.contestTile.secondaryGuaranteedPrize', {
            value: guaranteed,
          })}
        </Text>
      )}
    </View>
  )
}
