import {res} from '@app/constants/res'
import {baseConfig} from '@services/environments'
import {
  getURLParameters,
  isSteerableBuild,
} from '@services/links/steerableBuild'

import {buildEnvironment} from './buildEnvironment'

/** The back-end and the configuration that this run of the app works with. */
export type Steering = {environment: string; configId: string | null}

const {steerableBuildPrefix} = baseConfig()

/** What a link asks of an internal build; any other link asks for nothing. */
export function readSteering(
  url: string | null | undefined,
): Steering | undefined {
  if (!isSteerableBuild(url, steerableBuildPrefix)) return
  return getURLParameters({
    url,
    params: {environment: 'production', configId: null},
  })
}

export const isKnownEnvironment = (environment: string): boolean =>
  Object.hasOwn(res.Environment, environment)

/** The link to keep for the run. A password that the given one held is gone. */
export function linkFor({environment, configId}: Steering): string {
  const query = new URLSearchParams({environment})
  if (configId) query.set('configId', configId)
  return `${steerableBuildPrefix}/?${query}`
}

/** Of every launch that no link steers. */
export const usualLink = linkFor({
  environment: buildEnvironment,
  configId: null,
})

/** What the player is told about such a link. */
export function steeringNotice({environment, configId}: Steering): string {
  if (!isKnownEnvironment(environment)) {
    return `The requested environment, ${environment}, is not supported.`
  }
  return configId
    ? `You are using config id ${configId} for ${environment}.`
    : `You are using the ${environment} environment.`
}
