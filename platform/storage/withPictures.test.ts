import {withPictures} from './withPictures'

function store(room: number, before: Record<string, string> = {}) {
  const kept = new Map(Object.entries(before))
  return {
    kept,
    ...withPictures({
      getItem: async key => kept.get(key) ?? null,
      async setItem(key, text) {
        const others = [...kept].filter(([name]) => name !== key)
        if ([...others, [key, text]].join('').length > room) {
          throw new Error('QuotaExceededError')
        }
        kept.set(key, text)
      },
      removeItem: async key => void kept.delete(key),
      keys: async () => [...kept.keys()],
    }),
  }
}

const picture = (name: string) => `https://media.test/${name}.svg`

test('kept pictures give way to everything else', async () => {
  const {kept, storage, keepPicture} = store(100)
  await storage.setItem('settings', 's'.repeat(20))
  await keepPicture(picture('a'), 'a'.repeat(20))
  await expect(keepPicture(picture('b'), 'b'.repeat(50))).rejects.toThrow()
  expect(kept.size).toBe(2)

  await storage.setItem('tokens', 't'.repeat(50))
  expect([...kept.keys()]).toEqual(['settings', 'tokens'])
  await expect(storage.setItem('more', 'm'.repeat(50))).rejects.toThrow()
})

test('pictures have a limit, those of earlier visits included', async () => {
  const half = '.'.repeat(500_000)
  const before = {[picture('old')]: half, settings: half}
  const {kept, keepPicture} = store(9_000_000, before)
  await keepPicture(picture('a'), half)
  expect(kept.size).toBe(3)
  await keepPicture(picture('b'), '.')
  expect([...kept.keys()]).toEqual(['settings', picture('b')])
  await keepPicture(picture('huge'), half + half + half)
  expect(kept.has(picture('huge'))).toBe(false)
})
