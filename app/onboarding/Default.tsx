/*
 * Shows a signed-out visitor the logo, a sign-up button and a log-in link, and meanwhile listens
 * for links. Three link callbacks go into one subscription, held by an effect. The group name of
 * an invite comes from the store and decides what the screen says. Signing up leads to the age
 * check, logging in to the social log-in screen.
 */
import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import {useRedux} from '@app/store'
import {selectInviteGroupName} from '@app/store/selectors/user'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {isAndroid} from '@platform/device/os'
import {eventLogger} from '@platform/eventLogger'
import {Text} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {commonStyles} from './kit/commonStyles'
import {FormContainer} from './kit/FormContainer'
import {Logo} from './kit/Logo'
import {H} from './kit/measures'
import {OnboardingButton} from './kit/OnboardingButton'
import {useBranchInviteLink} from './links/useBranchInviteLink'
import {useBranchSubscription} from './links/useBranchSubscription'
import {useResetPasswordNavigation} from './links/useResetPasswordNavigation'
import type {OnboardingScreen} from './routes'

const {customAppEvents, DynamicTextOptions, Navigation: routes} = res

/** The first screen of who isn't signed in. It follows the links that open the app. */
export function Default({navigation}: OnboardingScreen<'Onboarding'>) {
  useAnalytics(customAppEvents.onboardingSignupOrLoginView)
  const i18nManager = useI18n()
  const groupName = useRedux(selectInviteGroupName)

  const resetPassword = useResetPasswordNavigation()
  const {branchInviteCallback, referralCallback} = useBranchInviteLink()
  const subscribe = useBranchSubscription([
    resetPassword,
    branchInviteCallback,
    referralCallback,
  ])
  // React takes what `subscribe` returns as the cleanup and runs the effect again when `subscribe`
  // changes, ending the old subscription first. The array above is new in each render, so it is up
  // to the hook to keep `subscribe` the same.
  useEffect(subscribe, [subscribe])

  const signUp = () => navigation.navigate(routes.OnboardingAgeValidation)
  // The choice is logged before the screen changes; `signUp` logs nothing here.
  const logIn = () => {
    eventLogger.event(customAppEvents.onboardingLoginSelect)
    navigation.navigate(routes.OnboardingSocialLogin)
  }

  // With 'Swingers' as `groupName`, a line invites the player to that league and the button takes
  // its text from `enterButton`. Without a name the line is left out and the button uses
  // `signUpButton`; both lead to the same screen.
  return (
    <FormContainer>
      <View style={commonStyles.subContainer}>
        <View style={[commonStyles.groupMiddle, isAndroid && styles.lower]}>
          <Logo />
          <View
            style={[commonStyles.fieldsContainer, commonStyles.bigButtonSpace]}
          >
            {!!groupName && (
              <View style={commonStyles.inviteContainer}>
                {/* Anybody can write an invite: no markup in it counts. */}
                <Text style={commonStyles.groupNameText}>
                  {i18nManager.t('onboarding.joinLeague', {groupName})}
                </Text>
              </View>
            )}
            <OnboardingButton
              styleMode="light"
              text={i18nManager.t(
                groupName
                  ? 'onboarding.linkFlow.enterButton'
                  : 'onboarding.linkFlow.signUpButton',
              )}
              containerStyle={commonStyles.buttonSize}
              onPress={signUp}
            />
            <Button
              accessibilityRole="link"
              containerStyle={commonStyles.alreadyHaveAccountContainer}
              hitSlop={12}
              onPress={logIn}
            >
              <PeltoText
                i18nKey="onboarding.alreadyHaveAccount"
                alternateStyle={DynamicTextOptions.alternateStyle}
                style={commonStyles.alreadyHaveAccountText}
              />
            </Button>
          </View>
        </View>
      </View>
    </FormContainer>
  )
}

/**
 * Worked out once, when the module loads: an `H` of 800 moves the group down by 80, on Android
 * only.
 */
const styles = StyleSheet.create({
  lower: {marginTop: 0.1 * H},
})
