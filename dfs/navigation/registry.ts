import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {barPlaceholder, placeholder} from '@dfs/screens/placeholder'
import {i18nService} from '@dfs/services'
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

/**
 * Every screen by its id, loaded when it is first shown. A plain name holds the place
 * of a screen that isn't built yet.
 */
export const SCREENS: Readonly<Record<string, Load | string>> = {
  [NAVIGATION_SCREENS.MAIN]: () => import('@dfs/app/Main').then(({App}) => App),
  [NAVIGATION_SCREENS.CONFIG_ERROR]: 'ConfigError',
  [NAVIGATION_SCREENS.FORCE_UPDATE]: 'ForceAppUpdate',
  [LOBBY.HOME]: () => import('@dfs/screens/Lobby').then(({Lobby}) => Lobby),
  [LOBBY.PICK_EM]: 'PickEmLobby',
  [PROFILE.HOME]: 'Profile',
  [PROFILE.EDIT_USERNAME]: 'EditUsername',
  [PROFILE.ADD_EMAIL]: 'AddEmail',
  [PROFILE.ADD_PHONE_NUMBER]: 'AddPhoneNumber',
  [ONBOARDING.HOME]: () =>
    import('@dfs/screens/OnboardingHome').then(
      ({OnboardingHome}) => OnboardingHome,
    ),
  [ONBOARDING.LOGIN]: 'LogIn',
  [ONBOARDING.FORGOT_PASSWORD]: 'ForgotPassword',
  [ONBOARDING.RESET_PASSWORD]: 'ResetPassword',
  [ONBOARDING.USERNAME]: 'Username',
  [ONBOARDING.VERIFY_PHONE_CODE]: 'VerifyPhoneCode',
  [ONBOARDING.ADD_EMAIL]: 'AddEmail',
  [ONBOARDING.TOP_BAR_TEXT]: () =>
    import('@dfs/screens/TopBarText').then(({TopBarText}) => TopBarText),
  [ONBOARDING.WELCOME_MODAL]: 'WelcomeModal',
  [HELP_CENTER.HOME]: 'HelpCenter',
  [HELP_CENTER.CONTACT_SUPPORT]: 'ContactSupport',
  [PROFILE.REQUEST_PUSH_NOTIFICATION_PERMISSION]:
    'PushNotificationsRequestModal',
  [HELP_CENTER.ABOUT_VASK]: 'AboutVask',
  [WALLET.DEPOSIT_FUNDS]: 'DepositFunds',
  [WALLET.PAYPAL]: 'PayPal',
  [WALLET.INTERCHECKS_WITHDRAWALS]: 'InterchecksWithdrawal',
  [WALLET.WITHDRAWALS]: 'WithdrawFunds',
  [WALLET.WITHDRAWAL_PAYPAL]: 'PaypalWithdrawal',
  [WALLET.WITHDRAW_MODAL_MONEYLINE]: 'MoneylineWithdrawal',
  [WALLET.WITHDRAWAL_REFUNDS]: 'ConfirmWithdrawal',
  [WALLET.TRANSACTION_HISTORY]: 'TransactionHistory',
  [WALLET.DEPOSIT_CTA]: 'DepositCTAModal',
  [WALLET.DEPOSIT_MODAL_MONEYLINE]: 'DepositModalMoneyline',
  [WALLET.PAYMENT_PROCESSING]: 'PaymentProcessing',
  [WALLET.ADD_NEW_CARD]: 'AddNewCard',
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
  [GENERAL.VASK_LOGO]: () => barPlaceholder(GENERAL.VASK_LOGO, 'Vask'),
  [GENERAL.ICON_BUTTON]: () => barPlaceholder(GENERAL.ICON_BUTTON, 'i'),
  [GENERAL.MODAL_OVERLAY]: 'ModalOverlay',
  [VERIFY_IDENTITY.HOME]: 'VerifyIdentity',
  [VERIFY_IDENTITY.CANCEL_VERIFICATION_CONFIRMATION_BUTTON]: () =>
    barPlaceholder(
      VERIFY_IDENTITY.CANCEL_VERIFICATION_CONFIRMATION_BUTTON,
      '✕',
    ),
  [VERIFY_IDENTITY.PHOTO_IDENTIFICATION_UPLOAD]:
    'PhotoIdentificationUploadModal',
  [RESPONSIBLE_GAMING.HOME]: 'ResponsibleGaming',
  [RESPONSIBLE_GAMING.RESPONSIBLE_GAMING_INFO]: 'ResponsibleGamingInfo',
  [RESPONSIBLE_GAMING.CONFIRM_EXCLUSION]: 'ConfirmExclusion',
  [LIVE.HOME]: 'Tracking',
  [LOCATION.LOCATION_ACCESS_DENIED]: 'LocationAccessDenied',
  [LOCATION.LOCATION_DENIED]: 'LocationDenied',
  [LOCATION.LOCATION_NEEDED]: 'LocationRequired',
  [LOCATION.WHEELS_DENIED]: 'WheelsDenied',
  [LOCATION.SQUAD_DENIED]: 'SquadLocationDenied',
  [PICK_SELECTION.PICK_EM]: 'PickEmContest',
  [PICK_SELECTION.PICK_EM_PRIMER]: 'PickEmPrimer',
  [MY_CONTESTS.HOME]: 'MyContests',
  [MY_CONTESTS.OTHER_USER]: 'UserEntries',
  [ENTRIES.MODAL]: 'EntryModal',
  [ENTRIES.LEADERBOARD_SCORE_GROUP]: 'LeaderboardScoreGroup',
  [ADMIN.QUESTION_VERIFICATION]: 'QuestionVerification',
  [ADMIN.MULTILINE_VERIFICATION]: 'MultiLineVerification',
  [ADMIN.DASHBOARD]: 'AdminDashboard',
  [ADMIN.USER_SELECTION]: 'UserDashboard',
  [ADMIN.CONTEST]: 'ContestDashboard',
  [ADMIN.LOBBY_HEROES]: 'LobbyHeroes',
  [ADMIN.SPORTSBOOK_TASKS]: 'SportsbookRefreshTasks',
  [ADMIN.NOT_SUPPORTED]: 'NotSupported',
  [GAME_SCORE.CONTEST]: 'GameScoreContest',
  [MULTI_SPORT.CONTEST]: 'MultiSportContest',
  [FTP.HOW_TO_PLAY]: 'PickEmHowToPlay',
  [WHEELS.REVIEW_ENTRY]: 'WheelsReviewEntry',
  [WHEELS.WHEEL_SPIN_PAGE]: 'WheelSpin',
  [WHEELS.HOW_TO_PLAY]: 'HowToPlayWheels',
  [WHEELS.FTUE_MODAL]: 'WheelsFTUEModal',
  [WHEELS.RONDEL_LOGO]: () => barPlaceholder(WHEELS.RONDEL_LOGO, 'Rondel'),
  [WHEELS.PICK_SELECTION]: 'WheelsPickSelection',
  [WHEELS.MULTI_LINE_PICK_SELECTION]: 'WheelsMultiLineContest',
  [COMMUNITY.HOME]: 'Community',
  [SQUAD.CONTEST]: 'SquadContest',
  [SQUAD.CORVANA_LOGO]: () => barPlaceholder(SQUAD.CORVANA_LOGO, 'Corvana'),
  [SQUAD.REVIEW_ENTRY]: 'SquadReviewEntry',
  [SQUAD.SQUAD_FTUE]: 'SquadFTUE',
  [SQUAD.SQUAD_HTP]: 'SquadHTP',
  [MULTI_LINE.MULTI_LINE_CONTEST]: 'MultiLineContest',
  [MULTI_LINE.REVIEW_ENTRY]: 'MultiLineReviewEntry',
  [MULTI_LINE.FTUE]: 'MultiLineFtueModal',
  [MULTI_LINE.RULES]: 'MultiLineRulesModal',
  [MULTI_LINE.PROJECTIONS_OVERLAY]: 'MultiLineProjectionsOverlay',
  [PROMOS.HOME]: 'PromoLobby',
}

export function loadScreen(
  id: string,
): RegisteredComponent | Promise<RegisteredComponent> {
  const screen = SCREENS[id]
  return typeof screen === 'function' ? screen() : placeholder(id, screen ?? id)
}

/** A screen that opens before the start is through would show its texts' keys. */
async function loadWithTexts(id: string): Promise<RegisteredComponent> {
  const texts = i18nService.textsReady().catch(() => {})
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
    GENERAL.POPUP,
    GENERAL.NAG_ALERT,
    GENERAL.VASK_LOGO,
    GENERAL.ICON_BUTTON,
    ONBOARDING.TOP_BAR_TEXT,
  ]) {
    preloadComponent(id)
  }
}
