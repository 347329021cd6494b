/** What the store notes once it has been answered: what isn't stored of it then, there isn't. */
export const subjects = {
  /** Of a player, or of everybody in a group. */
  entries: (contestId: string, ownerId: string) =>
    `entries ${contestId} ${ownerId}`,
  royales: (contestId: string) => `royales ${contestId}`,
  members: (groupId: string) => `members ${groupId}`,
}
