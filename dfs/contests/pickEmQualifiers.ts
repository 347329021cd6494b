/**
 * Judges a set of picks by two counts, its questions and its different teams, and reports each
 * verdict beside the combined one. Without selections or their data the verdicts are left
 * undefined rather than false.
 */
type SelectionData = {
  teamId?: string
  promoData?: {isPromo?: boolean}
}

export type PickEmQualifiers = {
  uniqueTeams: number
  hasPromoSelection: boolean
  answeredQuestions: string[]
  satisfiedLegsRequirement?: boolean
  satisfiedTeamsRequirement?: boolean
  validEntry?: boolean
}

/** Whether the picks make an entry: enough of them, of two teams at least. */
export function pickEmQualifiers(
  picks: {
    selections?: Record<string, string>
    selectionsData?: Record<string, unknown>
  },
  {minLegs, maxLegs}: {minLegs: number; maxLegs: number},
): PickEmQualifiers {
  const {selections, selectionsData} = picks
  if (!selections || !selectionsData) {
    return {uniqueTeams: 0, hasPromoSelection: false, answeredQuestions: []}
  }
  const data = Object.values(selectionsData) as SelectionData[]
  const answeredQuestions = Object.keys(selections)
  const legs = answeredQuestions.length
  // A pick without a team adds undefined to the set, which counts as one more value: team A and no
  // team make 2.
  const uniqueTeams = new Set(data.map(row => row?.teamId)).size
  const satisfiedLegsRequirement = minLegs <= legs && legs <= maxLegs
  const satisfiedTeamsRequirement = uniqueTeams >= 2
  return {
    uniqueTeams,
    hasPromoSelection: data.some(row => !!row?.promoData?.isPromo),
    answeredQuestions,
    satisfiedLegsRequirement,
    satisfiedTeamsRequirement,
    validEntry: satisfiedLegsRequirement && satisfiedTeamsRequirement,
  }
}
