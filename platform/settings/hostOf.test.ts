import {hostOf} from './hostOf'

test.each([
  ['http://192.168.1.7:8081/index.bundle?platform=ios', '192.168.1.7'],
  ['http://[fe80::1]:8081/index.bundle', '[fe80::1]'],
  ['http://localhost:8081/index.bundle', 'localhost'],
  ['http://10.0.2.2:8081/index.bundle', '10.0.2.2'],
  ['file:///main.jsbundle', 'localhost'],
  [undefined, 'localhost'],
])('code from %s: the back-end is at %s', (bundle, host) => {
  expect(hostOf(bundle)).toBe(host)
})
