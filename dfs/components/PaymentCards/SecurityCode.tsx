/*
 * Draws the labelled input for a card's security code, with a button that explains the code. The
 * text lives with the parent: each change is stripped to digits, sent out through onCode and comes
 * back as code. A wrong code is only marked here, not held back.
 */
import {IconButton} from '@dfs/components/Buttons/IconButton'
import {OnboardingInputHeader} from '@dfs/components/Inputs/OnboardingInputHeader'
import {PaymentCardTypes} from '@dfs/enums/payments'
import {InfoIcon} from '@dfs/icons/messages'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {isValidCVV} from '@dfs/wallet/cards'
import {TextInput} from '@platform/primitives'
import {View} from 'react-native'
import {explainSecurityCode} from './cardPopups'
import {styles} from './styles'

const HEADER = 'wallet.paymentMethod.cardDetails.cvvInput'

export function SecurityCode({
  cardType,
  code,
  onCode,
}: {
  /**
   * Sets the length limit, 4 for AM and 3 for the others, and goes into the validity check.
   */
  cardType: string
  code: string
  /**
   * Typing '12a' sends '12'.
   */
  onCode: (digits: string) => void
}) {
  const i18nService = useI18nService()
  // An empty field isn't marked, so no error shows before typing. A half-typed code can be marked
  // until isValidCVV accepts it.
  const isWrong = !!code && !isValidCVV({cvv: code, cardType})
  return (
    <View style={styles.code}>
      <OnboardingInputHeader text={i18nService.t(HEADER)} />
      <View style={styles.codeRow}>
        <TextInput
          accessibilityLabel={i18nService.t(HEADER)}
          style={[styles.codeInput, isWrong && styles.wrongCode]}
          value={code}
          keyboardType="numeric"
          autoCorrect={false}
          autoComplete="cc-csc"
          maxLength={cardType === PaymentCardTypes.AM ? 4 : 3}
          onChangeText={text => onCode(text.replace(/\D/g, ''))}
        />
        <IconButton
          accessibilityLabel={i18nService.t(
            'wallet.creditCardInput.cvvInfo.title',
          )}
          hitSlop={10}
          icon={
            <InfoIcon width={scaledWidth(22)} color={COLORS.PRIMARY_TEXT} />
          }
          onPress={explainSecurityCode}
        />
      </View>
    </View>
  )
}
