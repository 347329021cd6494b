/*
 * Defines the English texts of the multi-line bottom bar and entry review, and lets the compiler
 * check that they cover the prize types. The satisfies clauses test each object without widening
 * it, so its exact keys remain known to users. PickEmPrizeTypes drives both checks: a new prize
 * type stops compilation until its texts are added. Reviewed leaves out wheels, which is why only
 * the bottom bar has a wheels group.
 */
import type {PickEmPrizeTypes} from '@dfs/enums/entries'
import type {TextTree} from '@platform/texts'

/** The wheels have a review of their own. */
type Reviewed = Exclude<PickEmPrizeTypes, 'wheels'>

/** Among others, texts of these names. */
type Texts<Names extends string> = TextTree & Record<Names, string>

/**
 * Every prize type needs a group of its own here, next to shared texts such as loading. With a
 * count of 3, the flex group gives 'Coverage entry requires 3 more picks'; the _one form has its
 * number written in.
 */
export const multiLineBottomBar = {
  default: {
    invalidMultiplier: 'Multiple too low, add picks or adjust entry',
    makeMorePicksWithCount: 'Entry requires {{count}} more picks',
    makeMorePicksWithCount_one: 'Make at least 1 more pick',
  },
  flex: {
    invalidMultiplier: 'Multiple too low, add picks or adjust entry',
    makeMorePicksWithCount: 'Coverage entry requires {{count}} more picks',
    makeMorePicksWithCount_one: 'Coverage entry requires 1 more pick',
  },
  loading: 'Loading',
  maxMultiplierReached: 'The max multiple for your entry has been reached',
  payoutPreview: '{{entryFee, formatCurrency}} pays {{payout, formatCurrency}}',
  picksButton: '{{currentLegs}} Picks · {{multiplier}}x',
  tryAgain: 'Try Again',
  unableToLoad: 'Unable to load prize',
  viewEntry: 'View Entry',
  wheels: {
    invalidMultiplier: 'Multiple too low, add picks or adjust entry',
    makeMorePicksWithCount: 'Wheels requires {{count}} more picks',
    makeMorePicksWithCount_one: '1 Pick Selected - Make 1 More Pick',
  },
} satisfies TextTree & Record<PickEmPrizeTypes, TextTree>

/**
 * Under buttons and payout, the default and flex keys are prize types, not fallbacks.
 */
export const multiLineReviewEntry = {
  balance: 'Balance: {{balance, formatCurrency}}',
  clearAll: 'Clear all',
  clearPicks: 'CLEAR\nALL',
  correlationAdjusted:
    'Your entry payout was adjusted because of same-game\ncorrelated picks. See Help Center for details.',
  entryFee: 'ENTRY AMOUNT:',
  entryFeeExceeded: '{{maxEntryFee, formatCurrency}} MAX ENTRY:',
  title: 'REVIEW ENTRY',
  buttons: {
    addPicks: 'ADD A PICK',
    default: 'Standard',
    flex: 'Coverage',
    loading: 'PROCESSING...',
    payout: '{{numCorrect}} Correct = &&{{multiplier}}x&&',
    pill: '{{value, formatCurrency}}',
    placeholderPayout: '$ --',
    potentialPayout: '{{potentialPayout, formatCurrency}}',
    reload: 'RETRY',
    removePick: 'Remove pick',
    submit: 'PLACE ENTRY',
  },
  errors: {
    coverageLegs: 'Coverage requires at least {{minLegs}} players',
    coverageMaxLegs: 'Coverage takes at most {{maxLegs}} players',
    defaultLegs: 'Minimum of\n{{minLegs}} picks required',
    defaultPayout: 'Entry multiple too low',
    defaultReward: "This boost is ineligible for regular Pick'em",
    flexLegs: 'Minimum of {{minLegs}}\npicks required',
    flexPayout: 'Entry multiple too low',
    flexReward: 'Conditions for boost are not met',
    invalidGolfers: 'All entries must contain at least 2 different golfers',
    invalidTeams: 'All entries must contain players of at least 2 teams',
    loadingErrorSubTitle:
      'Something went wrong loading your\npaytable, please try again',
    loadingErrorTitle: 'Error Loading Entry',
    maxLegs: 'Maximum of\n{{maxLegs}} picks',
    standardLegs: 'All entries must contain at least {{minLegs}} picks',
    standardMaxLegs: 'Standard takes at most {{maxLegs}} picks',
  },
  payout: {
    default: 'PAYOUT:',
    flex: 'MAX PAYOUT:',
  },
} satisfies TextTree & {
  /**
   * The buttons need a string per reviewed type; other captions may stand beside them.
   */
  buttons: Texts<Reviewed>
  /**
   * The template type combines each reviewed type with both endings, so flex demands flexLegs and
   * flexPayout. Keys such as flexReward are not demanded, and removing one passes this check.
   */
  errors: Texts<`${Reviewed}Legs` | `${Reviewed}Payout`>
  /**
   * Lets the payout caption be picked directly by prize type.
   */
  payout: Texts<Reviewed>
}
