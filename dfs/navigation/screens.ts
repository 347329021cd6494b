import {App} from '@dfs/app/Main'
import {CloseModalButton} from '@dfs/components/ModalHeader/CloseModalButton'
import {TopBarText} from '@dfs/components/TopBar/TopBarText'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Lobby} from '@dfs/lobby/home/Lobby'
import {NagAlert} from '@dfs/modals/nagAlert/NagAlert'
import {Popup} from '@dfs/modals/popup/Popup'
import {ConfigError} from '@dfs/modals/stopped/ConfigError'
import {ForceAppUpdate} from '@dfs/modals/stopped/ForceAppUpdate'
import {GenericWebView} from '@dfs/modals/webView/GenericWebView'
import {OnboardingHome} from '@dfs/onboarding/home/OnboardingHome'
import type {FantasyScreen} from './FantasyScreen'
import {barPlaceholder} from './placeholder'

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

const barPart = (id: string, text: string) => () => barPlaceholder(id, text)

/**
 * Every screen by its id. The bundler runs a screen's module when its line is first
 * called, so that a player's phone runs only what it shows. A title, or a text's key,
 * holds the place of a screen that isn't built yet.
 */
export const SCREENS: Readonly<Record<string, (() => FantasyScreen) | string>> =
  {
    [NAVIGATION_SCREENS.MAIN]: () => App,
    [NAVIGATION_SCREENS.CONFIG_ERROR]: () => ConfigError,
    [NAVIGATION_SCREENS.FORCE_UPDATE]: () => ForceAppUpdate,
    [LOBBY.HOME]: () => Lobby,
    [LOBBY.PICK_EM]: "Pick 'Em",
    [PROFILE.HOME]: 'navTitles.profile',
    [PROFILE.EDIT_USERNAME]: 'profile.edit.username.header',
    [PROFILE.ADD_EMAIL]: 'profile.add.email.header',
    [PROFILE.ADD_PHONE_NUMBER]: 'profile.add.phoneNumber.header',
    [ONBOARDING.HOME]: () => OnboardingHome,
    [ONBOARDING.LOGIN]: 'onboarding.logIn.topBarText',
    [ONBOARDING.FORGOT_PASSWORD]: 'onboarding.forgotPassword.header',
    [ONBOARDING.RESET_PASSWORD]: 'onboarding.resetPassword.topBarText',
    [ONBOARDING.USERNAME]: 'onboarding.signUp.username.header',
    [ONBOARDING.VERIFY_PHONE_CODE]: 'onboarding.verifyPhone.title',
    [ONBOARDING.ADD_EMAIL]: 'onboarding.signUp.email.header',
    [ONBOARDING.TOP_BAR_TEXT]: () => TopBarText,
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
    [GENERAL.WEBVIEW]: () => GenericWebView,
    [GENERAL.CLOSE_MODAL]: () => CloseModalButton,
    [GENERAL.POPUP]: () => Popup,
    [GENERAL.NAG_ALERT]: () => NagAlert,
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
