/*
 * Checks how configured values turn into settings and what replaces the unusable ones. The service
 * is a real one with only getValue replaced; its getAndValidateValue is left as it is.
 */
import {ConfigService} from '@dfs/services/ConfigService'
import {easingFunctions} from '@dfs/wheels/wheel/settings'
import {celebrationImages, spinSettings} from './spinSettings'

function configured(wheels: object) {
  const service = new ConfigService()
  const config = {defaults: {wheels}}
  // The third part of the path is the key: "defaults.wheels.duration" reads wheels.duration. A
  // missing key or null gives the fallback, while 0 and false come through, so that the validators
  // get to see them.
  jest.spyOn(service, 'getValue').mockImplementation(
    // The path starts with "defaults.wheels.".
    ((path: string, fallback: unknown) =>
      (config.defaults.wheels as Record<string, unknown>)[
        path.split('.')[2] ?? ''
      ] ?? fallback) as ConfigService['getValue'],
  )
  return service
}

const ios = (wheels: object) => spinSettings(configured(wheels), 'ios')

test.each([
  [{}, 'duration', 7000],
  [{duration: 0}, 'duration', 7000],
  [{duration: -1}, 'duration', 7000],
  [{duration: 0.2}, 'duration', 200],
  [{minWheelSpins: 0}, 'minWheelSpins', 6],
  [{easingFunctionIndex: 6}, 'easing', easingFunctions[5].easing],
  [{easingFunctionIndex: 2.5}, 'easing', easingFunctions[0].easing],
  [{haptics: false}, 'haptics', false],
  [{haptics: 'no'}, 'haptics', true],
  [{hapticsVersion: null}, 'hapticsVersion', 'impactMedium'],
  [{hapticsVersion: 'soft'}, 'hapticsVersion', 'impactMedium'],
  [{hapticsVersion: {ios: 'soft'}}, 'hapticsVersion', 'soft'],
  [{hapticsVersion: {ios: 'clockTick'}}, 'hapticsVersion', 'impactMedium'],
] as const)('%j gives %s %s', (wheels, name, value) => {
  expect(ios(wheels)[name]).toBe(value)
})

test('pictures come in the table’s order, and all of them without a list', () => {
  const idsFor = (supportedCelebrationImages: unknown) =>
    celebrationImages(configured({supportedCelebrationImages})).map(
      ({id}) => id,
    )
  // The list names star first, yet coins leads, as it does in the table; the unknown id is
  // dropped.
  expect(idsFor(['star', 'unknown', 'coins'])).toEqual(['coins', 'star'])
  expect(idsFor([])).toHaveLength(9)
  expect(idsFor('star')).toHaveLength(9)
})
