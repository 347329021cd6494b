/*
 * Assembles the English texts for choosing picks, reviewing an entry and managing questions as an
 * admin. Texts written here are joined with groups from the leagues, multiLine and titles modules,
 * which sit at the same level under their import names. Gaps in double braces are filled at
 * lookup, some through a named formatter such as formatCurrency. The support address in
 * twiceMessage is instead fixed at module load, so that one string draws on both moments.
 */
import {settings} from '@platform/settings'
import {leagueLabel, leagueText, periodClassifiers} from './leagues'
import {multiLineBottomBar, multiLineReviewEntry} from './multiLine'
import {choiceTitles, questionTitles, sectionTitles} from './titles'

/**
 * In adminButton, the content, title, bulkContent and bulkUpdates groups share the same five
 * status keys, so one target status can pick the wording in each. A further status therefore needs
 * an entry in all four. The key names the state being moved to, not the button: available asks
 * whether to show a question and suspended whether to hide it. The single and bulk warnings differ
 * on purpose of scope: bulk locking covers available and suspended questions alike.
 */
export const pickSelection = {
  adminButton: {
    bulkContent: {
      available: 'This will impact all questions with the group icon',
      locked: 'This will lock both available and suspended questions',
      readyToCancel: 'This action cannot be undone',
      readyToVerify: 'This action cannot be undone',
      suspended: 'This will impact all questions with the group icon',
    },
    bulkUpdates: {
      available: 'Show {{numQuestions}} questions?',
      locked: 'Lock {{numQuestions}} questions?',
      readyToCancel: 'Cancel {{numQuestions}} questions?',
      readyToVerify: 'Verify {{numQuestions}} questions?',
      suspended: 'Hide {{numQuestions}} questions?',
    },
    confirm: 'CONFIRM',
    deleted: 'Successfully deleted question',
    savedProductIds: 'Saved new product ids',
    savedQuestion: 'Successfully updated question',
    skip: 'NOT NOW',
    success: 'Successfully updated status',
    updatedLock: 'Successfully updated group lock time',
    content: {
      available:
        'To hide you will need to go back to the regular pick selection screen',
      locked: 'This action cannot be undone',
      readyToCancel: 'This action cannot be undone',
      readyToVerify: 'This action cannot be undone',
      suspended: 'To show again you will need to go to the admin page',
    },
    title: {
      available: 'Show question?',
      locked: 'Lock question?',
      readyToCancel: 'Cancel Question?',
      readyToVerify: 'Verify Question Result?',
      suspended: 'Hide Question?',
    },
  },
  bottomBar: {
    makeMorePicks: 'Make more picks',
    makeMorePicksButtonWithCount: 'MAKE {{remainingLegsTillValid}} MORE PICKS',
    makeMorePicksButtonWithCount_one:
      'MAKE {{remainingLegsTillValid}} MORE PICK',
    makeMorePicksWithCount: 'Make {{remainingLegsTillValid}} more picks',
    makeMorePicksWithCount_one: 'Make {{remainingLegsTillValid}} more pick',
    makeMorePicksWithCount_other: 'Make {{remainingLegsTillValid}} more picks',
    multiplier: '{{multiplier, formatNumberAtMostTwoDecimals}}X',
    reviewEntry: 'Review Entry &&({{currentLegs}} Picks)&&',
    reviewEntryButton: 'REVIEW ENTRY',
  },
  choiceInfo: {
    away: '{{date, formatShortDate}}',
    home: '{{date, formatShortDate}}',
    manual: '{{date, formatShortDate}}',
    noTeams: '{{gameTitle, uppercase}}\n{{date, formatShortDate}}',
    opponent: 'vs {{opponent}} {{date, formatShortDate}}',
    valueAdjustment: '{{valueAdjustment, addSign}} {{unit}}',
    valueAdjustmentV2: '{{valueAdjustment, addSign}} $t({{unit}})',
  },
  choiceInfoBlurb: {
    matchup: 'Single sided matchups are unique to Vadidivid aru Raveroder',
    overUnder:
      'Predict whether the player finishes over or under the projected statistic.',
  },
  errorLoading: {
    button: 'TRY TO RELOAD',
    content:
      'We are experiencing issues loading picks.\nWe apologize for the inconvenience',
    title: 'Unable to Load Contest',
  },
  errors: {
    maxLegs: 'Maximum legs reached, please clear a selection to continue.',
    maxMultiplierReached:
      'Player unavailable to add. Max payout multiplier limit reached',
    multipleQuestionsUnavailable:
      '{{numUnavailable}} questions in your entry are no longer available.',
    oneQuestionUnavailable: 'A question in your entry is no longer available.',
    playerSelected:
      'This player is already in your entry. Remove that pick first to choose another one.',
    questionNoLongerAvailable: 'This question is no longer available.',
    paytableError: {
      loading: 'GETTING PAYOUTS ...',
      message:
        'There was an error calculating your payout. \nPlease TRY AGAIN.',
      tryAgain: 'TRY AGAIN',
    },
  },
  matchupPrefix: {
    leastStat: 'Fewer ',
    mostStat: 'More ',
  },
  matchupVsText: 'VS',
  picksLockIn: 'Picks lock in ',
  promoSwapped: 'Only one promo can be selected for entry at a time',
  questionSwapped:
    'A question in your entry was swapped for the player you selected',
  questionSwappedWheels:
    'Pick swapped. Your entry must contain picks from 2 teams.',
  questionSwappedWheels_plural:
    'Picks swapped. Your entry must contain picks from 2 teams.',
  questionSwapped_plural:
    '{{count}} questions in your entry were swapped for the player you selected',
  earlierMessage:
    'Your earlier entry of {{entryFee, formatCurrency}} was placed after all. To Review, go to the Entries page.',
  successMessage:
    'Your entry was successfully submitted. To Review, go to the Entries page.',
  twiceMessage: `Your entry of {{entryFee, formatCurrency}} was placed twice. Please write to ${settings.supportEmail} to have one of them taken back.`,
  playerBox: {
    gameInfo: {
      away: '@ {{opponentAbbreviation, uppercase}} - ',
      home: 'vs {{opponentAbbreviation, uppercase}} - ',
      opponent: 'vs {{opponent}} - ',
      picksLockIn: 'Locks In ',
      promoEndsIn: 'Promo Ends In ',
      shortName: '{{shortName}} - ',
      time: '{{date, formatShortDate}}',
    },
    promoLabels: {
      discountedLine: 'DISCOUNTED STAT',
      freeSquare: 'FREE PICK',
      payoutBoost: 'INCREASED PAYOUT',
    },
    title: '{{firstName}} {{lastName}}',
  },
  primer: {
    close: 'CLOSE',
    fullRules: 'FULL RULES',
    login: 'LOG IN',
    signUp: 'SIGN UP',
    title: 'How to Play: Pick ‘Em',
  },
  review: {
    addNewTeam: 'Add a player from one more team to your entry',
    addPicks: 'MAKE MORE PICKS',
    addTeams: 'Edit your entry to include\na player from 1 more team!',
    changedFee: 'Entry fee: {{entryFee, formatCurrency}}',
    entryAmount: 'ENTRY AMOUNT',
    flexTitle: 'Coverage',
    info: 'Your entry amount is\nincluded in your payout',
    infoFlex:
      'With Coverage you can still win when not all of your picks are correct.\nYour entry amount is included in your payout',
    invalidPayout: '--',
    makeMorePicks: "Make at least {{minLegs}} picks,\nand you're good to go!",
    'makeMorePicks-default': 'Minimum of {{minLegs}} picks required',
    'makeMorePicks-flex': 'Minimum of {{minLegs}} picks required for Coverage',
    makeMorePicksButton: 'EDIT YOUR PICKS',
    max: 'MAX: {{maxEntryFee, formatCurrency}}',
    multiplier: 'MULTIPLIER',
    nothingLeft: 'MAX REACHED FOR THESE PICKS',
    payout: 'PAYOUT',
    payoutWithQuestions: '&&{{correctAnswers}}/{{totalAnswers}} = &&{{payout}}',
    payouts: 'PAYOUTS',
    processing: 'PROCESSING...',
    submit: 'SUBMIT ENTRY',
    title: 'Review Entry',
    duplicateEntryError: {
      clearPicks: 'CLEAR & ADD NEW PICKS',
      content: 'Fees on identical entries exceed the entry max',
      dismiss: 'DISMISS',
      title: 'Fees on Same Entry Exceed Max',
    },
    insufficientFunds: {
      acceptButton: 'DEPOSIT FUNDS',
      cancelButton: 'CANCEL',
      content:
        "You don't have enough funds to play. Either change your entry amount or deposit additional funds to play.",
      title: 'Insufficient Funds',
    },
    unconfirmed: {
      acceptButton: 'PLACE ANOTHER',
      cancelButton: 'NO',
      content:
        'Your last entry with these picks isn’t confirmed yet. It may still appear on the Entries page.',
      title: 'Place Another Entry?',
    },
  },
  search: {
    noResults: {
      body: 'Results were not found for\n"{{searchTerm}}"',
      title: 'No search results found',
    },
    placeholder: 'Search...',
    placeholderV2: 'Search {{leagueText}}...',
  },
  tabLabels: {
    matchups: 'MATCHUPS',
    overUnder: 'OVER/UNDER',
  },
  leagueLabel,
  leagueText,
  periodClassifiers,
  multiLineBottomBar,
  multiLineReviewEntry,
  choiceTitles,
  questionTitles,
  sectionTitles,
}
