/*
 * Mocks the raw configuration value and checks that only a list made wholly of finite numbers is
 * used; anything else gives the default pauses.
 */
import {ConfigService} from './ConfigService'
import {pollingPauses} from './pollingPauses'

test.each([
  ['a list', [100], [100]],
  ['no list', 100, [500, 1250]],
  ['a list with something else', [100, 'soon'], [500, 1250]],
  ['nothing', undefined, [500, 1250]],
])('%s in the configuration', (_, transactions, pauses) => {
  const configService = new ConfigService()
  jest.spyOn(configService, 'getValue').mockReturnValue(transactions)
  expect(pollingPauses(configService, 'transactions')).toEqual(pauses)
})
