/*
 * Passes a request for choices of one contest straight to the contest manager and returns its
 * answer unchanged.
 */
import type {ContestManager} from '@services/contests/ContestManager'

/** Reads choices by their ids. */
export class ChoiceService {
  private readonly contestManager: ContestManager

  constructor({contestManager}: {contestManager: ContestManager}) {
    this.contestManager = contestManager
  }

  getChoices({contestId, choiceIds}: {contestId: string; choiceIds: string[]}) {
    return this.contestManager.getChoices({contestId, choiceIds})
  }
}
