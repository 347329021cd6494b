import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {services} from '@dfs/services'
import {keyboardManager} from '@platform/keyboard/keyboardManager'
import {
  Navigation,
  preloadComponent,
  type RegisteredComponent,
} from '@platform/navigation'
import type {FantasyScreen} from './FantasyScreen'
import {wrapComponents} from './wrapComponents'

const {
  ADMIN,
  COMMUNITY,
  ENTRIES,
  FTP,
  GAME_SCORE,
  GENERAL,
  HELP_CENTER,
  LIVE,
  LOBBY,
  LOCATION,
  MULTI_LINE,
  MULTI_SPORT,
  MY_CONTESTS,
  ONBOARDING,
  PICK_SELECTION,
  PROFILE,
  PROMOS,
  RESPONSIBLE_GAMING,
  SQUAD,
  VERIFY_IDENTITY,
  WALLET,
  WHEELS,
} = NAVIGATION_SCREENS

type Load = () => FantasyScreen | Promise<FantasyScreen>

const barPart = (id: string, text: string) => (): Promise<FantasyScreen> =>
  import('@dfs/screens/placeholder').then(({barPlaceholder}) =>
    barPlaceholder(id, text),
  )

/**
 * Every screen by its id, loaded when it is first shown. A title, or a text's key, holds
 * the place of a screen that isn't built yet.
 */
export const SCREENS: Readonly<Record<string, Load | string>> = {
  [NAVIGATION_SCREENS.MAIN]: () => import('@dfs/app/Main').then(({App}) => App),
  [NAVIGATION_SCREENS.CONFIG_ERROR]: () =>
    import('@dfs/app/stopped/ConfigError').then(({ConfigError}) => ConfigError),
  [NAVIGATION_SCREENS.FORCE_UPDATE]: () =>
    import('@dfs/app/stopped/ForceAppUpdate').then(
      ({ForceAppUpdate}) => ForceAppUpdate,
    ),
  [LOBBY.HOME]: () => import('@dfs/screens/Lobby').then(({Lobby}) => Lobby),
  [LOBBY.PICK_EM]: "Pick 'Em",
  [PROFILE.HOME]: 'navTitles.profile',
  [PROFILE.EDIT_USERNAME]: 'profile.edit.username.header',
  [PROFILE.ADD_EMAIL]: 'profile.add.email.header',
  [PROFILE.ADD_PHONE_NUMBER]: 'profile.add.phoneNumber.header',
  [ONBOARDING.HOME]: () =>
    import('@dfs/screens/OnboardingHome').then(
      ({OnboardingHome}) => OnboardingHome,
    ),
  [ONBOARDING.LOGIN]: 'onboarding.logIn.topBarText',
  [ONBOARDING.FORGOT_PASSWORD]: 'onboarding.forgotPassword.header',
  [ONBOARDING.RESET_PASSWORD]: 'onboarding.resetPassword.topBarText',
  [ONBOARDING.USERNAME]: 'onboarding.signUp.username.header',
  [ONBOARDING.VERIFY_PHONE_CODE]: 'onboarding.verifyPhone.title',
  [ONBOARDING.ADD_EMAIL]: 'onboarding.signUp.email.header',
  [ONBOARDING.TOP_BAR_TEXT]: () =>
    import('@dfs/screens/TopBarText').then(({TopBarText}) => TopBarText),
  [ONBOARDING.WELCOME_MODAL]: 'Welcome',
  [HELP_CENTER.HOME]: 'profile.menu.help',
  [HELP_CENTER.CONTACT_SUPPORT]: 'helpCenter.contact.title',
  [PROFILE.REQUEST_PUSH_NOTIFICATION_PERMISSION]:
    'profile.consent.pushNotifications.header',
  [HELP_CENTER.ABOUT_VASK]: 'helpCenter.aboutVask.title',
  [WALLET.DEPOSIT_FUNDS]: 'wallet.deposit.title',
  [WALLET.PAYPAL]: 'wallet.paymentMethod.paypal.title',
  [WALLET.INTERCHECKS_WITHDRAWALS]: 'wallet.withdrawals.interchecks.title',
  [WALLET.WITHDRAWALS]: 'wallet.withdrawals.title',
  [WALLET.WITHDRAWAL_PAYPAL]: 'wallet.withdrawals.paypal.header',
  [WALLET.WITHDRAW_MODAL_MONEYLINE]: 'wallet.withdrawals.ach.title',
  [WALLET.WITHDRAWAL_REFUNDS]: 'wallet.withdrawals.fullyRefunded.header',
  [WALLET.TRANSACTION_HISTORY]: 'wallet.transactionHistory.title',
  [WALLET.DEPOSIT_CTA]: 'wallet.deposit.title',
  [WALLET.DEPOSIT_MODAL_MONEYLINE]: 'wallet.paymentMethod.ach.title',
  [WALLET.PAYMENT_PROCESSING]: 'Payment',
  [WALLET.ADD_NEW_CARD]: 'wallet.paymentMethod.addCard',
  [GENERAL.WEBVIEW]: () =>
    import('@dfs/screens/GenericWebView').then(
      ({GenericWebView}) => GenericWebView,
    ),
  [GENERAL.CLOSE_MODAL]: () =>
    import('@dfs/screens/CloseModalButton').then(
      ({CloseModalButton}) => CloseModalButton,
    ),
  [GENERAL.POPUP]: () => import('@dfs/screens/Popup').then(({Popup}) => Popup),
  [GENERAL.NAG_ALERT]: () =>
    import('@dfs/screens/NagAlert').then(({NagAlert}) => NagAlert),
  [GENERAL.VASK_LOGO]: barPart(GENERAL.VASK_LOGO, 'products.vask_dfs'),
  [GENERAL.ICON_BUTTON]: barPart(GENERAL.ICON_BUTTON, 'i'),
  [GENERAL.MODAL_OVERLAY]: 'Options',
  [VERIFY_IDENTITY.HOME]: 'onboarding.goToIdentityVerification',
  [VERIFY_IDENTITY.CANCEL_VERIFICATION_CONFIRMATION_BUTTON]: barPart(
    VERIFY_IDENTITY.CANCEL_VERIFICATION_CONFIRMATION_BUTTON,
    '✕',
  ),
  [VERIFY_IDENTITY.PHOTO_IDENTIFICATION_UPLOAD]:
    'onboarding.identityVerification.photoIdUpload.header',
  [RESPONSIBLE_GAMING.HOME]: 'profile.responsibleGaming.title',
  [RESPONSIBLE_GAMING.RESPONSIBLE_GAMING_INFO]:
    'profile.responsibleGaming.title',
  [RESPONSIBLE_GAMING.CONFIRM_EXCLUSION]:
    'profile.responsibleGaming.selfExclusion',
  [LIVE.HOME]: 'navTitles.live',
  [LOCATION.LOCATION_ACCESS_DENIED]: 'geolocation.denied.header',
  [LOCATION.LOCATION_DENIED]: 'geolocation.rejected.header',
  [LOCATION.LOCATION_NEEDED]: 'geolocation.required.header',
  [LOCATION.WHEELS_DENIED]: 'geolocation.wheels.header',
  [LOCATION.SQUAD_DENIED]: 'geolocation.squadDenied.header',
  [PICK_SELECTION.PICK_EM]: "Pick 'Em",
  [PICK_SELECTION.PICK_EM_PRIMER]: 'pickSelection.primer.title',
  [MY_CONTESTS.HOME]: 'navTitles.myContests',
  [MY_CONTESTS.OTHER_USER]: 'Entries',
  [ENTRIES.MODAL]: 'Entry',
  [ENTRIES.LEADERBOARD_SCORE_GROUP]: 'entries.pickEm.standingsTitle',
  [ADMIN.QUESTION_VERIFICATION]: 'profile.admin.questionVerification.button',
  [ADMIN.MULTILINE_VERIFICATION]: 'profile.admin.questionVerification.button',
  [ADMIN.DASHBOARD]: 'Admin Dashboard',
  [ADMIN.USER_SELECTION]: 'profile.admin.userDashboard',
  [ADMIN.CONTEST]: 'Contest Dashboard',
  [ADMIN.LOBBY_HEROES]: 'Lobby Heroes',
  [ADMIN.SPORTSBOOK_TASKS]: 'Sportsbook Tasks',
  [ADMIN.NOT_SUPPORTED]: 'Not Supported',
  [GAME_SCORE.CONTEST]: 'Game Scores',
  [MULTI_SPORT.CONTEST]: 'multiSport.myPicks',
  [FTP.HOW_TO_PLAY]: 'freeToPlay.howToPlay.title',
  [WHEELS.REVIEW_ENTRY]: 'pickSelection.review.title',
  [WHEELS.WHEEL_SPIN_PAGE]: 'wheels.topBarTitle',
  [WHEELS.HOW_TO_PLAY]: 'helpCenter.menu.how',
  [WHEELS.FTUE_MODAL]: 'wheels.ftue.title',
  [WHEELS.RONDEL_LOGO]: barPart(WHEELS.RONDEL_LOGO, 'wheels.topBarTitle'),
  [WHEELS.PICK_SELECTION]: 'wheels.topBarTitle',
  [WHEELS.MULTI_LINE_PICK_SELECTION]: 'wheels.topBarTitle',
  [COMMUNITY.HOME]: 'navTitles.recentWins',
  [SQUAD.CONTEST]: 'Corvana',
  [SQUAD.CORVANA_LOGO]: barPart(SQUAD.CORVANA_LOGO, 'Corvana'),
  [SQUAD.REVIEW_ENTRY]: 'squad.reviewEntry.title',
  [SQUAD.SQUAD_FTUE]: 'squad.ftue.title',
  [SQUAD.SQUAD_HTP]: 'squad.howToPlay.title',
  [MULTI_LINE.MULTI_LINE_CONTEST]: "Pick 'Em",
  [MULTI_LINE.REVIEW_ENTRY]: 'pickSelection.review.title',
  [MULTI_LINE.FTUE]: 'multiLine.pickSelection.primerTitle',
  [MULTI_LINE.RULES]: 'Rules',
  [MULTI_LINE.PROJECTIONS_OVERLAY]:
    'multiLine.pickSelection.alternateProjections',
  [PROMOS.HOME]: 'Promos',
}

export async function loadScreen(id: string): Promise<RegisteredComponent> {
  const screen = SCREENS[id]
  if (typeof screen === 'function') return screen()
  const {placeholder} = await import('@dfs/screens/placeholder')
  return placeholder(id, screen ?? '')
}

/** A screen that opens before the start is through would show its texts' keys. */
async function loadWithTexts(id: string): Promise<RegisteredComponent> {
  const texts = services.i18nService.textsReady().catch(() => {})
  const [screen] = await Promise.all([loadScreen(id), texts])
  return screen
}

export function registerNavigationScreens(): void {
  keyboardManager.setEnabled(true)
  for (const id of Object.keys(SCREENS)) {
    Navigation.registerComponent(id, () => loadWithTexts(id), wrapComponents)
  }
}

/** Messages and the parts of top bars must be there at once, even without a network. */
export function preloadCommonScreens(): void {
  for (const id of [
    NAVIGATION_SCREENS.CONFIG_ERROR,
    NAVIGATION_SCREENS.MAIN,
    GENERAL.POPUP,
    GENERAL.NAG_ALERT,
    GENERAL.VASK_LOGO,
    GENERAL.ICON_BUTTON,
    ONBOARDING.TOP_BAR_TEXT,
  ]) {
    preloadComponent(id)
  }
}
