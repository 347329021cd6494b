/*
 * Checks which buttons a player is offered and in which order, by joining their texts into one
 * string. A button too many, too few or out of place changes that string.
 */
import type {Group} from '@services/shared/records'
import {settingButtons} from './settingButtons'

/**
 * The player is 'me' in each case, so the rows tell manager from member through the league's
 * manager field.
 */
const buttonsFor = (league: Partial<Group>, mayRepeat?: boolean) =>
  settingButtons({league, userId: 'me', mayRepeat})
    .map(({text}) => text)
    .join()

test.each<[string, Partial<Group>, boolean | undefined, string]>([
  [
    'a member',
    {manager: 'other', status: 'registration'},
    true,
    'faq,editTeamName',
  ],
  [
    'a league without manager',
    {status: 'registration'},
    true,
    'faq,editTeamName',
  ],
  [
    'the manager of a gathering league',
    {manager: 'me', status: 'registration'},
    true,
    'faq,editSchedule,editLeagueName,editTeamName,editLeagueSize',
  ],
  [
    'the manager of a finished league',
    {manager: 'me', status: 'seasonCompleted'},
    true,
    'faq,editLeagueName,editTeamName,repeatLeague',
  ],
  [
    'the same without renewals',
    {manager: 'me', status: 'seasonCompleted'},
    undefined,
    'faq,editLeagueName,editTeamName',
  ],
])('%s', (_, league, mayRepeat, expected) => {
  expect(buttonsFor(league, mayRepeat)).toBe(expected)
})
