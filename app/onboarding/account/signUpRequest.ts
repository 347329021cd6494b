import {res} from '@app/constants/res'
import type {GolfRootState} from '@app/store'
import {
  selectCampaign,
  selectChannel,
  selectInviteId,
  selectReferredBy,
} from '@app/store/selectors'
import type {
  AuthenticationCredentials,
  SignUpRequest,
} from '@services/authentication/AuthenticationService'
import type {OnboardingFormState} from '@services/onboarding/form'

/** Whose account the form opens. A provider gives another token each time. */
export const ownerOf = ({
  emailAddress,
  password,
  type,
  providerToken,
}: OnboardingFormState) =>
  type ? [type, emailAddress ?? providerToken] : [emailAddress, password]

/** An invite comes first, then an outside account, then e-mail and password. */
export function chooseAuthentication(
  {
    emailAddress: email,
    password,
    type,
    providerToken,
  }: Partial<OnboardingFormState>,
  inviteId?: string | null,
): AuthenticationCredentials {
  const {Invite, Password} = res.Authentication
  if (inviteId) return {type: Invite, credentials: {inviteId, password}}
  if (type) return {type, credentials: {providerToken}}
  return {type: Password, credentials: {email, password}}
}

/** What the player filled in, and what links have brought along. */
export function signUpRequest(
  form: OnboardingFormState,
  state: GolfRootState,
): SignUpRequest {
  return {
    emailAddress: form.emailAddress,
    username: form.username,
    authentication: chooseAuthentication(form, selectInviteId(state)),
    consent: {marketingEmail: form.consentToMarketing},
    acceptedTerms: form.acceptedTerms,
    details: {ftue: res.FTUEStates.ftueTrueNewUserTrue},
    referral: {
      referredBy: selectReferredBy(state),
      campaign: selectCampaign(state),
      channel: selectChannel(state),
    },
  }
}
