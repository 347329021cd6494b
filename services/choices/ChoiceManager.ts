/*
 * Offers the app the reading of choices by id.
 */
import {managerOver} from '@services/registry/managerOver'
import type {ChoiceService} from './ChoiceService'

export class ChoiceManager extends managerOver<ChoiceService>()(
  'choiceService',
  ['getChoices'],
) {}
