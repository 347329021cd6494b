/*
 * Answers the GraphQL operations of the elimination game from the state in the backend's world.
 * Each handler first checks the variables against a schema, then finds the game by its contest id,
 * and where needed the player by the request's bearer. The rules themselves are applied by reserve
 * and pick, and the functions in records.ts turn the result into the answer. After an entry is
 * reserved or an answer is submitted, the new counts are also published to those who follow the
 * game.
 */
import * as v from 'valibot'
import type {Backend} from '../Backend'
import {GROUP_ID} from '../configuration/document'
import {type GraphQLRequest, makeOperations} from '../graphql/operations'
import {playerOf} from '../http/bearer'
import {originOf} from '../http/origin'
import {notFound, Refusal} from '../http/Refusal'
import {read} from '../http/read'
import {type EliminationGame, type Entry, pick, reserve, SIDES} from './game'
import {
  answerRecords,
  choiceCounts,
  choiceId,
  choiceRecords,
  contestRecord,
  entryCounts,
  entryRecord,
  leaderboardRecord,
  lobbyTileRecord,
  questionId,
  questionRecord,
  roundOfQuestion,
} from './records'
import {tell} from './tell'

const text = v.string()
const Contest = v.object({contestId: text})
const Group = v.object({groupId: text})
const User = v.object({userId: text})
const OwnEntry = v.object({entryId: text})
const Questions = v.object({
  contestId: text,
  questionId: v.optional(text),
  questionGroupIdentifier: v.optional(text),
})
const Leaderboard = v.object({contestId: text, score: text, count: text})
/**
 * This is a value only, so the Pick<...> in the type of ownEntry's parameter is still TypeScript's
 * utility type.
 */
const Pick = v.object({contestId: text, questionId: text, choiceId: text})

export function eliminationOperations(backend: Backend) {
  function gameOf(variables: unknown): EliminationGame {
    const {contestId} = read(Contest, variables)
    const {elimination} = backend.world
    // Players of a finished game keep their contest id, so the earlier games are searched after
    // the current one.
    const game = [elimination, ...elimination.earlier].find(
      it => it.contestId === contestId,
    )
    if (!game) throw notFound(`Contest ${contestId}`)
    return game
  }

  /** All players are in one group; counts and entries are asked for within it. */
  function gameInGroup(variables: unknown): EliminationGame {
    // The group is checked before the contest, so a wrong group is refused even when the contest
    // does not exist.
    const {groupId} = read(Group, variables)
    if (groupId !== GROUP_ID) throw notFound(`Group ${groupId}`)
    return gameOf(variables)
  }

  function ownEntry(
    game: EliminationGame,
    {variables, request}: Pick<GraphQLRequest, 'variables' | 'request'>,
  ): Entry {
    const {entryId} = read(OwnEntry, variables)
    // The entry is found through the player of the request, and the id that was sent is only
    // compared with it. Another player's entry id is therefore refused with the same message as a
    // missing entry.
    const entry = game.entries.get(playerOf(backend, request).id)
    if (!entry || entryRecord(game, entry)._id !== entryId) {
      throw notFound(`Entry ${entryId} of this player`)
    }
    return entry
  }

  const operations = makeOperations()
  operations.add({
    getContest: ({variables, request}) => ({
      contest: contestRecord(gameInGroup(variables), originOf(request)),
    }),

    getQuestions({variables}) {
      const game = gameOf(variables)
      const asked = read(Questions, variables)
      // Both conditions are optional and have to hold together when given. The group identifier is
      // the round number as text, so '2' selects the second round.
      const rounds = game.rounds.filter(
        ({number}) =>
          (!asked.questionId ||
            asked.questionId === questionId(game, number)) &&
          (!asked.questionGroupIdentifier ||
            asked.questionGroupIdentifier === String(number)),
      )
      return {
        contestQuestions: {
          questions: rounds.map(round => questionRecord(game, round)),
          choices: rounds.flatMap(round => choiceRecords(game, round)),
        },
      }
    },

    getEntry({variables, request}) {
      const game = gameInGroup(variables)
      const {id} = playerOf(backend, request)
      // The user id in the variables has to be the player's own; it selects nothing, as the entry
      // is looked up by the id from the bearer.
      if (read(User, variables).userId !== id) {
        throw new Refusal(403, 'core.4', 'That is another player')
      }
      const entry = game.entries.get(id)
      // A player who has not reserved yet gets null here and not a refusal.
      return {getContestEntry: entry ? entryRecord(game, entry) : null}
    },

    getAnswers({variables, request}) {
      const game = gameOf(variables)
      const entry = ownEntry(game, {variables, request})
      return {getAnswers: answerRecords(game, entry)}
    },

    reserveContestEntry({variables, request}) {
      const game = gameInGroup(variables)
      const {id: userId, username} = playerOf(backend, request)
      const entry = reserve(game, {userId, username})
      // The count is published after reserve, so it includes the new entry. It also goes out,
      // unchanged, when the player already had one.
      tell(backend, 'entriesCountUpdated', entryCounts(game))
      return {reserveContestEntry: entryRecord(game, entry)}
    },

    submitAnswer({variables, request}) {
      const game = gameOf(variables)
      const asked = read(Pick, variables)
      const entry = ownEntry(game, {variables, request})
      const round = roundOfQuestion(game, asked.questionId)
      // Ids are built for both sides of the asked round and compared, so a choice that belongs to
      // another round is not found.
      const side = SIDES.find(
        it => choiceId(game, round, it) === asked.choiceId,
      )
      if (!side) throw notFound(`Choice ${asked.choiceId}`)
      // A refused pick throws here, before anything is published. A second pick for the same round
      // passes without a change, and the answers below then show the first one.
      pick(game, entry, round, side)
      tell(backend, 'entryChoiceCountUpdated', choiceCounts(game, round))
      // The status is read after the pick, because the first pick turns it from reserved to open.
      const {entryStatus} = entryRecord(game, entry)
      return {
        submitAnswer: {
          updatedEntry: {entryStatus},
          newAnswers: answerRecords(game, entry),
        },
      }
    },

    getLeaderboard({variables, request}) {
      // Score and count arrive as text and become numbers below. Text that is no number gives NaN,
      // which equals no score, so the group comes back empty with count 0.
      const {score, count} = read(Leaderboard, variables)
      return {
        leaderboard: leaderboardRecord(gameInGroup(variables), {
          score: Number(score),
          count: Number(count),
          origin: originOf(request),
        }),
      }
    },

    getLobbyTile: ({variables}) => ({
      lobbyTile: lobbyTileRecord(gameOf(variables)),
    }),
  })
  return operations
}
