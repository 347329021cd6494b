/*
 * Proves that a phone number belongs to whoever asks. The POST stores a code under the number and
 * puts a text message in the outbox; the PATCH compares the code and marks the number as proven.
 * That works with or without a signed-in player, whose account also receives the number.
 */
import * as v from 'valibot'
import type {Area, Backend} from '../Backend'
import {bearerOf, playerOf, visitorOf} from '../http/bearer'
import {Refusal} from '../http/Refusal'
import {read} from '../http/read'
import {accountByPhone, codeFor, isFresh} from './accountsWorld'

const CODE_MINUTES = 10

const Wanted = v.object({
  intent: v.picklist(['authentication', 'addNumberToAccount', 'resetPassword']),
})

function checkNumber(number: string): string {
  // Ten digits and nothing else: "4125550101" passes, "+14125550101" does not.
  if (!/^\d{10}$/.test(number)) {
    throw new Refusal(400, 'usr.96', 'That is no phone number')
  }
  return number
}

function sendCode(backend: Backend, number: string): string {
  const world = backend.world.accounts
  const now = backend.now()
  const sent = codeFor(CODE_MINUTES, {world, now})
  // Stored by number, so a second request makes the first code invalid.
  world.phoneCodes.set(number, sent)
  world.outbox.push({at: now, to: number, text: `Your code is ${sent.code}.`})
  return sent.code
}

export const phones: Area = (app, backend) => {
  app.post<{Params: {number: string}}>(
    '/api/v1/phones/:number/verification',
    async request => {
      bearerOf(backend, request)
      const number = checkNumber(request.params.number)
      const {intent} = read(Wanted, request.body)
      const owner = accountByPhone(backend.world.accounts, number)
      // Only this intent needs a signed-in player. Players may ask again for their own number, but
      // not for one that another account holds.
      if (intent === 'addNumberToAccount') {
        const player = playerOf(backend, request)
        if (owner && owner !== player) {
          throw new Refusal(400, 'usr.72', 'This number has an account')
        }
      }
      return {length: sendCode(backend, number).length, hasAccount: !!owner}
    },
  )

  app.patch<{Params: {number: string; code: string}}>(
    '/api/v1/phones/:number/verification/:code',
    async request => {
      const player = visitorOf(backend, request)
      const {number, code} = request.params
      const {phoneCodes, provenPhones} = backend.world.accounts
      const sent = phoneCodes.get(number)
      // A number without a code fails here as well, since undefined never equals the code in the
      // path.
      if (sent?.code !== code) throw new Refusal(400, 'usr.1', 'Invalid code')
      if (!isFresh(sent, backend.now())) {
        throw new Refusal(400, 'usr.2', 'Code expired')
      }
      provenPhones.add(number)
      if (player) player.phone = {number, verified: true}
      return {}
    },
  )
}
