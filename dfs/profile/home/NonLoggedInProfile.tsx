import {BackgroundSvg, BackgroundSvgPaths} from '@dfs/assets/BackgroundSvg'
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {TabBarBorder} from '@dfs/components/TabBars/TabBarBorder'
import {ProfilePlaceholder} from '@dfs/icons/ProfilePlaceholder'
import {goToOnboarding, setNestedOnboardingRoot} from '@dfs/navigation/roots'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {ScrollView, Text} from '@platform/primitives'
import {View} from 'react-native'
import {themedStyles} from './styles'

export function NonLoggedInProfile() {
  const i18nService = useI18nService()
  // Taken from the device's clock on each render.
  const year = String(new Date().getFullYear())
  // The icon and the second button's text borrow the invitation's color, so a product that
  // overrides it in the styles changes all three at once.
  return (
    <View style={themedStyles.page}>
      <BackgroundSvg
        background={BackgroundSvgPaths.BACKGROUND_1}
        top={scaledWidth(90)}
      />
      <ScrollView contentContainerStyle={themedStyles.nonLoggedIn}>
        <Text accessibilityRole="header" style={themedStyles.invitation}>
          {i18nService.t('profile.nonLoggedIn.header')}
        </Text>
        <ProfilePlaceholder
          width={scaledWidth(292)}
          iconStroke={themedStyles.invitation.color}
        />
        <PrimaryButton
          text={{i18nKey: 'onboarding.goToSignUp'}}
          style={themedStyles.firstButton}
          onPress={goToOnboarding}
        />
        <SecondaryButton
          text={{i18nKey: 'onboarding.goToLogin'}}
          textStyle={{color: themedStyles.invitation.color}}
          style={themedStyles.secondButton}
          onPress={setNestedOnboardingRoot}
        />
        <Text style={themedStyles.copyright}>
          {i18nService.t('legalDisclaimers.copyright', {year})}
        </Text>
      </ScrollView>
      <TabBarBorder />
    </View>
  )
}
