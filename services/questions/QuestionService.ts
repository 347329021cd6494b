/*
 * Passes a request for questions to the contest manager given at construction and returns that
 * manager's answer unchanged, without checking the ids.
 */
import type {ContestManager} from '@services/contests/ContestManager'

/** Reads questions by their ids. */
export class QuestionService {
  private readonly contestManager: ContestManager

  constructor({contestManager}: {contestManager: ContestManager}) {
    this.contestManager = contestManager
  }

  getQuestions({
    contestId,
    questionIds,
  }: {
    contestId: string
    questionIds: string[]
  }) {
    return this.contestManager.getQuestions({contestId, questionIds})
  }
}
