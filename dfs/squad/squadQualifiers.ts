import type {FantasyQuestion} from '@dfs/store/records'

/** Whether the picked players make a squad: enough of them, of two teams at least. */
export function squadQualifiers(
  selections: Record<string, FantasyQuestion> | undefined,
  {minLegs, maxLegs}: {minLegs: number; maxLegs: number},
) {
  const picked = Object.values(selections ?? {})
  const legs = picked.length
  const satisfiedLegsRequirement = minLegs <= legs && legs <= maxLegs
  const satisfiedTeamsRequirement =
    new Set(picked.map(({teamId}) => teamId)).size > 1
  return {
    satisfiedLegsRequirement,
    satisfiedTeamsRequirement,
    isValidEntry:
      legs > 0 && satisfiedLegsRequirement && satisfiedTeamsRequirement,
  }
}
