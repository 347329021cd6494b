/** Leagues and royale groups. */
export const Groups = {
  Access: {InviteOnly: 'inviteOnly', Public: 'public'},
  Invite: {Public: 'public'},
  /** The sports league whose players and tournaments the game uses. */
  League: 'pga',
  /** Offered while the configuration names no sizes. */
  LeagueSizeOptions: [6, 10, 12],
  /** The fewest tournaments of a season, unless the configuration says. */
  LeagueTournaments: {RegularSeason: {Min: 3}, PlayoffSeason: {Min: 3}},
  Status: {
    Registration: 'registration',
    Active: 'active',
    Incomplete: 'incomplete',
    SeasonCompleted: 'seasonCompleted',
    Closed: 'closed',
  },
  /** The last three are three names of one kind. */
  Type: {
    Standard: 'standard',
    Matchup: 'matchup',
    TarnelLive: 'subContest',
    Royale: 'subContest',
    SubContest: 'subContest',
  },
} as const
