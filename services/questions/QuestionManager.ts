/*
 * Offers its service's getQuestions under a manager class built by managerOver.
 */
import {managerOver} from '@services/registry/managerOver'
import type {QuestionService} from './QuestionService'

export class QuestionManager extends managerOver<QuestionService>()(
  'questionService',
  ['getQuestions'],
) {}
