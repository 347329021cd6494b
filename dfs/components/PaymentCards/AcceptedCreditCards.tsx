/*
 * Draws a centred row of brand badges from a list of codes. The codes serve as React keys, so each
 * should appear once.
 */
import {scaledWidth} from '@dfs/styles/size'
import {View} from 'react-native'
import {CreditCardIcon} from './CreditCardIcon'
import {styles} from './styles'

export function AcceptedCreditCards({
  acceptedCards = [],
  activeCardType,
  width = scaledWidth(32),
}: {
  /** Brand codes. */
  acceptedCards?: readonly string[]
  /** Stands out from the others. */
  activeCardType?: string
  width?: number
}) {
  return (
    <View style={styles.accepted}>
      {acceptedCards.map(type => {
        // Without an active brand none is faint. With A and B accepted and B active, A fades; an
        // active brand outside the list fades them all.
        const isFaint = !!activeCardType && type !== activeCardType
        return (
          <View key={type} style={[styles.badge, isFaint && styles.faint]}>
            <CreditCardIcon type={type} width={width} />
          </View>
        )
      })}
    </View>
  )
}
