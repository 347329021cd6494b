/** The key under which the slices keep a contest. */
export function getContestKey({
  contestId,
  contestRenderType,
}: {
  contestId: string
  contestRenderType?: string
}): string {
  return `${contestId}:${contestRenderType ?? ''}`
}
