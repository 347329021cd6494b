/**
 * Registers for royale groups, with everything passed in one required input.
 */
export const registerForPeltoRoyaleGroups = `mutation registerForPeltoRoyaleGroups($inputs: ContestAndGroupsInput!) {
  registerForPeltoRoyaleGroups(inputs: $inputs)
}`
