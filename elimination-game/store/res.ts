/** The values that the server's records hold. */
export const res = {
  Environment: {
    demo: 'demo',
    devDeployed: 'devDeployed',
    production: 'production',
    staging: 'staging',
  },
  HttpMethods: {GET: 'GET', PATCH: 'PATCH', POST: 'POST', PUT: 'PUT'},
  Platforms: {android: 'android', ios: 'ios'},
  Status: {
    Active: 'active',
    Closed: 'closed',
    Created: 'created',
    Shell: 'shell',
    Upcoming: 'upcoming',
  },
  PrizeTypes: {tournament: 'tournament', jackpot: 'jackpot'},
  QuestionStatus: {
    Created: 'created',
    Available: 'available',
    Locked: 'locked',
    Resolved: 'resolved',
    Canceled: 'canceled',
  },
  EntryStatus: {Reserved: 'reserved', Open: 'open'},
  Result: {Correct: 'correct', Incorrect: 'incorrect'},
} as const
