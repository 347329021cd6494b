/*
 * Draws one saved card as a row: radio button, brand, number and expiry at the left, removal and
 * deposit at the right. It keeps no state: the selection, the typed security code and whether a
 * deposit is possible come in as props, and changes go back through callbacks. The field for the
 * code depends on code being defined, so an empty string means a field waiting for digits and
 * undefined means no field.
 */
import {IconButton} from '@dfs/components/Buttons/IconButton'
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {RadioButton} from '@dfs/components/SelectionControls/RadioButton'
import {MoreOptionsIcon} from '@dfs/icons/interface'
import {WarningIcon} from '@dfs/icons/messages'
import type {WalletCard} from '@dfs/services/clientBackend/documents/wallet'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {checkCardExpiration, obfuscateLastDigits} from '@dfs/wallet/cards'
import {Text} from '@platform/primitives'
import {Pressable, View} from 'react-native'
import {CreditCardIcon} from './CreditCardIcon'
import {askToRemoveCard} from './cardPopups'
import {SecurityCode} from './SecurityCode'
import {styles} from './styles'

export type SavedCard = WalletCard & {
  /** What was typed of it. Nothing may keep it: only the deposit takes it along. */
  cvv?: string
}

const DETAILS = 'wallet.paymentMethod.cardDetails'
const ABBREVIATIONS = 'wallet.cardAbbreviations'

export function SavedCreditCard({
  card,
  isSelected,
  onSelect,
  onDelete,
  code,
  onCode,
  canDeposit,
  onDeposit,
}: {
  /**
   * Its own cvv isn't read here: the field shows code instead.
   */
  card: SavedCard
  isSelected: boolean
  /**
   * Runs from a press on the card's line as well as from the radio button.
   */
  onSelect: () => void
  /**
   * Called once removal is confirmed in the popup, not on the first press.
   */
  onDelete: () => void
  /** Missing where none is asked for. */
  code?: string
  /**
   * Gets the field's whole text, with everything but digits taken out.
   */
  onCode: (digits: string) => void
  /**
   * True for the selected card at most, as SavedCreditCards works it out.
   */
  canDeposit: boolean
  onDeposit: () => void
}) {
  const i18nService = useI18nService()
  const {cardType, lastDigits, cardExpiry} = card
  // Puts a warning in place of the brand icon and colours the date; the notice that explains it
  // waits until the card is selected.
  const hasExpired = !checkCardExpiration(cardExpiry)
  // The brand's own abbreviation goes first and the default second, for card types that have none.
  const brand = i18nService.t([
    `${ABBREVIATIONS}.${cardType}`,
    `${ABBREVIATIONS}.default`,
  ])
  // Doubles as the radio button's label, so a screen reader gives the same number that is shown.
  const number = `${brand} ${obfuscateLastDigits({lastDigits, type: cardType})}`

  // The Pressable widens the touch area of the radio button. It is kept out of the screen reader's
  // and the keyboard's path, where it would be a second stop for the same action. The code field
  // and the buttons lie outside it, so touching them doesn't select the card.
  return (
    <View style={styles.row}>
      <View style={styles.card}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={styles.cardLine}
          onPress={onSelect}
        >
          <RadioButton
            label={number}
            isChecked={isSelected}
            onSelect={onSelect}
          />
          <View style={styles.details}>
            <View style={styles.numberLine}>
              <View style={styles.brand}>
                {hasExpired ? (
                  <WarningIcon
                    width={scaledWidth(21)}
                    color={COLORS.ERROR_ON_DARK}
                  />
                ) : (
                  <CreditCardIcon type={cardType} width={scaledWidth(35)} />
                )}
              </View>
              <Text style={styles.number}>{number}</Text>
            </View>
            <Text style={[styles.expiry, hasExpired && styles.expired]}>
              {i18nService.t(`${DETAILS}.expirationDate`, cardExpiry)}
            </Text>
            {hasExpired && isSelected && (
              <Text style={styles.notice}>
                {i18nService.t(`${DETAILS}.expiredCard`)}
              </Text>
            )}
          </View>
        </Pressable>
        {code !== undefined && (
          <SecurityCode cardType={cardType} code={code} onCode={onCode} />
        )}
      </View>
      <View style={styles.actions}>
        <IconButton
          accessibilityLabel={i18nService.t(
            'wallet.paymentMethod.removeCard.title',
          )}
          hitSlop={10}
          icon={
            <MoreOptionsIcon
              width={scaledWidth(22)}
              color={COLORS.SECONDARY_TEXT}
            />
          }
          onPress={() => askToRemoveCard(onDelete)}
        />
        <PrimaryButton
          text={{i18nKey: 'wallet.deposit.button'}}
          disabled={!canDeposit}
          style={styles.deposit}
          textStyle={styles.depositText}
          onPress={onDeposit}
        />
      </View>
    </View>
  )
}
