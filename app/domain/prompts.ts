export const millisecondsInDay = 86_400_000

/** When a permission was last refused, and how many days to leave it at that. */
export type PromptRecord = {
  lastSeen?: number | string | null
  lastInterval?: number | null
}

export function permissionRequestShouldDisplay(
  record: PromptRecord | null | undefined,
): boolean {
  const lastSeen = Number(record?.lastSeen)
  const lastInterval = record?.lastInterval
  if (!lastSeen || !lastInterval) return false
  return (Date.now() - lastSeen) / millisecondsInDay >= lastInterval
}

/** In days: 30 after the first refusal, then 60, then always 90. */
export const timeTillNextPrompt = (previousInterval: number): number =>
  Math.min(previousInterval + 30, 90)
