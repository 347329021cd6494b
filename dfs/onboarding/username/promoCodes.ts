/** Lower-case promotion codes by the channel that hands them out. */
export type CodesByChannel = Record<string, unknown>

const holds = (codes: unknown, code: string) =>
  Array.isArray(codes) && codes.includes(code.toLowerCase())

/** The first channel that hands the code out. */
export function channelOf(
  code: string,
  channels: CodesByChannel,
): string | undefined {
  if (!code) return undefined
  return Object.keys(channels).find(channel => holds(channels[channel], code))
}

/** Some campaigns have no codes; the list spells them as their links do. */
export const isCampaignHidden = (
  campaign: string | null | undefined,
  hidden: unknown,
) => !!campaign && Array.isArray(hidden) && hidden.includes(campaign)

/** What stands in the field for a player whom a campaign has brought. */
export const codeOfCampaign = (
  campaign: string | null | undefined,
  channels: CodesByChannel,
) => (campaign && channelOf(campaign, channels) ? campaign : '')
