import {members} from '@app/loading/leagueDetails'
import {useRead} from '@platform/reads/useRead'

/** Reads who is in the league: friends may have joined since the start. */
export const useMembersLoad = (groupId: string) => useRead(members(groupId))
