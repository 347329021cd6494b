import {App} from '@dfs/app/Main'
import {CloseModalButton} from '@dfs/components/TopBar/CloseModalButton'
import {PressableIconButton} from '@dfs/components/TopBar/PressableIconButton'
import {TopBarText} from '@dfs/components/TopBar/TopBarText'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {MultiLineContest} from '@dfs/contests/multiLine/MultiLineContest'
import {MultiLineProjectionsOverlay} from '@dfs/contests/multiLine/projections/MultiLineProjectionsOverlay'
import {MultiLineReviewEntry} from '@dfs/contests/multiLine/review/MultiLineReviewEntry'
import {WheelsMultiLineContest} from '@dfs/contests/multiLine/WheelsMultiLineContest'
import {VaskLogo} from '@dfs/icons/VaskLogo'
import {Lobby} from '@dfs/lobby/home/Lobby'
import {MultiLineFtueModal} from '@dfs/lobby/howToPlay/MultiLineFtueModal'
import {MultiLineRulesModal} from '@dfs/lobby/howToPlay/MultiLineRulesModal'
import {PickEmPrimer} from '@dfs/lobby/howToPlay/PickEmPrimer'
import {PickEmContest, WheelsPickSelection} from '@dfs/lobby/howToPlay/shells'
import {PickEmLobby} from '@dfs/lobby/pickEm/PickEmLobby'
import {PromoLobby} from '@dfs/lobby/pickEm/PromoLobby'
import {LocationAccessDenied} from '@dfs/modals/location/LocationAccessDenied'
import {LocationDenied} from '@dfs/modals/location/LocationDenied'
import {LocationRequired} from '@dfs/modals/location/LocationRequired'
import {SquadLocationDenied} from '@dfs/modals/location/SquadLocationDenied'
import {WheelsDenied} from '@dfs/modals/location/WheelsDenied'
import {NagAlert} from '@dfs/modals/nagAlert/NagAlert'
import {ModalOverlay} from '@dfs/modals/overlay/ModalOverlay'
import {Popup} from '@dfs/modals/popup/Popup'
import {ConfigError} from '@dfs/modals/stopped/ConfigError'
import {ForceAppUpdate} from '@dfs/modals/stopped/ForceAppUpdate'
import {GenericWebView} from '@dfs/modals/webView/GenericWebView'
import {OnboardingHome} from '@dfs/onboarding/home/OnboardingHome'
import {ConfirmExclusion} from '@dfs/responsibleGaming/exclusion/ConfirmExclusion'
import {ResponsibleGaming} from '@dfs/responsibleGaming/home/ResponsibleGaming'
import {ResponsibleGamingInfo} from '@dfs/responsibleGaming/info/ResponsibleGamingInfo'
import {AddNewCard} from '@dfs/wallet/card/AddNewCard'
import {DepositFunds} from '@dfs/wallet/deposit/DepositFunds'
import {TransactionHistory} from '@dfs/wallet/history/TransactionHistory'
import {DepositCTAModal} from '@dfs/wallet/modals/DepositCTAModal'
import {PhotoIdentificationUploadModal} from '@dfs/wallet/modals/PhotoIdentificationUploadModal'
import {DepositModalMoneyline} from '@dfs/wallet/moneyline/DepositModalMoneyline'
import {MoneylineWithdrawal} from '@dfs/wallet/moneyline/MoneylineWithdrawal'
import {PaymentProcessing} from '@dfs/wallet/moneyline/PaymentProcessing'
import {PayPal} from '@dfs/wallet/paypal/PayPal'
import {ConfirmWithdrawal} from '@dfs/wallet/withdrawal/ConfirmWithdrawal'
import {InterchecksWithdrawal} from '@dfs/wallet/withdrawal/InterchecksWithdrawal'
import {PaypalWithdrawal} from '@dfs/wallet/withdrawal/PaypalWithdrawal'
import {WithdrawFunds} from '@dfs/wallet/withdrawal/WithdrawFunds'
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
    [LOBBY.PICK_EM]: () => PickEmLobby,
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
    [WALLET.DEPOSIT_FUNDS]: () => DepositFunds,
    [WALLET.PAYPAL]: () => PayPal,
    [WALLET.INTERCHECKS_WITHDRAWALS]: () => InterchecksWithdrawal,
    [WALLET.WITHDRAWALS]: () => WithdrawFunds,
    [WALLET.WITHDRAWAL_PAYPAL]: () => PaypalWithdrawal,
    [WALLET.WITHDRAW_MODAL_MONEYLINE]: () => MoneylineWithdrawal,
    [WALLET.WITHDRAWAL_REFUNDS]: () => ConfirmWithdrawal,
    [WALLET.TRANSACTION_HISTORY]: () => TransactionHistory,
    [WALLET.DEPOSIT_CTA]: () => DepositCTAModal,
    [WALLET.DEPOSIT_MODAL_MONEYLINE]: () => DepositModalMoneyline,
    [WALLET.PAYMENT_PROCESSING]: () => PaymentProcessing,
    [WALLET.ADD_NEW_CARD]: () => AddNewCard,
    [GENERAL.WEBVIEW]: () => GenericWebView,
    [GENERAL.CLOSE_MODAL]: () => CloseModalButton,
    [GENERAL.POPUP]: () => Popup,
    [GENERAL.NAG_ALERT]: () => NagAlert,
    [GENERAL.VASK_LOGO]: () => VaskLogo,
    [GENERAL.ICON_BUTTON]: () => PressableIconButton,
    [GENERAL.MODAL_OVERLAY]: () => ModalOverlay,
    [VERIFY_IDENTITY.HOME]: 'onboarding.goToIdentityVerification',
    [VERIFY_IDENTITY.CANCEL_VERIFICATION_CONFIRMATION_BUTTON]: barPart(
      VERIFY_IDENTITY.CANCEL_VERIFICATION_CONFIRMATION_BUTTON,
      '✕',
    ),
    [VERIFY_IDENTITY.PHOTO_IDENTIFICATION_UPLOAD]: () =>
      PhotoIdentificationUploadModal,
    [RESPONSIBLE_GAMING.HOME]: () => ResponsibleGaming,
    [RESPONSIBLE_GAMING.RESPONSIBLE_GAMING_INFO]: () => ResponsibleGamingInfo,
    [RESPONSIBLE_GAMING.CONFIRM_EXCLUSION]: () => ConfirmExclusion,
    [LIVE.HOME]: 'navTitles.live',
    [LOCATION.LOCATION_ACCESS_DENIED]: () => LocationAccessDenied,
    [LOCATION.LOCATION_DENIED]: () => LocationDenied,
    [LOCATION.LOCATION_NEEDED]: () => LocationRequired,
    [LOCATION.WHEELS_DENIED]: () => WheelsDenied,
    [LOCATION.SQUAD_DENIED]: () => SquadLocationDenied,
    [PICK_SELECTION.PICK_EM]: () => PickEmContest,
    [PICK_SELECTION.PICK_EM_PRIMER]: () => PickEmPrimer,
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
    [WHEELS.PICK_SELECTION]: () => WheelsPickSelection,
    [WHEELS.MULTI_LINE_PICK_SELECTION]: () => WheelsMultiLineContest,
    [COMMUNITY.HOME]: 'navTitles.recentWins',
    [SQUAD.CONTEST]: 'Corvana',
    [SQUAD.CORVANA_LOGO]: barPart(SQUAD.CORVANA_LOGO, 'Corvana'),
    [SQUAD.REVIEW_ENTRY]: 'squad.reviewEntry.title',
    [SQUAD.SQUAD_FTUE]: 'squad.ftue.title',
    [SQUAD.SQUAD_HTP]: 'squad.howToPlay.title',
    [MULTI_LINE.MULTI_LINE_CONTEST]: () => MultiLineContest,
    [MULTI_LINE.REVIEW_ENTRY]: () => MultiLineReviewEntry,
    [MULTI_LINE.FTUE]: () => MultiLineFtueModal,
    [MULTI_LINE.RULES]: () => MultiLineRulesModal,
    [MULTI_LINE.PROJECTIONS_OVERLAY]: () => MultiLineProjectionsOverlay,
    [PROMOS.HOME]: () => PromoLobby,
  }
