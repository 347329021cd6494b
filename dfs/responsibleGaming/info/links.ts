/** Where players find help, the national services first; by their keys in the configuration. */
export const RESOURCES = [
  ['councilOnProblemGambling', 'nationalCouncilProblemGaming'],
  ['nationalSuicidePrevention', 'nationalSuicidePrevention'],
  ['gamblersAnonymous', 'gamblersAnonymous'],
  ['gamAnon', 'gamAnon'],
  [
    'pddapGamblingDisorderTreatmentProvider',
    'pennsylvaniaDepartmentDrugAlcoholGamblingDisorderTreatmentProviderList',
  ],
  [
    'pgcbOfficeCompulsiveProblemGambling',
    'pgcbOfficeCompulsiveProblemGambling',
  ],
  ['pgcbSelfExclusionProgramEnrollment', 'pgcbSelfExclusion'],
  ['pgcbResponsibleGamingPDF', 'pennsylvaniaProblemGamblingPdf'],
  ['pgcbSelfExclusionPDF', 'pennsylvaniaSelfExclusionPdf'],
] as const satisfies readonly (readonly [text: string, link: string])[]

/** What a mail or telephone link shows: the address or the number alone. */
export function shownPart(link = ''): string {
  const [scheme, value] = link.split(':')
  return value ?? scheme ?? ''
}
