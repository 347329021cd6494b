import {onDemand} from '@app/root/onDemand'

// What opens from the home screen. All its code stands behind one door, and comes later.
// Each import names its screen, so that `knip` finds one that nothing opens any more.

export const BetsStackNav = onDemand(() =>
  import('./screens').then(room => room.BetsStackNav),
)
export const CreateLeague = onDemand(() =>
  import('./screens').then(room => room.CreateLeague),
)
export const JoinLeague = onDemand(() =>
  import('./screens').then(room => room.JoinLeague),
)
export const LeaderboardEntry = onDemand(() =>
  import('./screens').then(room => room.LeaderboardEntry),
)
export const LeaderboardStackNav = onDemand(() =>
  import('./screens').then(room => room.LeaderboardStackNav),
)
export const LeagueHome = onDemand(() =>
  import('./screens').then(room => room.LeagueHome),
)
export const LeagueSetting = onDemand(() =>
  import('./screens').then(room => room.LeagueSetting),
)
export const MatchupDetail = onDemand(() =>
  import('./screens').then(room => room.MatchupDetail),
)
export const PlayStackNav = onDemand(() =>
  import('./screens').then(room => room.PlayStackNav),
)
export const Prize = onDemand(() =>
  import('./screens').then(room => room.Prize),
)
export const Profile = onDemand(() =>
  import('./screens').then(room => room.Profile),
)
export const RewardStackNav = onDemand(() =>
  import('./screens').then(room => room.RewardStackNav),
)
export const TrifectaWebView = onDemand(() =>
  import('./screens').then(room => room.TrifectaWebView),
)
