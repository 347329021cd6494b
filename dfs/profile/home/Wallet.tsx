/*
 * Shows the balance, the withdrawable part and the bonus beside a button that leads to the
 * deposits. All three amounts come from one record in the store, so they change together when it
 * does. The information button opens a popup that explains the funds, and the popup needs nothing
 * from the component.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {PlusIcon} from '@dfs/icons/interface'
import {Information} from '@dfs/icons/messages'
import {showPopup} from '@dfs/navigation/messages'
import {goToDeposits} from '@dfs/navigation/openers'
import {useStoreSelector} from '@dfs/store'
import {selectUserBalance} from '@dfs/store/selectors'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import {themedStyles} from './styles'

const TEXTS = 'profile.wallet'
/**
 * Replaces only an amount that is null or undefined. A balance of zero is still shown as zero.
 */
const UNKNOWN = '--'

const explainFunds = () =>
  showPopup({
    title: {i18nKey: `${TEXTS}.fundsExplanationTitle`},
    content: {i18nKey: `${TEXTS}.fundsExplanationBody`},
    buttons: [{type: 'secondary', text: {i18nKey: `${TEXTS}.okLabel`}}],
  })

/** What the player has, and the way to more. */
export function Wallet({parentComponentId}: {parentComponentId: string}) {
  const i18nService = useI18nService()
  // As long as there is no record, all three lines show the dashes.
  const wallet = useStoreSelector(selectUserBalance)
  // The slop adds 12 to each side of the small icon: at a width of 20 it can be touched across 12
  // + 20 + 12 = 44.
  return (
    <>
      <View style={themedStyles.divider} />
      <View style={themedStyles.wallet}>
        <View style={themedStyles.amounts}>
          <View style={themedStyles.balanceRow}>
            <PressableOpacity
              accessibilityLabel={i18nService.t(
                `${TEXTS}.fundsExplanationTitle`,
              )}
              hitSlop={12}
              style={themedStyles.information}
              onPress={explainFunds}
            >
              <Information
                width={scaledWidth(20)}
                color={COLORS.TERTIARY_TEXT}
              />
            </PressableOpacity>
            <Text style={themedStyles.balance}>
              {i18nService.t(`${TEXTS}.balance`, {
                balance: wallet?.currentBalance ?? UNKNOWN,
              })}
            </Text>
          </View>
          <Text style={themedStyles.amount}>
            {i18nService.t(`${TEXTS}.withdrawable`, {
              withdrawable: wallet?.withdrawableBalance ?? UNKNOWN,
            })}
          </Text>
          <Text style={themedStyles.amount}>
            {i18nService.t(`${TEXTS}.bonus`, {
              bonus: wallet?.bonusBalance ?? UNKNOWN,
            })}
          </Text>
        </View>
        <PrimaryButton
          text={{i18nKey: `${TEXTS}.deposit`}}
          icon={<PlusIcon width={scaledWidth(20)} color={COLORS.WHITE} />}
          iconPosition="left"
          style={themedStyles.deposit}
          onPress={() => goToDeposits({componentId: parentComponentId})}
        />
      </View>
    </>
  )
}
