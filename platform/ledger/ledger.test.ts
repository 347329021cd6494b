/*
 * Runs several ledgers against one make-believe device, as the windows of one browser would, and
 * checks what each of them lists. They share the stored text and the queue of turns, while each
 * keeps its own memory of the last page and of edits not yet saved. Tests change the device's
 * state midway, and the next call meets it.
 */
import {sleep} from '@platform/async/timing'
import {inTurn} from '@platform/windows/inTurn'
import {createLedger} from './createLedger'

type Stake = {fee: number; step?: string}

let browsers = 0

/** The windows of one browser, which share what it keeps. */
function browser() {
  browsers += 1
  // Part of each queue's name, so windows of this browser wait for each other and not for those of
  // another test.
  const own = browsers
  const kept = new Map<string, string>()
  const device = {
    canRead: true,
    canWrite: true,
    /** In milliseconds. */
    writingTime: 0,
    player: 'ann' as string | undefined,
  }
  const place = {
    async getItem(key: string) {
      if (!device.canRead) throw new Error('The disk is gone')
      // Null means never written, which sends the ledger to the older record; an empty page is the
      // text "[]" and doesn't.
      return kept.get(key) ?? null
    },
    async setItem(key: string, text: string) {
      if (!device.canWrite) throw new Error('The disk is gone')
      if (device.writingTime > 0) await sleep(device.writingTime)
      kept.set(key, text)
    },
  }
  const open = () =>
    createLedger({
      place,
      windows: {alone: (name, work) => inTurn(`${own} ${name}`, work)},
      player: () => device.player,
      now: () => 7,
    }).book<Stake>('entry')
  return {device, kept, open}
}

const feesIn = async (book: ReturnType<ReturnType<typeof browser>['open']>) =>
  (await book.list()).map(({sent}) => sent.fee)

test('what one window sends, all know of, until one of them closes it', async () => {
  const {open} = browser()
  const [here, there] = [open(), open()]
  const [first] = await Promise.all([
    here.open({fee: 5}),
    there.open({fee: 10}),
  ])
  expect(await feesIn(there)).toEqual([5, 10])

  expect(await there.note(first ?? {id: ''}, {step: 'booked'})).toBe(true)
  expect((await here.list())[0]?.sent).toEqual({fee: 5, step: 'booked'})

  const closed = [here, there].map(book => book.close(first ?? {id: ''}))
  expect(await Promise.all(closed)).toEqual([true, false])
  expect(await here.note(first ?? {id: ''}, {step: 'late'})).toBe(false)
  expect(await feesIn(open())).toEqual([10])
})

test('entries that an older version has left open are taken over, once', async () => {
  const {kept, open} = browser()
  const older = {id: 'old', userId: 'ann', sentAt: 7, sent: {fee: 5}}
  const page = ['entry', 'deposit'].map(kind => ({...older, kind}))
  kept.set('ledger', JSON.stringify(page))
  expect(await feesIn(open())).toEqual([5])
  // Closing writes "[]" under the new key. From then on the older record, which still holds both
  // things, isn't read.
  await open().close(older)
  expect(await feesIn(open())).toEqual([])
})

test('it waits for its own player', async () => {
  const {device, open} = browser()
  const book = open()
  await book.open({fee: 5})
  device.player = 'ben'
  expect(await feesIn(book)).toEqual([])
  device.player = undefined
  expect(await book.open({fee: 10})).toBeUndefined()
  device.player = 'ann'
  expect(await feesIn(book)).toEqual([5])
})

test.each([
  ['nothing', {canRead: false, canWrite: false}],
  ['only write', {canRead: false}],
])(
  'a device that can do %s for a while loses nothing that it held, or should',
  async (_, trouble) => {
    const {device, open} = browser()
    const book = open()
    const first = await book.open({fee: 5})
    const other = open()
    Object.assign(device, trouble)
    await other.open({fee: 10})
    await book.close(first ?? {id: ''})
    expect(await feesIn(book)).toEqual([])
    expect(await feesIn(other)).toEqual([10])

    Object.assign(device, {canRead: true, canWrite: true})
    // The device still holds [5]: a page that couldn't be read isn't written over, even where
    // writing works. This window's waiting edit adds 10.
    expect(await feesIn(other)).toEqual([5, 10])
    await other.open({fee: 20})
    await book.open({fee: 40})
    // Opening 40 reads [5, 10, 20], replays the waiting close of 5 and saves the rest.
    expect(await feesIn(open())).toEqual([10, 20, 40])
  },
)

test('what a slow device has written after all is there once', async () => {
  jest.useFakeTimers()
  const {device, open} = browser()
  const book = open()
  device.writingTime = 4000
  const opening = book.open({fee: 5})
  // The ledger stops waiting for the write after 3000 ms and keeps the edit as unsaved, yet the
  // text lands at 4000. Replaying the edit then finds the id and adds nothing.
  await jest.advanceTimersByTimeAsync(4000)
  await opening
  jest.useRealTimers()
  expect(await feesIn(book)).toEqual([5])
})
