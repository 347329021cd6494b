/*
 * Both reads fail, yet `getDeviceInfo` resolves: the id falls back to 'unknown', the install time
 * to null, and `appName` still arrives.
 */
import {device} from '@platform/device'
import {getDeviceInfo} from './device'

test('a fact that the device keeps to itself takes no other with it', async () => {
  jest.spyOn(device, 'uniqueId').mockRejectedValue(new Error('locked'))
  jest.spyOn(device, 'firstInstallTime').mockRejectedValue(new Error('locked'))
  expect(await getDeviceInfo()).toMatchObject({
    appName: device.appName,
    idfa: null,
    idfv: 'unknown',
    firstInstallTimestamp: null,
  })
})
