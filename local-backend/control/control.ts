import * as v from 'valibot'
import {accountByEmail} from '../accounts/accountsWorld'
import {sendResetCode} from '../accounts/passwordReset'
import {sessionOf} from '../accounts/sessions'
import {userRecord} from '../accounts/userRecord'
import type {Area} from '../Backend'
import {notFound} from '../http/Refusal'
import {read, textOf} from '../http/read'
import {change} from './change'
import {Fault} from './Faults'
import {Delays} from './Lateness'
import {resetBackend} from './reset'
import {scenarios} from './scenarios'
import {VendorCall} from './vendorCalls'

/**
 * For tests and for whoever develops by hand; no token is needed. All take and
 * give JSON.
 *
 *     POST   /control/reset
 *     POST   /control/scenario       {name}, see scenarios.ts
 *     POST   /control/change         {path, value}, see change.ts
 *     POST   /control/events         {kind, event, data, interest?}
 *     GET    /control/streams        who listens
 *     POST   /control/streams/drop   the connections break
 *     POST   /control/heartbeat      {isBeating?, everyMs?}
 *     POST   /control/faults         see Faults.ts; GET lists, DELETE clears
 *     POST   /control/lateness       {scripts?, answers?, seed?}, until a reset
 *     GET    /control/requests       ?method=&path=/api/*&since=; DELETE clears
 *     POST   /control/vendor-calls   [{vendor, operation, details?}]; GET, DELETE
 *     POST   /control/session        {email, accessSeconds?} -> tokens
 *     POST   /control/expire-tokens  every access token of now is expired
 *     GET    /control/users          ?email=
 *     GET    /control/reset-code     ?email=, sends one when there is none
 *     GET    /control/outbox         e-mails and text messages, ?to=
 *     POST   /control/elimination/... the live game goes on, see director.ts
 *     POST   /control/golf/...       the golf season goes on, see golfControl.ts
 */
export const control: Area = (app, backend) => {
  const Email = v.object({email: v.string()})
  const accountOf = (input: unknown) => {
    const {email} = read(Email, input)
    const account = accountByEmail(backend.world.accounts, email)
    if (!account) throw notFound(email, 'usr.6')
    return account
  }

  app.post('/control/reset', async () => {
    resetBackend(backend)
    return {}
  })

  app.post('/control/scenario', async request => {
    const {name} = read(v.object({name: v.string()}), request.body)
    const scenario = scenarios[name]
    if (!scenario) throw notFound(`Scenario ${name}`)
    scenario(backend)
    return {}
  })

  app.post('/control/change', async request => {
    const Change = v.object({path: v.string(), value: v.unknown()})
    const {path, value} = read(Change, request.body)
    change(backend.world, path, value)
    return {}
  })

  app.post('/control/events', async request => {
    const Event = v.object({
      kind: v.picklist(['contest', 'group', 'clientBackend', 'updates']),
      event: v.string(),
      data: v.unknown(),
      interest: v.optional(v.string()),
    })
    return {heardBy: backend.streams.publish(read(Event, request.body))}
  })

  app.get('/control/streams', async () => backend.streams.listening())

  app.post('/control/streams/drop', async () => {
    backend.streams.dropAll()
    return {}
  })

  app.post('/control/heartbeat', async request => {
    const Heartbeat = v.object({
      isBeating: v.optional(v.boolean()),
      everyMs: v.optional(v.pipe(v.number(), v.minValue(50))),
    })
    backend.streams.setHeartbeat(read(Heartbeat, request.body))
    return {}
  })

  app.post('/control/faults', async request => {
    backend.faults.add(read(Fault, request.body))
    return {}
  })
  app.get('/control/faults', async () => backend.faults.list())
  app.delete('/control/faults', async () => {
    backend.faults.clear()
    return {}
  })

  app.post('/control/lateness', async request => {
    backend.lateness.set(read(Delays, request.body))
    return {}
  })

  app.get('/control/requests', async request => {
    const {query} = request
    return backend.requests.find({
      method: textOf(query, 'method'),
      path: textOf(query, 'path'),
      since: Number(textOf(query, 'since') ?? 0),
    })
  })
  app.delete('/control/requests', async () => {
    backend.requests.clear()
    return {}
  })

  app.post('/control/vendor-calls', async request => {
    backend.vendorCalls.push(...read(v.array(VendorCall), request.body))
    return {}
  })
  app.get('/control/vendor-calls', async () => backend.vendorCalls)
  app.delete('/control/vendor-calls', async () => {
    backend.vendorCalls.length = 0
    return {}
  })

  app.post('/control/session', async request => {
    const Life = v.object({accessSeconds: v.optional(v.number())})
    const {accessSeconds} = read(Life, request.body)
    return sessionOf(backend, accountOf(request.body), accessSeconds)
  })

  app.post('/control/expire-tokens', async () => {
    backend.world.accounts.accessRevokedAt = backend.now().getTime()
    return {}
  })

  app.get('/control/users', async request =>
    userRecord(backend.world, accountOf(request.query)),
  )

  app.get('/control/reset-code', async request => {
    const {id, email} = accountOf(request.query)
    const sent = backend.world.accounts.resetCodes.get(id)
    return {code: sent?.code ?? sendResetCode(backend, email?.address ?? '')}
  })

  app.get('/control/outbox', async request => {
    const to = textOf(request.query, 'to')
    const {outbox} = backend.world.accounts
    return outbox.filter(message => !to || message.to === to)
  })
}
