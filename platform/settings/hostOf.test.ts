import {hostOf} from './hostOf'

test.each([
  ['http://192.168.1.7:8081/index.bundle?platform=ios', false, '192.168.1.7'],
  ['http://[fe80::1]:8081/index.bundle', true, '[fe80::1]'],
  ['http://localhost:8081/index.bundle', false, 'localhost'],
  ['http://localhost:8081/index.bundle', true, '10.0.2.2'],
  ['file:///main.jsbundle', false, 'localhost'],
  [undefined, true, '10.0.2.2'],
])(
  'code from %s, on Android %s: the back-end is at %s',
  (bundle, isAndroid, host) => {
    expect(hostOf(bundle, isAndroid)).toBe(host)
  },
)
