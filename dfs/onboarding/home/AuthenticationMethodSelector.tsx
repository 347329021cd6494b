/*
 * Draws the tabs for phone and e-mail and writes the chosen method to the registration slice.
 * Nothing is reported to the parent: the pages that show the tabs read the same field and pick
 * their form by it. That makes the choice common to the sign-up and the log-in page, so a tab
 * picked on one is also picked on the other.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {AuthenticationMethods} from '@dfs/enums/users'
import {EmailIcon, PhoneIcon} from '@dfs/icons/menu'
import {useAppDispatch, useStoreSelector} from '@dfs/store'
import {selectRegistrationMethod} from '@dfs/store/selectors'
import {setMethod} from '@dfs/store/slices/registration'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {DeviceHeights} from '@dfs/styles/ratios'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useI18nService} from '@dfs/useCases/useService'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'

/**
 * The order here is the order on the screen. The method doubles as the React key, so it must
 * differ from tab to tab. With "as const" the translation keys keep their literal types instead of
 * widening to string.
 */
const TABS = [
  {
    method: AuthenticationMethods.PHONE,
    i18nKey: 'onboarding.methods.phone',
    Icon: PhoneIcon,
  },
  {
    method: AuthenticationMethods.EMAIL_PASSWORD,
    i18nKey: 'onboarding.methods.email',
    Icon: EmailIcon,
  },
] as const

/** By phone or by e-mail. What is typed on the one tab stays there. */
export function AuthenticationMethodSelector() {
  const i18nService = useI18nService()
  const dispatch = useAppDispatch()
  const chosen = useStoreSelector(selectRegistrationMethod)
  return (
    <View accessibilityRole="tablist" style={styles.tabs}>
      {TABS.map(({method, i18nKey, Icon}) => {
        // Follows the store and not the press itself, so the highlight also moves when the method
        // is set elsewhere, as the sign-up and log-in hooks do.
        const isActive = method === chosen
        return (
          <PressableOpacity
            key={method}
            accessibilityRole="tab"
            aria-selected={isActive}
            style={[styles.tab, isActive && styles.activeTab]}
            onPress={() => dispatch(setMethod({method}))}
          >
            <View style={styles.icon}>
              <Icon
                width={scaledWidth(20)}
                color={isActive ? COLORS.PRIMARY_TEXT : COLORS.SECONDARY_TEXT}
              />
            </View>
            <Text style={[styles.text, isActive && styles.activeText]}>
              {i18nService.t(i18nKey)}
            </Text>
          </PressableOpacity>
        )
      })}
    </View>
  )
}

/**
 * Each tab asks for wp(50), so a further tab would need other widths. The active tab's border
 * grows from 1 to 4 inside the fixed height, so the row stays as high as before. Short devices get
 * the second block, which lowers the tabs from scaledWidth(68) to scaledWidth(48) and hides the
 * icon, leaving the label alone. The active styles come later in the style arrays, which lets them
 * win over the plain ones.
 */
const {styles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      tabs: {flexDirection: 'row'},
      tab: {
        alignItems: 'center',
        justifyContent: 'center',
        width: wp(50),
        height: scaledWidth(68),
        borderBottomWidth: 1,
        borderBottomColor: COLORS.BASE_BORDER,
        backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND,
      },
      activeTab: {
        borderBottomWidth: 4,
        borderBottomColor: COLORS.BRAND_PRIMARY,
      },
      icon: {
        justifyContent: 'center',
        height: scaledWidth(24),
        marginBottom: scaledWidth(4),
      },
      text: {
        ...Typography.BODY_MEDIUM,
        fontWeight: FONT_WEIGHTS.REGULAR,
        color: COLORS.SECONDARY_TEXT,
      },
      activeText: {fontWeight: FONT_WEIGHTS.BOLD, color: COLORS.PRIMARY_TEXT},
    },
    DeviceHeights.SHORT_DEVICES({
      tab: {height: scaledWidth(48)},
      icon: {display: 'none'},
    }),
  ),
})
