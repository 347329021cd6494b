/*
 * Holds the registry to the names in `Services`, keeps `storageService` out of it and checks that
 * dayjs can format ordinals such as '2nd'.
 */
import {Services} from '@dfs/enums/configuration'
import dayjs from 'dayjs'
import {ServicesProvider, services} from '.'
import {storageService} from './storageService'

test('screens are given the fifteen services by name', () => {
  expect(Object.keys(services).sort()).toEqual(Object.values(Services).sort())
  expect(Object.values(services)).not.toContain(storageService)
  expect(ServicesProvider).toBeDefined()
  expect(services.i18nService).toBeDefined()
  expect(dayjs('2027-01-02').format('Do')).toBe('2nd')
})
