/**
 * Holds the invented teams, athletes and start times from which the season is built, league by
 * league. The data hangs together by position alone: athletes fall to teams in runs, averages
 * follow the order of the statistics, and teams pair up two by two for the games. Inserting or
 * moving a row therefore changes who plays for whom and against whom.
 */
export type LeagueData = {
  /**
   * The order counts: in the nba the averages 27.5, 6.5 and 7.5 mean POINTS, REBOUNDS and ASSISTS.
   * A statistic added here without a matching average is read as 0.
   */
  statistics: string[]
  /** Abbreviation, name and the two colours; neighbours play each other. */
  teams?: [string, string, string, string][]
  /**
   * The athlete at index i joins team floor(i / athletesPerTeam): with 3, indexes 0 to 2 belong to
   * the first team and 3 to 5 to the second. Four teams thus need twelve athletes, and a
   * thirteenth would have no team.
   */
  athletesPerTeam: number
  /** First name, last name and the average of each statistic. */
  athletes: [string, string, number[]][]
  /**
   * One game for each number, counted from the next full hour. Game i takes teams 2i and 2i + 1,
   * so four teams need two numbers. With a number too few, the last pair has no game and gameOf
   * throws for its athletes.
   */
  startsInHours: number[]
  /**
   * Becomes the short name of the league's games, which is shown where there is no home and away
   * team.
   */
  tournament?: string
}

/** An invented season in real leagues. */
export const LEAGUES: Record<string, LeagueData> = {
  nba: {
    statistics: ['POINTS', 'REBOUNDS', 'ASSISTS'],
    teams: [
      ['HAR', 'Harbor City Gulls', '#1B4966', '#F2B544'],
      ['RID', 'Ridgeport Rams', '#7A1F2B', '#E8E4DC'],
      ['SUM', 'Summit Valley Hawks', '#2F6F4E', '#F5D76E'],
      ['BAY', 'Bayline Comets', '#4B3F72', '#F28C52'],
    ],
    athletesPerTeam: 3,
    athletes: [
      ['Marcus', 'Delaney', [27.5, 6.5, 7.5]],
      ['Theo', 'Okafor', [18.5, 11.5, 2.5]],
      ['Jalen', 'Pruitt', [14.5, 4.5, 5.5]],
      ['Andre', 'Whitlock', [24.5, 8.5, 4.5]],
      ['Niko', 'Vasiliou', [21.5, 9.5, 6.5]],
      ['Cole', 'Ramsey', [12.5, 3.5, 8.5]],
      ['Darius', 'Holt', [29.5, 5.5, 5.5]],
      ['Emeka', 'Stone', [16.5, 12.5, 1.5]],
      ['Luca', 'Marchetti', [19.5, 4.5, 9.5]],
      ['Trey', 'Bannister', [22.5, 7.5, 3.5]],
      ['Isaac', 'Fontaine', [15.5, 10.5, 2.5]],
      ['Owen', 'Castellan', [13.5, 2.5, 6.5]],
    ],
    startsInHours: [3, 5],
  },
  nfl: {
    statistics: ['PASSING_YARDS', 'RUSHING_YARDS', 'RECEIVING_YARDS'],
    teams: [
      ['IRO', 'Ironbridge Forge', '#3A3F47', '#D9822B'],
      ['COA', 'Coastal Tide', '#155E75', '#A7E3E0'],
      ['PRA', 'Prairie Stampede', '#6B4423', '#F0C987'],
      ['NOR', 'Northgate Wolves', '#22304A', '#B8C4D6'],
    ],
    athletesPerTeam: 3,
    athletes: [
      ['Grant', 'Hollister', [268.5, 18.5, 0]],
      ['Deshawn', 'Merrick', [0, 84.5, 22.5]],
      ['Kyle', 'Abernathy', [0, 0, 76.5]],
      ['Bryce', 'Tolliver', [241.5, 32.5, 0]],
      ['Ray', 'Castillo', [0, 71.5, 31.5]],
      ['Tyrell', 'Vance', [0, 0, 88.5]],
      ['Austin', 'Pike', [255.5, 9.5, 0]],
      ['Malik', 'Goodwin', [0, 96.5, 12.5]],
      ['Jonah', 'Reyes', [0, 0, 64.5]],
      ['Wes', 'Lindqvist', [229.5, 41.5, 0]],
      ['Cam', 'Ellery', [0, 62.5, 28.5]],
      ['Drew', 'Santoro', [0, 0, 71.5]],
    ],
    startsInHours: [20, 23],
  },
  mlb: {
    statistics: ['STRIKEOUTS', 'TOTAL_BASES', 'TOTAL_HITS'],
    teams: [
      ['RIV', 'Riverton Anglers', '#0F4C5C', '#E36414'],
      ['MES', 'Mesa Scorpions', '#9A3412', '#FCD9A0'],
    ],
    athletesPerTeam: 3,
    athletes: [
      ['Hector', 'Quintero', [7.5, 0, 0]],
      ['Sam', 'Ashworth', [0, 1.5, 0.5]],
      ['Dominic', 'Farrell', [0, 2.5, 1.5]],
      ['Kenji', 'Morita', [6.5, 0, 0]],
      ['Eli', 'Barrow', [0, 1.5, 1.5]],
      ['Ruben', 'Salcedo', [0, 2.5, 0.5]],
    ],
    startsInHours: [6],
  },
  pga: {
    statistics: ['TOTAL_BIRDIES', 'ROUND_SCORE'],
    athletesPerTeam: 1,
    athletes: [
      ['Angus', 'Kerrigan', [4.5, 68.5]],
      ['Mateo', 'Lindgren', [3.5, 69.5]],
      ['Colin', 'Thackeray', [4.5, 69.5]],
      ['Ryo', 'Hayashida', [3.5, 70.5]],
      ['Pierce', 'Oakland', [5.5, 67.5]],
      ['Stefan', 'Brandvold', [3.5, 70.5]],
    ],
    startsInHours: [18],
    tournament: 'Harbor Links Open',
  },
}
