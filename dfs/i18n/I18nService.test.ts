/*
 * Checks two sides of I18nService: which texts are in force after loading, and how keys, options,
 * error codes and dates turn into words. The first block replaces the service's request, notes
 * each address asked for and uses a built-in tree of two texts. The second loads the real English
 * texts, so its expected words follow the wording in en. The texts object is shared by all
 * services here, so each block has to load what it reads.
 */
import {storageService} from '@dfs/services/storageService'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {settings} from '@platform/settings'
import {type TextOptions, type TextTree, texts} from '@platform/texts'
import {en} from './en'
import {I18nService} from './I18nService'

const VERSION_KEY = 'localization_lastKnownVersion'

describe('which texts are in force', () => {
  // Two keys are enough to tell the sources apart: the served files bring a new greeting, while
  // old shows whether built-in texts fill the gaps.
  const local = {en: async () => ({greeting: 'built in', old: 'built in'})}
  let service: I18nService
  let requested: string[]

  /** Serves these files by version; every other request fails. */
  function serve(files: Record<number, unknown>) {
    requested = []
    jest.spyOn(service.api, 'get').mockImplementation(async url => {
      requested.push(url)
      // An address ending in texts/13/en/en-US.json gives 13. One of another form gives NaN, which
      // is no key of files, so it fails like a missing version.
      const version = Number(url.match(/texts\/(\d+)\/en\/en-US.json$/)?.[1])
      if (!(version in files)) throw new Error('Not found')
      return {data: files[version]}
    })
  }

  const initiate = (i18nVersion?: number, useLocal?: boolean) =>
    service.initI18n({
      i18nVersion,
      i18nUrl: 'https://host.test/texts',
      useLocal,
      local,
    })

  beforeEach(async () => {
    // The stored version and the shared texts outlive a service, so a new I18nService alone would
    // not give a fresh start.
    await storageService.removeItem({key: VERSION_KEY})
    texts.load('fantasy', {})
    service = new I18nService()
  })
  afterEach(() => jest.restoreAllMocks())

  // Each row gives the version wanted, the one stored before, the files served, the greeting
  // expected and the version stored afterwards. In the second row 13 fails, so 12 is fetched and
  // stays stored. In the third both fail and the built-in greeting shows, yet 12 stays stored. The
  // last row answers with a string instead of a tree, which must be neither used nor remembered.
  test.each<
    [
      string,
      number | undefined,
      string | null,
      Record<number, unknown>,
      string,
      string,
    ]
  >([
    ['the wanted version', 13, '12', {13: {greeting: 'new'}}, 'new', '13'],
    ['the last known one', 13, '12', {12: {greeting: '12'}}, '12', '12'],
    ['the built-in ones', 13, '12', {}, 'built in', '12'],
    ['none known', 13, null, {}, 'built in', ''],
    ['no version', undefined, null, {}, 'built in', ''],
    ['a log-in page', 13, null, {13: '<html>'}, 'built in', ''],
  ])('%s', async (_, version, known, files, greeting, stored) => {
    if (known) await storageService.setItem({key: VERSION_KEY, value: known})
    serve(files)
    await initiate(version)
    expect(texts.fantasy.t('greeting')).toBe(greeting)
    expect((await storageService.getItem({key: VERSION_KEY})) ?? '').toBe(
      stored,
    )
  })

  test('a file that is on its way is not asked for again', async () => {
    serve({13: {greeting: 'new'}})
    // Two calls at once make one request. The third comes after both have ended and asks again,
    // hence 2.
    await Promise.all([initiate(13), initiate(13)])
    expect(requested).toHaveLength(1)
    await initiate(13)
    expect(requested).toHaveLength(2)
  })

  test('local texts need no request', async () => {
    serve({13: {greeting: 'new'}})
    await initiate(13, true)
    expect(service.t('greeting')).toBe('built in')
    expect(requested).toEqual([])
  })

  test('texts that are out of reach come with the next call', async () => {
    serve({})
    // Only the first load rejects; the next call reaches the real function again, which is how the
    // second initiate finds the built-in texts.
    jest.spyOn(local, 'en').mockRejectedValueOnce(new Error('Offline'))
    await initiate(13)
    expect(service.getCurrentTranslations()).toEqual({})
    await initiate(13)
    expect(service.t('greeting')).toBe('built in')
  })

  test('the built-in texts stand in and fill gaps, but never lie over fetched ones', async () => {
    const setup = LibrarySetup.getInstance()
    // textsReady takes no local texts as an argument, so they are supplied through the library
    // setup.
    jest.spyOn(setup, 'localLanguages').mockReturnValue(local)
    await service.textsReady()
    expect(service.t('greeting')).toBe('built in')

    serve({13: {greeting: 'new'}})
    let arrive = (_: {greeting: string; old: string}) => {}
    const late = new Promise<Parameters<typeof arrive>[0]>(resolve => {
      // The promise runs this at once, so arrive is the real resolver well before it is called
      // below.
      arrive = resolve
    })
    // Holds back just the next load of the built-in texts. The fetched ones then land first, and
    // the late arrival must fill in old without replacing the greeting.
    jest.spyOn(local, 'en').mockReturnValueOnce(late)
    const standIn = service.textsReady()
    await initiate(13)
    arrive({greeting: 'built in', old: 'built in'})
    await standIn
    expect(service.t('greeting')).toBe('new')
    expect(service.t('old')).toBe('built in')
  })

  test('later texts are merged in, and a failed refresh changes none', async () => {
    serve({13: {greeting: 'thirteen', pelto: {old: 'ours'}}})
    await initiate(13, true)
    await initiate(13)
    const translations = () => [
      service.t('greeting'),
      service.t('old'),
      texts.fantasy.t('old'),
    ]
    // The greeting comes from version 13. For old, service.t finds the text under pelto, while
    // texts.fantasy.t still gives the built-in one that the file left alone.
    expect(translations()).toEqual(['thirteen', 'ours', 'built in'])

    // With no files at all, both 14 and the stored 13 are out of reach, so the words have to stay
    // as they were.
    serve({})
    await initiate(14)
    expect(translations()).toEqual(['thirteen', 'ours', 'built in'])
    expect(service.getCurrentTranslations()).toMatchObject({
      greeting: 'thirteen',
    })
  })
})

describe('with the built-in texts', () => {
  const service = new I18nService()
  // Loading in the describe body would be too early: Jest runs those bodies before the tests, and
  // the first block's beforeEach then loads an empty tree.
  beforeAll(() => texts.load('fantasy', en))

  test.each([
    [
      'contest.43',
      'Insufficient funds',
      'You do not have available funds at this time. Please change your entry amount and try again.',
    ],
    [
      'contest.6',
      'Something went wrong',
      `Unable to create entry. Please try again. If you continue to have this error ${settings.supportEmail}.`,
    ],
    [
      'contest.108',
      'You entered an invalid restriction. Please contact our %%support team%% if you have any further questions.',
      undefined,
    ],
    ['contest.9999', 'Something went wrong', undefined],
    [
      undefined,
      'Something went wrong',
      `Sorry an error has been encountered. Please try again or ${settings.supportEmail} for further help.`,
    ],
  ])('the message of error %s', (errorCode, title, body) => {
    // The golf side's texts must not get into fantasy messages.
    texts.load('golf', {errorMessaging: {contest: {6: {title: 'Golf'}}}})
    // toEqual treats a missing body like an undefined one, so rows without a body pass either way.
    // The unknown code 9999 falls back to the general title.
    expect(service.getErrorMessage({errorCode})).toEqual({
      title,
      body,
      okButtonLabel: 'OK',
    })
  })

  // Numbers are grouped and rounded, so 1234.5 becomes 1,235 and 3.456 becomes 3.46, while a word
  // in place of a number leaves a gap. A prize value counts cents, 2550 being $25.50, but a
  // deposit amount counts dollars. In names the first item is the separator for the rest, and an
  // item with a key of its own is translated.
  test.each<[string, TextOptions, string]>([
    ['community.entryAge.days', {count: 1}, '1 Days Ago'],
    ['community.entryAge.days', {count: 1234.5}, '1,235 Days Ago'],
    ['community.entryAge.days', {count: 'many'}, ' Days Ago'],
    ['pickSelection.bottomBar.multiplier', {multiplier: 'high'}, 'X'],
    [
      'pickSelection.questionSwapped',
      {count: 3},
      '3 questions in your entry were swapped for the player you selected',
    ],
    ['pickSelection.bottomBar.multiplier', {multiplier: 3.456}, '3.46X'],
    ['pickSelection.bottomBar.multiplier', {multiplier: 2.5}, '2.5X'],
    ['wallet.deposit.ccButtonAmount', {depositAmount: 25}, 'DEPOSIT $25'],
    ['lobby.contestTile.prizeValue', {value: 2550}, '$25.50'],
    ['lobby.contestTile.prizeValue', {value: 2500}, '$25'],
    ['lobby.contestTile.prizeValue', {}, '$--'],
    ['entries.player.adjustment', {valueAdjustment: 3}, '&&(+3)&&'],
    ['entries.player.adjustment', {valueAdjustment: -2}, '&&(-2)&&'],
    ['entries.player.name', {firstName: 'Jon', lastName: 'Ray'}, 'J. Ray'],
    ['entries.scoring.ordinalValue', {value: 12}, '12th'],
    [
      'entries.header.namesSubtitle',
      {names: [', ', 'Ann', {i18nKey: 'pickSelection.review.title'}]},
      'Ann, Review Entry',
    ],
    [
      'squad.payoutTable.lastThreshold',
      {start: 1000, statLabel: 'statNames.nba.POINTS.full'},
      '1,000+ points',
    ],
    [
      'promotions.timer.fullExpiration',
      {expirationDate: 'tomorrow'},
      'Expires tomorrow',
    ],
  ])('%s with %j', (i18nKey, additionalOptions, text) => {
    expect(service.tSSR({i18nKey, additionalOptions})).toBe(text)
  })

  test('a server text without a key shows nothing', () => {
    expect(service.tSSR({})).toBe('')
    expect(service.tSSR({i18nKey: []})).toBe('')
  })

  describe('dates', () => {
    // The clock stands at noon on Wednesday, 15 January 2025. It is set from local parts, as are
    // the dates below, so the cases don't hang on one time zone.
    beforeAll(() => jest.useFakeTimers({now: new Date(2025, 0, 15, 12)}))
    afterAll(() => jest.useRealTimers())

    // The short form gives the time alone for the same day, the weekday for the 19th and the 9th,
    // four days ahead and six back, and only the date for the 23rd and the 5th, eight ahead and
    // ten back.
    test.each([
      ['formatDate', 15, 'Today 7:05 PM'],
      ['formatShortDate', 15, '7:05 PM'],
      ['formatShortDate', 19, 'Sun 7:05 PM'],
      ['formatShortDate', 9, 'Thu 7:05 PM'],
      ['formatShortDate', 5, 'Jan 5'],
      ['formatShortDate', 23, 'Jan 23'],
      ['formatLongDate', 19, 'Sunday, 7:05 PM'],
      ['formatLongDate', 30, 'January 30, 7:05 PM'],
      ['formatDateFull', 5, 'January 5th - 7:05 PM'],
      ['formatDatetimeShort', 5, '01/05 • 07:05PM'],
    ])('%s of January %i', (formatter, day, text) => {
      // The name after the comma picks the formatter that the date option goes through.
      const tree: TextTree = {date: `{{date, ${formatter}}}`}
      texts.load('fantasy', tree)
      const date = new Date(2025, 0, day, 19, 5).toISOString()
      expect(service.t('date', {date})).toBe(text)
      expect(service.t('date', {date: null})).toBe('')
    })
  })
})
