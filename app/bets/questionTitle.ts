/*
 * Prefers the short title; without a question the result is empty.
 */
import type {GolfQuestion} from '@services/shared/records'

export const questionTitle = (question: GolfQuestion | undefined): string =>
  question?.extendedFields?.shortQuestionTitle ?? question?.title ?? ''
