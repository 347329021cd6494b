/*
 * Holds the constants for accounts, sign-in, phone verification, responsible gaming and support.
 * Key and value can differ in wording, not just in case, so use the member instead of deriving the
 * string.
 */
import type {ValueOf} from './valueOf'

/**
 * 'unbanned' and 'reopened' are values of their own; neither is written as 'active', a status that
 * this table lacks.
 */
export const UserStatuses = {
  BANNED: 'banned',
  UNBANNED: 'unbanned',
  CLOSED: 'closed',
  REOPENED: 'reopened',
  DELETED: 'deleted',
  SELF_EXCLUDED: 'selfExcluded',
} as const
export type UserStatuses = ValueOf<typeof UserStatuses>

export const UserPersona = {
  PLAYER: 'player',
  INTERNAL_TESTER: 'internalTester',
  DEV: 'dev',
  ADMIN: 'admin',
} as const
export type UserPersona = ValueOf<typeof UserPersona>

export const UserView = {
  public: 'public',
} as const
export type UserView = ValueOf<typeof UserView>

/**
 * The values carry an 'onboarding' prefix: SignUp is 'onboardingSignUp', not 'signUp'.
 */
export const AuthenticationModes = {
  SignUp: 'onboardingSignUp',
  LogIn: 'onboardingLogIn',
} as const
export type AuthenticationModes = ValueOf<typeof AuthenticationModes>

/**
 * 'phone' here is a way of signing in. A phone code may also be wanted for other reasons, which
 * VerificationIntents keeps apart.
 */
export const AuthenticationMethods = {
  EMAIL_PASSWORD: 'emailPassword',
  PHONE: 'phone',
  FACEBOOK: 'facebook',
  GOOGLE: 'google',
  APPLE: 'apple',
} as const
export type AuthenticationMethods = ValueOf<typeof AuthenticationMethods>

/** Why a phone code is asked for. */
export const VerificationIntents = {
  AUTHENTICATION: 'authentication',
  ADD_NUMBER_TO_ACCOUNT: 'addNumberToAccount',
  RESET_PASSWORD: 'resetPassword',
} as const
export type VerificationIntents = ValueOf<typeof VerificationIntents>

export const ResponsibleGamingEnum = {
  LIMITS: 'limits',
  EXCLUSION: 'exclusion',
} as const
export type ResponsibleGamingEnum = ValueOf<typeof ResponsibleGamingEnum>

/** The keys of the configuration’s table of responsible-gaming links. */
export const ResponsibleGamingLinksEnum = {
  NATIONAL_COUNCIL_PROBLEM_GAMBLING: 'nationalCouncilProblemGaming',
  NATIONAL_SUICIDE_PREVENTION: 'nationalSuicidePrevention',
  GAMBLERS_ANONYMOUS: 'gamblersAnonymous',
  GAM_ANON: 'gamAnon',
  PEN_DEPARTMENT_DRUG_ALCOHOL_GAMBLING_DISORDER_TREATMENT_PROVIDER_LIST:
    'pennsylvaniaDepartmentDrugAlcoholGamblingDisorderTreatmentProviderList',
  PGCB_OFFICE_COMPULSIVE_PROBLEM_GAMBLING:
    'pgcbOfficeCompulsiveProblemGambling',
  PGCB_SELF_EXCLUSION: 'pgcbSelfExclusion',
  PEN_PROBLEM_GAMING_PDF: 'pennsylvaniaProblemGamblingPdf',
  PEN_SELF_EXCLUSION_PDF: 'pennsylvaniaSelfExclusionPdf',
  PHONE: 'phoneUrl',
  ROROZOZ_HEALTH: 'rorozozHealth',
} as const
/**
 * The values, not the keys, index the link table. They cannot be derived from the keys: PHONE
 * gives 'phoneUrl', and NATIONAL_COUNCIL_PROBLEM_GAMBLING gives 'nationalCouncilProblemGaming'.
 * Changing a value breaks the lookup unless the configuration changes with it.
 */
export type ResponsibleGamingLinksEnum = ValueOf<
  typeof ResponsibleGamingLinksEnum
>

export const SupportMethods = {
  EMAIL: 'email',
  INTERCOM: 'intercom',
} as const
export type SupportMethods = ValueOf<typeof SupportMethods>
