import {Services} from '@dfs/enums/configuration'
import dayjs from 'dayjs'
import {i18nService, ServicesProvider, services, storageService} from '.'

test('screens are given the fifteen services by name', () => {
  expect(Object.keys(services).sort()).toEqual(Object.values(Services).sort())
  expect(Object.values(services)).not.toContain(storageService)
  expect(ServicesProvider).toBeDefined()
  expect(i18nService).toBeDefined()
  expect(dayjs('2027-01-02').format('Do')).toBe('2nd')
})
