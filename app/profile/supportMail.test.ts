/*
 * Checks that a whole link and a bare address give the same e-mail, that "&", "#", "?" and "=" in
 * a subject are encoded, and that a missing body adds no field.
 */
import {configNow} from '@app/config/configNow'
import {supportMail} from './supportMail'

jest.mock('@app/config/configNow')

test.each(['mailto:help@pelto.test', 'help@pelto.test'])(
  'a name adds no fields to an e-mail to %s',
  supportEmail => {
    jest.mocked(configNow).mockReturnValue({defaults: {urls: {supportEmail}}})
    expect(supportMail({subject: 'From Ace & Co #1?bcc=x@y.test'})).toBe(
      'mailto:help@pelto.test?subject=From%20Ace%20%26%20Co%20%231%3Fbcc%3Dx%40y.test',
    )
  },
)
