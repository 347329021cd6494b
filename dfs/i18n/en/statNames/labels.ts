/**
 * A statistic's label in up to four lengths; one that is left out repeats the
 * one before it. What follows a "|" up to the word's end is dropped for a count
 * of one, where " + " also becomes " or ".
 */
export type Label =
  | string
  | {
      /**
       * The one length that must be given. A label written as a plain string counts as full alone,
       * so 'Goal|s' serves for all four lengths.
       */
      full: string
      /**
       * Needed only when a shortened text should already start at this length. TOTAL_BIRDIES
       * leaves it out, so its regular text is still 'Total Birdies' and the shortening starts at
       * short.
       */
      regular?: string
      /**
       * Also stands in for unit when that is left out: PASSING_YARDS has the short text 'Pass
       * Yd|s' and no unit, so its unit reads 'Pass Yds' as well.
       */
      short?: string
      /** The word after a number. */
      unit?: string
    }

/**
 * The tables below are mostly checked with "satisfies", which keeps their exact keys known to the
 * compiler, so a property such as soccer.GOALS_AND_ASSISTS can be read by name. Annotating a table
 * with this type instead widens its keys to string. Readonly is a compile-time guard and does not
 * freeze the objects.
 */
export type Labels = Readonly<Record<string, Label>>

/**
 * The mark belongs right after the word that changes, even in the middle of a label, as in 'Hit|s
 * Allowed'. A label without one, such as 'Pitch Count', reads the same for one and for many, which
 * is why that entry gives a unit of its own. The long, total and per-round home run entries are
 * taken out again for mlb, so they appear under BASEBALL only; renaming one here means renaming it
 * in that list as well.
 */
export const baseball = {
  BALLS: 'Ball|s',
  DOUBLES: 'Double|s',
  EARNED_RUNS: {full: 'Earned Run|s', short: 'ER'},
  HITS_ALLOWED: {full: 'Hit|s Allowed', unit: 'Hit|s'},
  HITS_AND_WALKS: {full: 'Hit|s + Walk|s', short: 'H + BB'},
  HITTER_STRIKEOUTS: {
    full: 'Hitter Strikeout|s',
    regular: 'Hitter K|s',
    unit: 'K|s',
  },
  HITTER_WALKS: {full: 'Hitter Walk|s', unit: 'Walk|s'},
  HOME_RUNS: {full: 'Home Run|s', short: 'HR|s'},
  LONG_HOME_RUNS: {full: 'Long Home Run|s', regular: 'Long HR|s'},
  PITCHING_OUTS: {full: 'Pitching Out|s', unit: 'Out|s'},
  PITCH_COUNT: {full: 'Pitch Count', unit: 'Pitch|es'},
  RBI: {full: 'Run|s Batted In', regular: 'RBI|s'},
  ROUND_1_HOME_RUNS: {full: 'Round 1 Home Run|s', short: 'Rd 1 HR|s'},
  ROUND_2_HOME_RUNS: {full: 'Round 2 Home Run|s', short: 'Rd 2 HR|s'},
  ROUND_3_HOME_RUNS: {full: 'Round 3 Home Run|s', short: 'Rd 3 HR|s'},
  RUNS: 'Run|s',
  SINGLES: 'Single|s',
  STRIKEOUTS: {full: 'Strikeout|s', unit: 'K|s'},
  STRIKES: 'Strike|s',
  TOTAL_BASES: {full: 'Total Base|s', unit: 'Base|s'},
  TOTAL_HITS: {full: 'Total Hit|s', short: 'Hit|s'},
  TOTAL_HOME_RUNS: {full: 'Total Home Run|s', short: 'Total HR|s'},
  TRIPLES: 'Triple|s',
  WALKS: 'Walk|s',
} satisfies Labels

/**
 * Shared by the three rounds in the table below. It has to stand above basketball, because inRound
 * reads it while that table is being built.
 */
const MONEYBALLS = {full: 'Moneyball|s Made', unit: 'Moneyball|s'}
/**
 * Used in the same way as MONEYBALLS. The unit leaves out 'Made', so a count of 2 can be followed
 * by 'Starry Shots' alone.
 */
const STARRY_SHOTS = {full: 'Starry Shot|s Made', unit: 'Starry Shot|s'}

/**
 * The nba and ncaam labels are picked from this table by name, so a new entry shows up under
 * BASKETBALL alone until it is added to that list. The per-game averages carry no mark, as their
 * wording does not depend on a count, and their unit falls back to the abbreviation: 'APG' for
 * ASSISTS_PER_GAME_AVG. POINTS_REBOUNDS_ASSISTS stops at regular, so 'Pts + Rebs + Asts' also
 * serves as its short text and unit.
 */
export const basketball = {
  ASSISTS: {full: 'Assist|s', unit: 'Ast|s'},
  ASSISTS_PER_GAME_AVG: {full: 'Assists Per Game', short: 'APG'},
  ATTEMPTED_FIELD_GOALS: {
    full: 'Field Goal|s Attempted',
    regular: 'FG|s Attempted',
    short: 'FG Att|s',
  },
  ATTEMPTED_THREE_POINTERS: {
    full: 'Three Pointer|s Attempted',
    regular: '3-Pointer|s Attempted',
    short: '3PT Att|s',
  },
  BLOCKS: {full: 'Block|s', unit: 'Blk|s'},
  BLOCKS_AND_STEALS: {full: 'Block|s + Steal|s', short: 'Blk|s + Stl|s'},
  DEFENSIVE_REBOUNDS: {
    full: 'Defensive Rebound|s',
    regular: 'Defensive Reb|s',
    short: 'Def Reb|s',
  },
  DOUBLE_DOUBLES: {full: 'Double Double|s', short: 'Dbl-Dbl|s'},
  FINISHING_POSITION: {full: 'Finishing Position', short: 'Finish'},
  MADE_FIELD_GOALS: {full: 'Field Goal|s Made', regular: 'FG|s Made'},
  MADE_FREE_THROWS: {full: 'Free Throw|s Made', regular: 'FT|s Made'},
  MADE_THREE_POINTERS: {
    full: 'Three Pointer|s Made',
    regular: '3-Pointer|s Made',
    short: '3PT|s Made',
  },
  OFFENSIVE_REBOUNDS: {
    full: 'Offensive Rebound|s',
    regular: 'Offensive Reb|s',
    short: 'Off Reb|s',
  },
  POINTS: {full: 'Point|s', unit: 'Pt|s'},
  POINTS_AND_ASSISTS: {full: 'Point|s + Assist|s', short: 'Pt|s + Ast|s'},
  POINTS_AND_REBOUNDS: {full: 'Point|s + Rebound|s', short: 'Pt|s + Reb|s'},
  POINTS_PER_GAME_AVG: {full: 'Points Per Game', short: 'PPG'},
  POINTS_REBOUNDS_ASSISTS: {
    full: 'Point|s + Rebound|s + Assist|s',
    regular: 'Pt|s + Reb|s + Ast|s',
  },
  REBOUNDS: {full: 'Rebound|s', unit: 'Reb|s'},
  REBOUNDS_AND_ASSISTS: {full: 'Rebound|s + Assist|s', short: 'Reb|s + Ast|s'},
  REBOUNDS_PER_GAME_AVG: {full: 'Rebounds Per Game', short: 'RPG'},
  ROUND_ONE_MONEYBALLS_MADE: inRound(1, MONEYBALLS),
  ROUND_ONE_SCORE: inRound(1, {full: 'Score', unit: 'Pt|s'}),
  ROUND_ONE_STARRYSHOTS_MADE: inRound(1, STARRY_SHOTS),
  ROUND_THREE_MONEYBALLS_MADE: inRound(3, MONEYBALLS),
  ROUND_THREE_SCORE: inRound(3, {full: 'Score', unit: 'Pt|s'}),
  ROUND_THREE_STARRYSHOTS_MADE: inRound(3, STARRY_SHOTS),
  ROUND_TWO_MONEYBALLS_MADE: inRound(2, MONEYBALLS),
  ROUND_TWO_SCORE: inRound(2, {full: 'Score', unit: 'Pt|s'}),
  ROUND_TWO_STARRYSHOTS_MADE: inRound(2, STARRY_SHOTS),
  STEALS: {full: 'Steal|s', unit: 'Stl|s'},
  THREES_PER_GAME_AVG: {full: 'Threes Per Game', short: '3PG'},
  TRIPLE_DOUBLES: {full: 'Triple Double|s', short: 'Tpl-Dbl|s'},
  TURNOVERS: {full: 'Turnover|s', unit: 'TO|s'},
} satisfies Labels

/**
 * Puts the round in front of a label while leaving the unit bare, since the round would not make
 * sense after a number. Being a function declaration, it can be called by the table above it.
 */
function inRound(round: number, {full, unit}: {full: string; unit: string}) {
  // For round 2 and MONEYBALLS this gives 'Round 2 Moneyball|s Made', 'Rd 2 Moneyball|s Made' and
  // the unit 'Moneyball|s'. The marks pass through untouched and are resolved later with the other
  // labels. No regular is set, so that length repeats the full text.
  return {full: `Round ${round} ${full}`, short: `Rd ${round} ${full}`, unit}
}

/**
 * The units matter most where a label has no mark or would read badly after a number: without its
 * own unit, POWER_PUNCHES_LANDED would fall back to 'Power Landed' for any count.
 * FIGHT_TIME_MINUTES is also used by mma, so a change to its wording shows in both sports.
 */
export const boxing = {
  FIGHT_TIME_MINUTES: {full: 'Fight Time (minutes)', unit: 'Minute|s'},
  JABS_LANDED: {full: 'Jab|s Landed', unit: 'Jab|s'},
  JABS_THROWN: {full: 'Jab|s Thrown', unit: 'Jab|s'},
  KNOCKDOWNS: 'Knockdown|s',
  POWER_PUNCHES_LANDED: {
    full: 'Power Punch|es Landed',
    short: 'Power Landed',
    unit: 'Power Punch|es',
  },
  POWER_PUNCHES_THROWN: {
    full: 'Power Punch|es Thrown',
    short: 'Power Thrown',
    unit: 'Power Punch|es',
  },
  TOTAL_PUNCHES_LANDED: {
    full: 'Total Punch|es Landed',
    short: 'Punch|es Landed',
    unit: 'Punch|es',
  },
  TOTAL_PUNCHES_THROWN: {
    full: 'Total Punch|es Thrown',
    short: 'Punch|es Thrown',
    unit: 'Punch|es',
  },
} satisfies Labels

/**
 * Keys and labels are both generated, so a statistic is added by putting its word in the list for
 * the right maps. The lists differ on purpose in what they produce: maps 4 and 5 have no
 * headshots, and maps 2 and 3 combined have nothing else. The type is Labels because the computed
 * names are not known to the compiler, so a misspelt key is not caught there. The key prefixes
 * differ, so no spread overwrites an earlier one.
 */
export const esports: Labels = {
  ...onMaps('MAPS_1_AND_2_AND_3', 'Maps 1+2+3', [
    'Assist',
    'Death',
    'Headshot',
    'Kill',
  ]),
  ...onMaps('MAPS_1_AND_2', 'Maps 1+2', [
    'Assist',
    'Death',
    'Headshot',
    'Kill',
  ]),
  ...onMaps('MAPS_2_AND_3', 'Maps 2+3', ['Headshot']),
  ...onMaps('MAP_1', 'Map 1', ['Assist', 'Death', 'Headshot', 'Kill']),
  ...onMaps('MAP_2', 'Map 2', ['Assist', 'Death', 'Headshot', 'Kill']),
  ...onMaps('MAP_3', 'Map 3', ['Assist', 'Death', 'Headshot', 'Kill']),
  ...onMaps('MAP_4', 'Map 4', ['Assist', 'Death', 'Kill']),
  ...onMaps('MAP_5', 'Map 5', ['Assist', 'Death', 'Kill']),
}

/**
 * Makes one label per counted word for a map or a set of maps. Words are given in the singular
 * with a capital, and must form their plural with a plain 's', because that letter is added to
 * both the key and the label; a word like 'Loss' would come out wrong in both. An empty list gives
 * an empty table.
 */
function onMaps(key: string, maps: string, counted: string[]): Labels {
  // With 'MAPS_1_AND_2', 'Maps 1+2' and 'Kill', the key is MAPS_1_AND_2_KILLS, the full label
  // 'Maps 1+2 Kill|s' and the unit 'Kill|s'. The plus has no spaces around it, so the singular
  // text stays 'Maps 1+2 Kill' and does not gain an 'or'.
  return Object.fromEntries(
    counted.map(word => [
      `${key}_${word.toUpperCase()}S`,
      {full: `${maps} ${word}|s`, unit: `${word}|s`},
    ]),
  )
}

/**
 * Other places refer to these names as plain keys: the list of statistics left out for nfl and
 * ncaafb, and the 'Total: ' prefixes for touchdowns, sacks, fumbles and thrown interceptions.
 * Renaming a prefixed statistic here alone would drop its prefix without an error. Many entries
 * shorten in two steps, so PASSING_TOUCHDOWNS goes from 'Passing Touchdowns' through 'Passing TDs'
 * to 'Pass TDs', and the last of these doubles as the unit.
 */
export const football = {
  DRIVES: '',
  FIELD_GOALS_MADE: {full: 'Field Goal|s Made', regular: 'FG|s Made'},
  FUMBLES: 'Fumble|s',
  INTERCEPTIONS: {full: 'Interception|s', short: 'INT|s'},
  INTERCEPTIONS_THROWN: {
    full: 'Interception|s Thrown',
    regular: 'INT|s Thrown',
    unit: 'INT|s',
  },
  KICKER_EXTRA_POINTS: {full: 'Extra Point|s', short: 'XP|s'},
  KICKER_POINTS: {full: 'Kicker Point|s', regular: 'Kicker Pt|s'},
  PASSING_ATTEMPTS: {
    full: 'Passing Attempt|s',
    regular: 'Passing Att|s',
    short: 'Pass Att|s',
  },
  PASSING_COMPLETIONS: {
    full: 'Passing Completion|s',
    regular: 'Completion|s',
    short: 'Pass Comp|s',
  },
  PASSING_TOUCHDOWNS: {
    full: 'Passing Touchdown|s',
    regular: 'Passing TD|s',
    short: 'Pass TD|s',
  },
  PASSING_YARDS: {
    full: 'Passing Yard|s',
    regular: 'Passing Yd|s',
    short: 'Pass Yd|s',
  },
  POINTS_BY_TEAM: {full: 'Team Point|s', regular: 'Team Pt|s'},
  RECEIVING_TOUCHDOWNS: {
    full: 'Receiving Touchdown|s',
    regular: 'Receiving TD|s',
    short: 'Rec TD|s',
  },
  RECEIVING_YARDS: {
    full: 'Receiving Yard|s',
    regular: 'Receiving Yd|s',
    short: 'Rec Yd|s',
  },
  RECEPTIONS: {full: 'Reception|s', short: 'Rec|s'},
  RUSHING_ATTEMPTS: {
    full: 'Rushing Attempt|s',
    regular: 'Rushing Att|s',
    short: 'Rush Att|s',
  },
  RUSHING_TOUCHDOWNS: {
    full: 'Rushing Touchdown|s',
    regular: 'Rushing TD|s',
    short: 'Rush TD|s',
  },
  RUSHING_YARDS: {
    full: 'Rushing Yard|s',
    regular: 'Rushing Yd|s',
    short: 'Rush Yd|s',
  },
  SACKS: 'Sack|s',
  SCORES: 'Score|s',
  TACKLES_AND_ASSISTS: {full: 'Tackle|s + Assist|s', short: 'Tkl|s + Ast|s'},
  TOTAL_TOUCHDOWNS: {full: 'Total Touchdown|s', regular: 'Total TD|s'},
  TOTAL_YARDS: {full: 'Total Yard|s', regular: 'Total Yd|s'},
} satisfies Labels

/**
 * The same table serves HOCKEY and nhl, so no entry can be limited to one of them here.
 * SHOTS_ON_GOAL needs its unit: the fallback would be 'SOG', which is the same for one and for
 * many, whereas 'Shot|s' gives '1 Shot' and '4 Shots'.
 */
export const hockey = {
  ASSISTS: {full: 'Assist|s', unit: 'Ast|s'},
  GOALS: 'Goal|s',
  GOALS_ALLOWED: {full: 'Goal|s Allowed', unit: 'Goal|s'},
  POINTS: {full: 'Point|s', unit: 'Pt|s'},
  SAVES: 'Save|s',
  SHOTS_ON_GOAL: {full: 'Shot|s on Goal', short: 'SOG', unit: 'Shot|s'},
} satisfies Labels

/**
 * Has to come after boxing, whose fight time label is read while this table is built; the other
 * way round, loading the module would throw. SIGNIFICANT_STRIKES has no short text, so 'Sig
 * Strikes' carries over from regular, and only the unit is cut to 'Strikes'.
 */
export const mma = {
  FIGHT_TIME_MINUTES: boxing.FIGHT_TIME_MINUTES,
  KNOCKOUTS: {full: 'Knockout|s', short: 'KO|s'},
  SIGNIFICANT_STRIKES: {
    full: 'Significant Strike|s',
    regular: 'Sig Strike|s',
    unit: 'Strike|s',
  },
  SUBMISSIONS: {full: 'Submission|s', short: 'Sub|s'},
  TAKEDOWNS: 'Takedown|s',
} satisfies Labels

/**
 * Feeds the SOCCER entry and every soccer competition, so new wording shows in all of them.
 * GOALS_AND_ASSISTS is also read by name for womensWorldCup, which replaces its short singular
 * text. Elsewhere that text is derived from 'Goal|s + Ast|s' and reads 'Goal or Ast'.
 */
export const soccer = {
  ASSISTS: {full: 'Assist|s', unit: 'Ast|s'},
  GOALS: 'Goal|s',
  GOALS_ALLOWED: {full: 'Goal|s Allowed', unit: 'Goal|s'},
  GOALS_AND_ASSISTS: {full: 'Goal|s + Assist|s', short: 'Goal|s + Ast|s'},
  PASSES: 'Pass|es',
  SAVES: 'Save|s',
  SHOTS: 'Shot|s',
  SHOTS_ON_GOAL: {full: 'Shot|s on Goal', short: 'SOG', unit: 'Shot|s'},
  TACKLES: 'Tackle|s',
} satisfies Labels

/**
 * Where a label ends in 'Won', 'Lost' or 'Played', a separate unit keeps that word from following
 * the number: GAMES_WON gives 'Games Won' as a label but 'Games' after a count. BREAKPOINTS_WON
 * has no such unit, so its short text 'BPs Won' is used there too.
 */
export const tennis = {
  ACES: 'Ace|s',
  BREAKPOINTS_WON: {full: 'Break Point|s Won', short: 'BP|s Won'},
  DOUBLE_FAULTS: {full: 'Double Fault|s', short: 'DF|s'},
  GAMES_LOST: {full: 'Game|s Lost', unit: 'Game|s'},
  GAMES_PLAYED: {full: 'Game|s Played', unit: 'Game|s'},
  GAMES_WON: {full: 'Game|s Won', unit: 'Game|s'},
  SERVICE_GAMES_LOST: {full: 'Service Game|s Lost', unit: 'Game|s'},
  SETS_LOST: {full: 'Set|s Lost', unit: 'Set|s'},
} satisfies Labels

/**
 * Labels without a mark, such as 'Round Score', are paired with the unit 'Stroke|s', because what
 * is counted differs from what the statistic is called. For the 'or Better' and 'or Worse' entries
 * the regular text carries down to the unit, so a count of 3 can read '3 Birdies or Better'. The
 * pga entry spreads this table and nests golfMatchups under matchups; several names, STROKES among
 * them, occur in both, and the nesting keeps 'Strokes' and 'Fewer Strokes' apart.
 */
export const golf = {
  CUMULATIVE_PAR_3_STROKES: {full: 'Par 3 Stroke|s', unit: 'Stroke|s'},
  HOLES_IN_ONE: 'Hole|s in One',
  HOLES_PLAYED: {full: 'Hole|s Played', unit: 'Hole|s'},
  POSITION: {full: 'Finishing Position', short: 'Finish'},
  ROUND_SCORE: {full: 'Round Score', unit: 'Stroke|s'},
  STROKES: 'Stroke|s',
  TOTAL_BIRDIES: {full: 'Total Birdie|s', short: 'Birdie|s'},
  TOTAL_BIRDIES_OR_BETTER: {
    full: 'Total Birdie|s or Better',
    regular: 'Birdie|s or Better',
  },
  TOTAL_BOGEYS: {full: 'Total Bogey|s', short: 'Bogey|s'},
  TOTAL_BOGEYS_OR_WORSE: {
    full: 'Total Bogey|s or Worse',
    regular: 'Bogey|s or Worse',
  },
  TOTAL_DOUBLE_BOGEYS: {
    full: 'Total Double Bogey|s',
    regular: 'Double Bogey|s',
  },
  TOTAL_EAGLES: {full: 'Total Eagle|s', short: 'Eagle|s'},
  TOTAL_PARS: {full: 'Total Par|s', short: 'Par|s'},
  TOTAL_PARS_OR_BETTER: {
    full: 'Total Par|s or Better',
    regular: 'Par|s or Better',
  },
  TOURNAMENT_SCORE: {full: 'Tournament Score', unit: 'Stroke|s'},
} satisfies Labels

/** Which golfer of a pair wins: the one with more, or with fewer. */
export const golfMatchups = {
  HOLES_PLAYED: {full: 'More Holes Played', unit: 'Hole|s'},
  STROKES: {full: 'Fewer Strokes', unit: 'Stroke|s'},
  TOTAL_BIRDIES: {full: 'More Birdies', unit: 'Birdie|s'},
  TOTAL_BIRDIES_OR_BETTER: {
    full: 'More Birdies or Better',
    unit: 'Birdie|s or Better',
  },
  TOTAL_BOGEYS: {full: 'Fewer Bogeys', unit: 'Bogey|s'},
  TOTAL_BOGEYS_OR_WORSE: {
    full: 'Fewer Bogeys or Worse',
    unit: 'Bogey|s or Worse',
  },
  TOTAL_EAGLES: {full: 'More Eagles', unit: 'Eagle|s'},
  TOURNAMENT_SCORE: {full: 'Lower Tournament Score', unit: 'Stroke|s'},
} satisfies Labels

/**
 * One object for both swimming and track, defined first because events reads it while being built.
 * Its label names the unit in brackets and never changes with the count; only 'Second|s' does. In
 * events itself, each outer name becomes a top-level key of statNames and is spread in last, so an
 * event named like an existing sport or league would replace that whole entry.
 */
const RACE_TIME = {full: 'Time (seconds)', unit: 'Second|s'}

/** Leagues and events whose statistics no sport above shares. */
export const events = {
  darts: {
    FIRST_LEG_CHECKOUT_TOTAL: {
      full: 'First Leg Checkout Total',
      short: 'First Checkout',
    },
    PLAYER_180s: {full: 'Player 180|s', short: '180|s'},
    THREE_DART_AVERAGE: {full: 'Three Dart Average', short: '3-Dart Avg'},
    TOTAL_LEGS: {full: 'Total Leg|s', unit: 'Leg|s'},
  },
  hdog: {HOT_DOGS_EATEN: {full: 'Hot Dog|s Eaten', unit: 'Hot Dog|s'}},
  nascarManual: {
    CARS_PASSED: {full: 'Car|s Passed', unit: 'Car|s'},
    FASTEST_LAPS: 'Fastest Lap|s',
    LAPS_LED: {full: 'Lap|s Led', unit: 'Lap|s'},
    RACE_POINTS: {full: 'Race Point|s', unit: 'Pt|s'},
  },
  olymBeachVball: {
    ATTACK_POINTS: {full: 'Attack Point|s', short: 'Attack Pt|s'},
    BLOCK_POINTS: {full: 'Block Point|s', short: 'Block Pt|s'},
    SERVE_POINTS: {full: 'Serve Point|s', short: 'Serve Pt|s'},
  },
  olymFieldHockey: {
    FIELD_GOALS: 'Field Goal|s',
    GOALS: 'Goal|s',
    PENALTY_STROKE_GOALS: {full: 'Penalty Stroke Goal|s', unit: 'Goal|s'},
  },
  olymGymnastics: {TOTAL_SCORE: {full: 'Total Score', unit: 'Pt|s'}},
  olymSwimming: {TIME: RACE_TIME},
  olymTrack: {TIME: RACE_TIME},
  olymVolleyball: {
    ACES: 'Ace|s',
    ATTACK_POINTS: {full: 'Attack Point|s', short: 'Attack Pt|s'},
    BLOCKS: 'Block|s',
    BLOCK_POINTS: {full: 'Block Point|s', short: 'Block Pt|s'},
    DIGS: 'Dig|s',
    KILLS: 'Kill|s',
    SERVE_POINTS: {full: 'Serve Point|s', short: 'Serve Pt|s'},
  },
  pgaPresidentsCup: {
    BIRDIES_OR_BETTER: 'Birdie|s or Better',
    HOLES_PLAYED: {full: 'Hole|s Played', unit: 'Hole|s'},
    HOLES_WON: {full: 'Hole|s Won', unit: 'Hole|s'},
    TOTAL_POINTS_WON: {full: 'Total Point|s Won', unit: 'Pt|s'},
    STROKES: 'Stroke|s',
  },
} satisfies Record<string, Labels>
