/*
 * Checks that a service hook returns the shared instance inside the provider and throws outside
 * it.
 */
import {services} from '@dfs/services'
import {renderHook} from '@testing-library/react-native'
import {renderUseCase} from './renderUseCase'
import {useConfigService} from './useService'

test('a screen gets the library’s one instance', () => {
  const {result} = renderUseCase(useConfigService)
  expect(result.current).toBe(services.configService)
})

test('outside the provider it says what is missing', () => {
  // React logs what is thrown while rendering; here that is expected noise.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  expect(() => renderHook(useConfigService)).toThrow(
    'Cannot find an instance of configService, did you provide one to ServicesContext?',
  )
})
