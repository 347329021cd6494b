/*
 * Runs prizeLines over a table of contests: no fitting prize, both prizes on a tile and on a hero,
 * and a progressive elimination contest in both forms.
 */
import {prizeLines} from './prizeLines'

/**
 * Amounts are in cents, so this is 10,000.00 and the tournament below 2,500.00.
 */
const jackpot = {type: 'jackpot', prize: 1_000_000}
const tournament = {type: 'tournament', prize: 250_000}
const texts = 'lobby.contestTile'

// The two cases with both prizes list them in opposite order, which shows that the jackpot leads
// wherever it stands. The last two differ only in isHero.
test.each([
  ['no prize', {prizes: []}, undefined],
  ['another kind', {prizes: [{type: 'giveaway', prize: 5}]}, undefined],
  [
    'both on a tile',
    {prizes: [tournament, jackpot]},
    {
      amount: 1_000_000,
      caption: `${texts}.jackpotSubtitle`,
      guaranteed: 250_000,
      place: 'beside the middle',
    },
  ],
  [
    'both on a hero',
    {prizes: [jackpot, tournament], isHero: true, contestType: 'pickEm'},
    {
      amount: 1_000_000,
      caption: `${texts}.jackpotSubtitle`,
      guaranteed: 250_000,
      place: 'raised hero',
    },
  ],
  [
    'the next show',
    {
      prizes: [tournament],
      isHero: true,
      contestType: 'progressiveElimination',
    },
    {
      amount: 250_000,
      caption: `${texts}.progElimPrizeSubtitle`,
      place: 'accented',
    },
  ],
  [
    'the next show on a tile',
    {prizes: [tournament], contestType: 'progressiveElimination'},
    {
      amount: 250_000,
      caption: `${texts}.tournamentSubtitle`,
      place: 'beside the middle',
    },
  ],
])('%s', (_, contest, lines) => {
  expect(prizeLines(contest)).toEqual(lines)
})
