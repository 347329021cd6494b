/** A league or a royale group, with who plays in it. */
export type GolfGroup = {
  _id: string
  memberIds: string[]
  maxMembers?: number
  isOpen: boolean
}

/** The free golf game: its groups, contests, wagers and cards. */
export type GolfWorld = {
  groups: Map<string, GolfGroup>
}

export function makeGolfWorld(_now: Date): GolfWorld {
  return {groups: new Map()}
}

export const groupIdsOf = (golf: GolfWorld, userId: string): string[] =>
  [...golf.groups.values()]
    .filter(({memberIds}) => memberIds.includes(userId))
    .map(({_id}) => _id)

/** Virtual money outside any contest, in cents. */
export const creditsOf = (_golf: GolfWorld, _userId: string): number => 0
