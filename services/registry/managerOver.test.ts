import {managerOver} from './managerOver'

class ScoreService {
  seen: unknown[] = []

  read(given: {id: string; view?: string}) {
    this.seen.push(given)
    return Promise.resolve(`score of ${given.id}`)
  }

  clear() {
    this.seen = []
  }
}

class ScoreManager extends managerOver<ScoreService>()('scoreService', {
  read: ['id'],
  clear: [],
}) {}

test('a manager hands on the arguments that it names, and no others', async () => {
  const scoreService = new ScoreService()
  const manager = new ScoreManager({scoreService})
  const given = {id: 'a', view: 'full', password: 'x'}

  await expect(manager.read(given)).resolves.toBe('score of a')
  expect(scoreService.seen).toEqual([{id: 'a'}])
  manager.clear()
  expect(scoreService.seen).toEqual([])
})
