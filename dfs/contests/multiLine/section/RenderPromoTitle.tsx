/*
 * Draws the heading over promotions: a fixed title and below it either a countdown or the
 * scheduled time, as isCountedDown decides. Both forms share one text style.
 */
import {CountdownTimer} from '@dfs/components/CountdownTimer/CountdownTimer'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './headerStyles'
import {isCountedDown} from './isCountedDown'

const TEXTS = 'pickSelection.sectionTitles.promos'

/**
 * The countdown sits inside the Text of its label, so that both run on as one line of text.
 */
export function RenderPromoTitle({lockTime}: {lockTime?: string}) {
  const i18nService = useI18nService()
  return (
    <View style={styles.promoTitle}>
      <Text style={styles.promoText}>{i18nService.t(`${TEXTS}.title`)}</Text>
      {isCountedDown(lockTime) ? (
        <Text style={styles.promoText}>
          {i18nService.t(`${TEXTS}.promoEndsIn`)}
          <CountdownTimer
            endDate={lockTime ?? ''}
            textStyle={styles.promoText}
          />
        </Text>
      ) : (
        <Text style={styles.promoText}>
          {i18nService.t(`${TEXTS}.promoTime`, {scheduled: lockTime})}
        </Text>
      )}
    </View>
  )
}
