/*
 * Checks the support hook from the link it opens to the alert and the logged contact, and
 * isReviewDue against a table of dates. The contact test uses the real local texts, so the
 * expected subject is the translated sentence with the username filled in.
 */
import {services} from '@dfs/services'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store} from '@dfs/store'
import {setUsername} from '@dfs/store/slices/user'
import {links} from '@platform/links'
import {desk} from '@platform/recorder'
import {act} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {isReviewDue} from './isReviewDue'
import {useContactCustomerSupport} from './useContactCustomerSupport'

afterEach(() => jest.restoreAllMocks())

test('a mail to the support opens whatever the player is called', async () => {
  const setup = LibrarySetup.getInstance()
  await services.i18nService.initI18n({
    useLocal: true,
    local: setup.localLanguages(),
  })
  jest
    .spyOn(services.configService, 'getUrl')
    .mockReturnValue('mailto:help@pelto.test')
  // Left as it is, the "&cc=" would add a recipient to the mail. Encoded as %26cc%3D it stays part
  // of the subject; the apostrophe is a character that encodeURIComponent leaves alone.
  store.dispatch(setUsername({username: "O'Neil&cc=you@evil.test"}))
  const open = jest.spyOn(links, 'openURL').mockResolvedValueOnce()
  const {result} = renderUseCase(useContactCustomerSupport)
  await act(() => result.current.emailSupport())
  expect(open).toHaveBeenCalledWith(
    "mailto:help@pelto.test?subject=Question%20about%20Pelto%20O'Neil%26cc%3Dyou%40evil.test",
  )

  const tell = jest.spyOn(setup, 'showNagAlert')
  // The first mail opened without an alert; from here on both attempts fail, which gives the two
  // alerts below.
  open.mockRejectedValueOnce(new Error('no mail program'))
  await act(() => result.current.emailSupport())
  await act(() => result.current.intercomLiveChat())
  expect(tell.mock.calls).toMatchObject([
    [{i18nKey: 'helpCenter.contact.mailToError'}],
    [
      {
        errorCode: 'localErrors.supportUnavailable',
        i18nKey: expect.stringContaining('content'),
      },
    ],
  ])
  // Failed attempts are logged as well: two mails and one chat make three.
  const contacts = desk.calls.filter(({operation}) => operation === 'logEvent')
  expect(contacts).toHaveLength(3)
})

/** By the calendar of whoever runs this, as the player's months are counted by theirs. */
const on = (date: string) => new Date(`${date}T12:00`)

test.each<[string, Date | false, Date | false, boolean]>([
  ['has never played', false, false, false],
  ['played a week ago', on('2026-06-24'), false, false],
  ['played long ago', on('2026-06-01'), false, true],
  ['was asked three months ago', on('2026-01-01'), on('2026-04-01'), false],
  ['was asked four months ago', on('2026-01-01'), on('2026-03-01'), false],
  ['was asked before that', on('2026-01-01'), on('2026-02-28'), true],
])('a player who %s', (_, playedAt, askedAt, isDue) => {
  // The comparison is strict. Played on 24 June plus 7 days is 1 July at noon, exactly now, so not
  // due yet. Asked on 1 March plus 4 months is again exactly now and not due, while 28 February
  // gives 28 June, which has passed.
  const history = {playedAt, askedAt, delayDays: 7, intervalMonths: 4}
  expect(isReviewDue(on('2026-07-01'), history)).toBe(isDue)
})
