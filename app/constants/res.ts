import {ENUMS} from '@services/shared/enums'
import {
  DynamicTextOptions,
  Fonts,
  MediaQueries,
  ScreenHeight,
} from './appearance'
import {customAppEvents} from './events'
import {Groups} from './groups'
import {routes} from './routes'

/** The golf app's one table of named constants. */
export const res = {
  Advertisements: {
    AdTypes: {Image: 'image', Video: 'video'},
    profile: 'quorinProfile',
    titleBar: 'quorinTitleBar',
  },
  /** A screen loads once; every later load is a reload. */
  AsyncState: {
    Loading: 'Loading',
    Idle: 'Idle',
    Done: 'Done',
    Error: 'Error',
    Reloading: 'Reloading',
  },
  Authentication: {Password: 'password', Invite: 'invite'},
  BackendViews: {Minimal: 'minimal', RoyaleWithCheese: 'royaleWithCheese'},
  CheckStatus: {Complete: 'complete', Incomplete: 'incomplete'},
  Config: {
    UrlTypes: {NewAssets: 'newAssets'},
    Settings: {ContinuePlayModal: 'continuePlayModal'},
  },
  Contests: {
    bettingStates: {
      bettingStatePre: 'preLiveBetting',
      bettingStateLive: 'liveBetting',
      bettingStatePost: 'postBetting',
    },
    type: {wagering: 'wagering', pickem: 'pickem'},
  },
  customAppEvents,
  DynamicTextOptions,
  Entries: {Type: {Wagering: 'wagering', SubContest: 'subContest'}},
  Environment: {
    staging: 'staging',
    production: 'production',
    devDeployed: 'devDeployed',
    demo: 'demo',
    qa1: 'qa1',
    qa2: 'qa2',
  },
  /** Where it is noted that a once-only event was sent. */
  eventStoreTypes: {localStorage: 'LocalStorage', userObject: 'UserObject'},
  /** Topics of the in-process bus. */
  Events: {isTabBarHidden: 'isTabBarHidden'},
  FirstLaunch: {
    build: 'pelto_tarnel_first_launch_build',
    version: 'pelto_tarnel_first_launch_version',
    app: 'pelto_tarnel_first_launch_app',
  },
  Fonts,
  /** Values of a user's `details.ftue`. */
  FTUEStates: {
    ftueTrueNewUserTrue: 'ftueTrueNewUserTrue',
    ftueTrueOldUserFalse: 'ftueTrueOldUserFalse',
    ftueFalseNewUserTrue: 'ftueFalseNewUserTrue',
    ftueFalseNewUserFalse: 'ftueFalseNewUserFalse',
  },
  Games: {
    Type: {
      Playoff: 'playoff',
      Featured: 'featured',
      Tournament: 'tournament',
    },
  },
  Groups,
  I18nPaths: {
    GroupCardBodyCenterPaths: {
      InactiveReadyToStart: 'lobby.home.leagueCard.readyToStart',
      InactiveGroupFull: 'lobby.home.leagueCard.leagueFull',
      InactivePlayersNeeded: 'lobby.home.leagueCard.playersNeeded',
      InactivePlayersNeededNoCount: 'lobby.home.leagueCard.emptyPlayersNeeded',
      FaceoffSeasonEnded: 'lobby.home.leagueCard.seasonCompleted',
      FaceoffNoMatchup: 'lobby.home.leagueCard.noMatchup',
      Empty: '',
    },
  },
  InfoPopupPaths: {
    Royale: '/popup_royale',
    Leagues: '/popup_leagues',
    Trifecta: '/popup_trifecta',
  },
  LastEnvironment: 'pelto_tarnel_last_env_used',
  LocalUrlTypes: {WebView: 'ondrelWebViewUrl', GraphQL: 'clientBackend'},
  Matchups: {
    awayMember: 'awayMember',
    awaySeed: 'awaySeed',
    homeMember: 'homeMember',
    homeSeed: 'homeSeed',
    Status: {
      Scheduled: 'scheduled',
      Pending: 'pending',
      Completed: 'completed',
    },
  },
  MediaQueries,
  Navigation: routes,
  notificationPermissionResultTypes: {
    DENIED: 'DENIED',
    AUTHORIZED: 'AUTHORIZED',
    GRANTED: 'granted',
  },
  notificationViews: {
    lastSeen: 'LAST_SEEN',
    lastInterval: 'NOTIFICATION_INTERVAL',
  },
  Pagination: {
    Wagers: 10,
    Leaderboard: 25,
    /** The id of a wager's row that lacks its texts; it isn't drawn. */
    MissingDataKey: 'LeaderboardBadData',
  },
  /** The last six views are question labels too. */
  Play: {
    views: {
      preLiveBetting: 'preLiveBetting',
      liveBetting: 'liveBetting',
      live: 'live',
      winner: 'winner',
      matchups: 'matchups',
      props: 'props',
      fullTournamentWinner: 'fullTournamentWinner',
      singleRoundWinner: 'singleRoundWinner',
      fullTournamentMatchups: 'fullTournamentMatchups',
      singleRoundMatchups: 'singleRoundMatchups',
      fullTournamentProps: 'fullTournamentProps',
      singleRoundProps: 'singleRoundProps',
    },
  },
  Platforms: {ios: 'ios', android: 'android'},
  PlayoffResults: {won: 'won', lost: 'lost'},
  /** Names of cached queries; some are GraphQL operations as well. */
  Query: {
    Wagers: {Me: 'MyWagers'},
    Me: 'Me',
    Contest: 'Contest',
    Questions: 'Questions',
    Entries: 'Entries',
    GetQuestions: 'GetQuestions',
    GetContests: 'GetContests',
    SubContest: 'SubContest',
    MyLeagues: 'MyLeagues',
    GetMatchupsForGroupAndContest: 'GetMatchupsForGroupAndContest',
    LeagueMemberships: 'LeagueMemberships',
    RemoteConfig: 'RemoteConfig',
    AccessToken: 'AccessToken',
    Internationalization: 'Internationalization',
    CreateLeagueTournaments: 'CreateLeagueTournaments',
    Profile: 'Profile',
  },
  Questions: {
    Status: {
      Created: 'created',
      Available: 'available',
      Locked: 'locked',
      Resolved: 'resolved',
      Canceled: 'canceled',
    },
  },
  /** A key of the leagues until the first ones arrive; no league's id. */
  ReduxState: {Initialized: 'initialized'},
  /** Stands in a league's contest picker for the whole season. */
  Schedule: {Full: 'full-schedule-id'},
  ScreenHeight,
  SseKey: 'PeltoSSE',
  /** Of a contest. */
  Status: {
    Active: 'active',
    Upcoming: 'upcoming',
    Closed: 'closed',
    Shell: 'shell',
    Created: 'created',
  },
  /** Both lengths are allowed. */
  Validation: {LeagueName: {Min: 3, Max: 15}},
  Wagering: {
    types: {wagering: 'wagering', subContest: 'subContest'},
    live: 'live',
    winner: 'winner',
    matchups: 'matchups',
    props: 'props',
    shortTitles: {
      fullTournamentWinner: 'Winner',
      singleRoundWinner: 'Winner',
      fullTournamentMatchups: 'Matchups',
      singleRoundMatchups: 'Matchups',
      fullTournamentProps: 'Props',
      singleRoundProps: 'Props',
    },
  },
  Wagers: {
    Lost: ENUMS.wagerResults.lost,
    Won: ENUMS.wagerResults.won,
    Canceled: ENUMS.wagerResults.canceled,
  },
} as const
