/** A part of the document, laid over the standard one. */
export type ConfigurationChange = Record<string, unknown>

export type ConfigurationWorld = {
  /** In the order in which they were made; later ones win. */
  changes: ConfigurationChange[]
  /** Versions that administrators stored, by id, until one is made active. */
  versions: Map<string, ConfigurationChange>
}

export const makeConfigurationWorld = (): ConfigurationWorld => ({
  changes: [],
  // An internal-build link may ask for one of these by its id.
  versions: new Map<string, ConfigurationChange>([
    ['pelto-standard', {}],
    ['pelto-quick-season', {defaults: {settings: {leaderboardCount: 5}}}],
  ]),
})
