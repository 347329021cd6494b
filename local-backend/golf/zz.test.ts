/** @jest-environment node */
import {makeWorld} from '../World'
import {seasonOf, championOf} from './leagues/season'
import {rankingOf} from './wagers/entries'
// Prints figures of a newly made world to be read by eye. It has no `expect`, so only an exception
// fails it.
test('x', () => {
  const now = new Date('2026-03-12T15:00:00Z')
  // This world is dropped: the time printed below is that of a second call, when the code has
  // already run once.
  makeWorld(now)
  const t = Date.now()
  const {golf} = makeWorld(now)
  console.log('ms', Date.now() - t, golf.entries.size, [...golf.entries.values()].flatMap(e => e.wagers).length)
  const t2 = Date.now()
  // Shows the first eight rows of each league's table, after its status and champion.
  for (const id of ['league-fairway','league-green','league-winter']) {
    const s = seasonOf(golf, golf.groups.get(id)!)
    console.log(id, golf.groups.get(id)!.status, championOf(s), JSON.stringify(s.table.slice(0,8).map(r => [r.member.userId, r.points, r.score, r.wins, r.losses, r.ties, r.placements])))
  }
  console.log('season ms', Date.now() - t2)
  const c = golf.contests.get('golf-6')!
  console.log(JSON.stringify(rankingOf(golf, c, 'league-green').map(r => [r.entry.userId, r.place, r.scoring.score, r.scoring.balance, r.scoring.maxFutureGain])))
  const mine = [...golf.entries.values()].filter(e => e.userId === 'player-1' && e.contestId === 'golf-6')
  // The `!` marks rely on every wager naming a question and choice of this contest; one that
  // doesn't would throw here.
  console.log(JSON.stringify(mine.map(e => [e.type, e.groupIds, e.wagers.map(w => {const q = c.questions.get(w.questionId)!; const ch = q.choices.find(x => x.id === w.choiceId)!; return [q.title, ch.title, ch.result, w.amountRisked, w.placedAfterPass]})]), null, 1))
  // The inner `c` hides the one above. At most five choices of a question are printed.
  for (const id of ['golf-1','golf-2','golf-5']) { const c = golf.contests.get(id)!
  console.log([...c.cards].map(([g, r]) => g + ' ' + r.join(',')).join('\n'))
  console.log([...c.questions.values()].map(q => q.title + ' ' + q.type + ' ' + q.choices.map(x => x.title + ':' + x.result).slice(0,5).join('|')).join('\n')) }
})
