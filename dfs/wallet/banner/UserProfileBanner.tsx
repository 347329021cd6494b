/*
 * Shows a row with the player's photo, name, balance and a deposit button, fed straight from the
 * store. Each value has its own selector, so the row follows changes to any of them without props
 * from its parent. The parent decides only whether the button is there and which component the
 * deposit screen is opened from.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {UnAuthedOnboardingButtons} from '@dfs/components/SignedInGate/UnAuthedOnboardingButtons'
import {ProfilePhoto} from '@dfs/components/UserImage/ProfilePhoto'
import {Products} from '@dfs/enums/products'
import {formatCurrency} from '@dfs/formats/money'
import {goToDeposits} from '@dfs/navigation/openers'
import {useStoreSelector} from '@dfs/store'
import {
  selectUserBalance,
  selectUserProfileImage,
  selectUserUsername,
} from '@dfs/store/selectors'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {Text} from '@platform/primitives'
import {View} from 'react-native'

/** The player's name and balance in one line. */
export function UserProfileBanner({
  displayDepositButton = true,
  parentComponentId,
}: {
  /**
   * Left out, the button is shown; a parent has to pass false to hide it.
   */
  displayDepositButton?: boolean
  /** On whose stack the deposit screen opens. */
  parentComponentId?: string
}) {
  const username = useStoreSelector(selectUserUsername)
  const image = useStoreSelector(selectUserProfileImage)
  // The amount is left out while there is no balance object. A balance of zero is still shown,
  // because the test is on the object and not on currentBalance.
  const balance = useStoreSelector(selectUserBalance)

  // The name has a fixed width and one line, so a long one can't push the rest away. The flexible
  // spacer behind it takes the remaining width and keeps balance and button at the right edge.
  return (
    <UnAuthedOnboardingButtons>
      <View style={styles.row}>
        <ProfilePhoto
          userImage={image}
          height={scaledWidth(30)}
          containerStyle={styles.photo}
        />
        <Text numberOfLines={1} style={styles.name}>
          {username}
        </Text>
        <View style={styles.spacer} />
        {balance && (
          <Text style={styles.balance}>
            {formatCurrency({
              value: balance.currentBalance,
              truncateDecimals: true,
            })}
          </Text>
        )}
        {displayDepositButton && (
          <PrimaryButton
            text={{i18nKey: 'lobby.profile.deposit'}}
            style={styles.deposit}
            onPress={() => goToDeposits({componentId: parentComponentId})}
          />
        )}
      </View>
    </UnAuthedOnboardingButtons>
  )
}

/**
 * In name and balance the shared typography is spread first, so the sizes after it win. The entry
 * under appStyles gives a colour for one product alone and repeats no layout.
 */
const {styles} = combineStyles({
  defaultStyles: {
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      width: wp(100),
      paddingVertical: scaledWidth(8),
      paddingHorizontal: scaledWidth(16),
      backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND,
    },
    photo: {marginRight: scaledWidth(11)},
    name: {...Typography.BODY, width: scaledWidth(120)},
    spacer: {flex: 1},
    balance: {
      ...Typography.TITLE,
      fontSize: scaledWidth(18),
      lineHeight: scaledWidth(21.09),
      letterSpacing: scaledWidth(0.65),
      textAlign: 'right',
    },
    deposit: {
      marginLeft: scaledWidth(12),
      paddingHorizontal: scaledWidth(16),
    },
  },
  appStyles: {
    [Products.ostrel]: {
      name: {color: COLORS.TERTIARY_TEXT},
      balance: {color: COLORS.TERTIARY_TEXT},
    },
  },
})
