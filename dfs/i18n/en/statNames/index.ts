/*
 * Builds the tree of statistic labels once, as the module loads. Each imported table goes through
 * group, which has forms write out eight texts per statistic, using many and one for the plural
 * and singular wording, and then lays any extras on top. Leagues take the table of their sport,
 * either whole or cut down with pick or omit. The constants above statNames must be set before it
 * is evaluated, whereas the functions below it can already be called there because function
 * declarations are hoisted.
 */
import type {TextTree} from '@platform/texts'
import omit from 'lodash/omit'
import pick from 'lodash/pick'
import {
  baseball,
  basketball,
  boxing,
  esports,
  events,
  football,
  golf,
  golfMatchups,
  hockey,
  type Label,
  type Labels,
  mma,
  soccer,
  tennis,
} from './labels'

/** What stands before a statistic's figure. */
const TOTAL = {statisticLabel: 'Total: '}

/**
 * Extra entries laid over the label forms, matched by statistic name. RUNS in baseball thus ends
 * up with its eight forms plus statisticLabel 'Total: '. A name that is missing from the label
 * table is ignored without an error, so renaming a statistic there means renaming it here too.
 */
const prefixes = {
  baseball: {
    HOME_RUNS: TOTAL,
    RBI: TOTAL,
    RUNS: TOTAL,
    TOTAL_HITS: {statisticLabel: 'BA: '},
  },
  football: {
    FUMBLES: TOTAL,
    INTERCEPTIONS_THROWN: TOTAL,
    PASSING_TOUCHDOWNS: TOTAL,
    RECEIVING_TOUCHDOWNS: TOTAL,
    RUSHING_TOUCHDOWNS: TOTAL,
    SACKS: TOTAL,
    TOTAL_TOUCHDOWNS: TOTAL,
  },
  hockey: {GOALS: TOTAL},
}

/**
 * Passed as extras for BASKETBALL only; the nba and ncaam entries come from leagueBasketball,
 * which is grouped without them and so has no average key.
 */
const averages = {
  ASSISTS: {average: 'APG'},
  BLOCKS: {average: 'BPG'},
  POINTS: {average: 'PPG'},
}

/**
 * Because this removes names instead of listing them, a statistic newly added to baseball appears
 * under mlb as well, unless it is added to this list.
 */
const proBaseball = omit(baseball, [
  'LONG_HOME_RUNS',
  'ROUND_1_HOME_RUNS',
  'ROUND_2_HOME_RUNS',
  'ROUND_3_HOME_RUNS',
  'TOTAL_HOME_RUNS',
])
/**
 * Here the names are listed, so a statistic newly added to basketball stays out of nba and ncaam
 * until it is named here. Both leagues share this one object.
 */
const leagueBasketball = group(
  pick(basketball, [
    'ASSISTS',
    'BLOCKS',
    'BLOCKS_AND_STEALS',
    'MADE_FREE_THROWS',
    'MADE_THREE_POINTERS',
    'POINTS',
    'POINTS_AND_ASSISTS',
    'POINTS_AND_REBOUNDS',
    'POINTS_REBOUNDS_ASSISTS',
    'REBOUNDS',
    'REBOUNDS_AND_ASSISTS',
    'STEALS',
    'TURNOVERS',
  ]),
)
/**
 * Works by removal like proBaseball, so new football statistics reach nfl and ncaafb by
 * themselves. The prefixes still match, since none of the removed names has one.
 */
const leagueFootball = group(
  omit(football, [
    'FIELD_GOALS_MADE',
    'KICKER_EXTRA_POINTS',
    'KICKER_POINTS',
    'TACKLES_AND_ASSISTS',
    'TOTAL_YARDS',
  ]),
  prefixes.football,
)
/**
 * One object stands under both HOCKEY and nhl, so changing it in place would change both.
 */
const everyHockey = group(hockey, prefixes.hockey)
/**
 * Shared by reference between SOCCER and the soccer competitions. womensWorldCup spreads it into a
 * new object instead, so that its own short_one for GOALS_AND_ASSISTS leaves the others alone.
 */
const everySoccer = group(soccer)

/** The labels of every statistic, by sport or league and then by length. */
export const statNames: TextTree = {
  BASEBALL: group(baseball, prefixes.baseball),
  BASKETBALL: group(basketball, averages),
  BOXING: group(boxing),
  ESPORTS: group(esports),
  FOOTBALL: group(football, prefixes.football),
  HOCKEY: everyHockey,
  MMA: group(mma),
  SOCCER: everySoccer,
  TENNIS: group(tennis),
  championsLeague: everySoccer,
  default: {statisticLabel: 'Avg: '},
  epl: everySoccer,
  leaguesCup: everySoccer,
  mlb: group(proBaseball, prefixes.baseball),
  mls: everySoccer,
  nba: leagueBasketball,
  ncaafb: leagueFootball,
  ncaam: leagueBasketball,
  nfl: leagueFootball,
  nhl: everyHockey,
  olymSoccer: everySoccer,
  pga: {...group(golf), matchups: group(golfMatchups)},
  womensWorldCup: {
    ...everySoccer,
    GOALS_AND_ASSISTS: {
      ...forms(soccer.GOALS_AND_ASSISTS),
      short_one: 'Goal or Asts',
    },
  },
  worldCup: everySoccer,
  ...Object.fromEntries(
    Object.entries(events).map(([name, labels]) => [name, group(labels)]),
  ),
}

/**
 * Turns a table of labels into a tree of texts with the same statistic names. Only names in labels
 * are walked; extras can add to or replace the forms of a statistic but cannot bring in a new one.
 */
function group(
  labels: Labels,
  extras: Readonly<Record<string, TextTree>> = {},
): TextTree {
  // The extras are spread last, so they win if they repeat a key such as short. Where a statistic
  // has none, extras[name] is undefined, and spreading undefined adds nothing.
  return Object.fromEntries(
    Object.entries(labels).map(([name, label]) => [
      name,
      {...forms(label), ...extras[name]},
    ]),
  )
}

/**
 * Writes out all lengths of one label, each in plural and singular, so that a lookup finds every
 * key even when the label gives only full. The result is a new object on each call.
 */
function forms(label: Label): TextTree {
  // Each default refers to the name bound just before it, so the order full, regular, short, unit
  // matters. HITTER_WALKS has only full and unit: regular and short both become 'Hitter Walk|s',
  // while unit stays 'Walk|s'.
  const {
    full,
    regular = full,
    short = regular,
    unit = short,
  } = typeof label === 'string' ? {full: label} : label
  // Keys without a suffix hold the plural text and _one the text for a single count. For
  // STRIKEOUTS, short is 'Strikeouts', short_one 'Strikeout', unit 'Ks' and unit_one 'K'.
  return {
    full: many(full),
    full_one: one(full),
    regular: many(regular),
    regular_one: one(regular),
    short: many(short),
    short_one: one(short),
    unit: many(unit),
    unit_one: one(unit),
  }
}

/**
 * Plural wording: only the marks go and the endings stay, so 'Pitch|es' becomes 'Pitches'. A label
 * without a mark comes back unchanged.
 */
function many(label: string): string {
  // A string as first argument is matched literally, so the bar needs no escaping here, unlike in
  // the pattern used by one.
  return label.replaceAll('|', '')
}

/**
 * Singular wording: 'Pt|s + Reb|s + Ast|s' first becomes 'Pt + Reb + Ast' and then 'Pt or Reb or
 * Ast'.
 */
function one(label: string): string {
  // \w+ stops at the first space or punctuation, so in 'Run|s Batted In' only the 's' goes and
  // 'Run Batted In' remains. The spaces around the plus are part of the match, which leaves 'Maps
  // 1+2' as it is.
  return label.replace(/\|\w+/g, '').replaceAll(' + ', ' or ')
}
