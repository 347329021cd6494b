/*
 * Maps screen ids to functions that return their components, and derives from that map the values
 * each screen is opened with. loadScreen in the registry imports this module on demand, looks up
 * the id and calls the function it finds. An id without a line here is still registered, but
 * loading it throws. The types at the end follow the map, so a new line extends the lookup and the
 * type checks together.
 */
import {AdminDashboard} from '@dfs/admin/dashboard/AdminDashboard'
import {ContestDashboard} from '@dfs/admin/dashboard/ContestDashboard'
import {LobbyHeroes} from '@dfs/admin/heroes/LobbyHeroes'
import {NotSupported} from '@dfs/admin/NotSupported'
import {SportsbookRefreshTasks} from '@dfs/admin/sportsbook/SportsbookRefreshTasks'
import {UserDashboard} from '@dfs/admin/users/UserDashboard'
import {MultiLineVerification} from '@dfs/admin/verification/MultiLineVerification'
import {QuestionVerification} from '@dfs/admin/verification/QuestionVerification'
import {App} from '@dfs/app/Main'
import {Community} from '@dfs/community/Community'
import {CloseModalButton} from '@dfs/components/TopBar/CloseModalButton'
import {PressableIconButton} from '@dfs/components/TopBar/PressableIconButton'
import {TopBarText} from '@dfs/components/TopBar/TopBarText'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {MultiLineContest} from '@dfs/contests/multiLine/MultiLineContest'
import {MultiLineProjectionsOverlay} from '@dfs/contests/multiLine/projections/MultiLineProjectionsOverlay'
import {MultiLineReviewEntry} from '@dfs/contests/multiLine/review/MultiLineReviewEntry'
import {WheelsMultiLineContest} from '@dfs/contests/multiLine/WheelsMultiLineContest'
import {EntryModal} from '@dfs/entries/modal/EntryModal'
import {LeaderboardScoreGroup} from '@dfs/entries/scoreGroup/LeaderboardScoreGroup'
import {GameScoreContest} from '@dfs/freeToPlay/gameScore/GameScoreContest'
import {PickEmHowToPlay} from '@dfs/freeToPlay/howToPlay/PickEmHowToPlay'
import {MultiSportContest} from '@dfs/freeToPlay/multiSport/MultiSportContest'
import {AboutVask} from '@dfs/helpCenter/AboutVask'
import {ContactSupport} from '@dfs/helpCenter/ContactSupport'
import {HelpCenter} from '@dfs/helpCenter/HelpCenter'
import {PushNotificationsRequestModal} from '@dfs/helpCenter/PushNotificationsRequestModal'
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
import {MyContests} from '@dfs/myContests/home/MyContests'
import {UserEntries} from '@dfs/myContests/otherUser/UserEntries'
import {Tracking} from '@dfs/myContests/tracking/Tracking'
import {AddEmail as SignUpEmail} from '@dfs/onboarding/addEmail/AddEmail'
import {OnboardingHome} from '@dfs/onboarding/home/OnboardingHome'
import {LogIn} from '@dfs/onboarding/logIn/LogIn'
import {ForgotPassword} from '@dfs/onboarding/password/ForgotPassword'
import {ResetPassword} from '@dfs/onboarding/password/ResetPassword'
import {Username} from '@dfs/onboarding/username/Username'
import {VerifyPhoneCode} from '@dfs/onboarding/verifyCode/VerifyPhoneCode'
import {WelcomeModal} from '@dfs/onboarding/welcome/WelcomeModal'
import {AddEmail} from '@dfs/profile/edit/AddEmail'
import {AddPhoneNumber} from '@dfs/profile/edit/AddPhoneNumber'
import {EditUsername} from '@dfs/profile/edit/EditUsername'
import {Profile} from '@dfs/profile/home/Profile'
import {ConfirmExclusion} from '@dfs/responsibleGaming/exclusion/ConfirmExclusion'
import {ResponsibleGaming} from '@dfs/responsibleGaming/home/ResponsibleGaming'
import {ResponsibleGamingInfo} from '@dfs/responsibleGaming/info/ResponsibleGamingInfo'
import {SquadContest} from '@dfs/squad/contest/SquadContest'
import {SquadFTUE} from '@dfs/squad/howToPlay/SquadFTUE'
import {SquadHTP} from '@dfs/squad/howToPlay/SquadHTP'
import {SquadLogo} from '@dfs/squad/howToPlay/SquadLogo'
import {SquadReviewEntry} from '@dfs/squad/review/SquadReviewEntry'
import {CancelVerificationConfirmationButton} from '@dfs/verifyIdentity/CancelVerificationConfirmationButton'
import {VerifyIdentity} from '@dfs/verifyIdentity/VerifyIdentity'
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
import {HowToPlayWheels} from '@dfs/wheels/howToPlay/HowToPlayWheels'
import {RondelLogo} from '@dfs/wheels/howToPlay/RondelLogo'
import {WheelsFTUEModal} from '@dfs/wheels/howToPlay/WheelsFTUEModal'
import {WheelsReviewEntry} from '@dfs/wheels/review/WheelsReviewEntry'
import {WheelSpin} from '@dfs/wheels/spin/WheelSpin'

/**
 * MAIN, CONFIG_ERROR and FORCE_UPDATE are left out because they are ids themselves, not groups,
 * and are read from NAVIGATION_SCREENS directly.
 */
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

/**
 * Every screen by its id. The bundler runs a screen's module when its line is first
 * called, so that a player's phone runs only what it shows.
 */
export const SCREENS = {
  // The value is a function and not the component itself, so building the map reads no imported
  // screen. The component must carry a screenName equal to its key, or the registry test fails.
  // This one is loaded ahead by preloadCommonScreens, and its views are left out of the general
  // screen log.
  [NAVIGATION_SCREENS.MAIN]: () => App,
  // Loaded ahead as well, so that it can be shown when the network is gone.
  [NAVIGATION_SCREENS.CONFIG_ERROR]: () => ConfigError,
  // goToForceAppUpdate makes this the sole page of a new root, so there is no page under it to go
  // back to.
  [NAVIGATION_SCREENS.FORCE_UPDATE]: () => ForceAppUpdate,
  [LOBBY.HOME]: () => Lobby,
  [LOBBY.PICK_EM]: () => PickEmLobby,
  [PROFILE.HOME]: () => Profile,
  // Also reached from notificationNavigationHandler, which passes on whatever else came with the
  // screen id. The component has to cope with values it doesn't know.
  [PROFILE.EDIT_USERNAME]: () => EditUsername,
  // Not the same component as the one under ONBOARDING.ADD_EMAIL: both modules export the name
  // AddEmail, and the sign-up one is renamed on import. Swapping them would put a sign-up step
  // into the profile.
  [PROFILE.ADD_EMAIL]: () => AddEmail,
  [PROFILE.ADD_PHONE_NUMBER]: () => AddPhoneNumber,
  // May lie twice in one stack: for one product nestedOnboarding puts it over itself with the
  // log-in mode in passProps, where the others get ONBOARDING.LOGIN.
  [ONBOARDING.HOME]: () => OnboardingHome,
  [ONBOARDING.LOGIN]: () => LogIn,
  [ONBOARDING.FORGOT_PASSWORD]: () => ForgotPassword,
  // goToResetPassword puts this over the home and log-in pages, and both the address and the code
  // may be absent.
  [ONBOARDING.RESET_PASSWORD]: () => ResetPassword,
  [ONBOARDING.USERNAME]: () => Username,
  // goToPhoneCode passes hasAccount and codeLength. It sets a new root with the onboarding home
  // beneath, so going back leads there and not to the step that refused the code.
  [ONBOARDING.VERIFY_PHONE_CODE]: () => VerifyPhoneCode,
  [ONBOARDING.ADD_EMAIL]: () => SignUpEmail,
  // A part of top bars and not a page: pageOptions names it as the title component and passes the
  // text's key.
  [ONBOARDING.TOP_BAR_TEXT]: () => TopBarText,
  [ONBOARDING.WELCOME_MODAL]: () => WelcomeModal,
  [HELP_CENTER.HOME]: () => HelpCenter,
  [HELP_CENTER.CONTACT_SUPPORT]: () => ContactSupport,
  // The id belongs to the profile group although the component lives with the help center. The key
  // decides what is opened, so the folder is no guide to the group.
  [PROFILE.REQUEST_PUSH_NOTIFICATION_PERMISSION]: () =>
    PushNotificationsRequestModal,
  [HELP_CENTER.ABOUT_VASK]: () => AboutVask,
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
  // openWebView checks the address before it opens this. Opening the id directly skips that check.
  [GENERAL.WEBVIEW]: () => GenericWebView,
  [GENERAL.CLOSE_MODAL]: () => CloseModalButton,
  // Logs its own views, as the alert below does, because the general log would name the screen but
  // not the message. Both are loaded ahead.
  [GENERAL.POPUP]: () => Popup,
  [GENERAL.NAG_ALERT]: () => NagAlert,
  [GENERAL.VASK_LOGO]: () => VaskLogo,
  // iconButton passes the screen to open, the icon's name and that screen's props, the last under
  // the name additionalOptions.
  [GENERAL.ICON_BUTTON]: () => PressableIconButton,
  [GENERAL.MODAL_OVERLAY]: () => ModalOverlay,
  [VERIFY_IDENTITY.HOME]: () => VerifyIdentity,
  [VERIFY_IDENTITY.CANCEL_VERIFICATION_CONFIRMATION_BUTTON]: () =>
    CancelVerificationConfirmationButton,
  // Another id whose group differs from its component's folder, which is the wallet's.
  [VERIFY_IDENTITY.PHOTO_IDENTIFICATION_UPLOAD]: () =>
    PhotoIdentificationUploadModal,
  [RESPONSIBLE_GAMING.HOME]: () => ResponsibleGaming,
  [RESPONSIBLE_GAMING.RESPONSIBLE_GAMING_INFO]: () => ResponsibleGamingInfo,
  [RESPONSIBLE_GAMING.CONFIRM_EXCLUSION]: () => ConfirmExclusion,
  [LIVE.HOME]: () => Tracking,
  [LOCATION.LOCATION_ACCESS_DENIED]: () => LocationAccessDenied,
  [LOCATION.LOCATION_DENIED]: () => LocationDenied,
  [LOCATION.LOCATION_NEEDED]: () => LocationRequired,
  [LOCATION.WHEELS_DENIED]: () => WheelsDenied,
  [LOCATION.SQUAD_DENIED]: () => SquadLocationDenied,
  // Shares a module with WheelsPickSelection, so opening either one first runs the code of both.
  // It is among the contests that keepPlace brings back after a reload.
  [PICK_SELECTION.PICK_EM]: () => PickEmContest,
  [PICK_SELECTION.PICK_EM_PRIMER]: () => PickEmPrimer,
  [MY_CONTESTS.HOME]: () => MyContests,
  [MY_CONTESTS.OTHER_USER]: () => UserEntries,
  // namedEntry builds the values for this from a message or a link: both ids become strings, so 12
  // arrives as '12', and an absent user arrives as null.
  [ENTRIES.MODAL]: () => EntryModal,
  [ENTRIES.LEADERBOARD_SCORE_GROUP]: () => LeaderboardScoreGroup,
  [ADMIN.QUESTION_VERIFICATION]: () => QuestionVerification,
  [ADMIN.MULTILINE_VERIFICATION]: () => MultiLineVerification,
  [ADMIN.DASHBOARD]: () => AdminDashboard,
  [ADMIN.USER_SELECTION]: () => UserDashboard,
  [ADMIN.CONTEST]: () => ContestDashboard,
  [ADMIN.LOBBY_HEROES]: () => LobbyHeroes,
  [ADMIN.SPORTSBOOK_TASKS]: () => SportsbookRefreshTasks,
  [ADMIN.NOT_SUPPORTED]: () => NotSupported,
  [GAME_SCORE.CONTEST]: () => GameScoreContest,
  [MULTI_SPORT.CONTEST]: () => MultiSportContest,
  [FTP.HOW_TO_PLAY]: () => PickEmHowToPlay,
  [WHEELS.REVIEW_ENTRY]: () => WheelsReviewEntry,
  [WHEELS.WHEEL_SPIN_PAGE]: () => WheelSpin,
  [WHEELS.HOW_TO_PLAY]: () => HowToPlayWheels,
  [WHEELS.FTUE_MODAL]: () => WheelsFTUEModal,
  // Serves as the title component of the wheels page, with this id as both its name and its
  // component id.
  [WHEELS.RONDEL_LOGO]: () => RondelLogo,
  [WHEELS.PICK_SELECTION]: () => WheelsPickSelection,
  // Opened by goToMultiLineWheelsContest with both bars hidden, so the page itself has to offer
  // any title or way back.
  [WHEELS.MULTI_LINE_PICK_SELECTION]: () => WheelsMultiLineContest,
  [COMMUNITY.HOME]: () => Community,
  [SQUAD.CONTEST]: () => SquadContest,
  [SQUAD.CORVANA_LOGO]: () => SquadLogo,
  [SQUAD.REVIEW_ENTRY]: () => SquadReviewEntry,
  [SQUAD.SQUAD_FTUE]: () => SquadFTUE,
  [SQUAD.SQUAD_HTP]: () => SquadHTP,
  // A separate page from WHEELS.MULTI_LINE_PICK_SELECTION. keepPlace lists that one and not this,
  // so a reload doesn't bring this page back.
  [MULTI_LINE.MULTI_LINE_CONTEST]: () => MultiLineContest,
  [MULTI_LINE.REVIEW_ENTRY]: () => MultiLineReviewEntry,
  [MULTI_LINE.FTUE]: () => MultiLineFtueModal,
  [MULTI_LINE.RULES]: () => MultiLineRulesModal,
  [MULTI_LINE.PROJECTIONS_OVERLAY]: () => MultiLineProjectionsOverlay,
  [PROMOS.HOME]: () => PromoLobby,
}

/** What a screen is opened with: all that it asks for but its own id. */
type Values<Props> = Props extends undefined
  ? undefined
  : Omit<Props, 'componentId'>

/**
 * For each id this takes the component that its function returns, then that component's first
 * parameter. Props of {componentId: string; entryId: string} become {entryId: string}, and a
 * component without parameters gives undefined. Values works through a union member by member, so
 * optional props keep their undefined. The ids need literal types, as plain strings would merge
 * all keys into one index signature.
 */
type FantasyScreens = {
  [Id in keyof typeof SCREENS]: Values<
    Parameters<ReturnType<(typeof SCREENS)[Id]>>[0]
  >
}

/**
 * Merges the map into the navigation library's own Screens interface, so code typed against that
 * interface knows these ids and their values. This works as an augmentation because the file has
 * imports of its own; without any, it would declare a new module. It exists for the type checker
 * alone and adds nothing at run time, so it holds even where this module is loaded late.
 */
declare module '@platform/navigation/types' {
  interface Screens extends FantasyScreens {}
}
