/*
 * Starts the services against a test server and checks the complete bodies of three events: a new
 * session, a heartbeat and a campaign link. Each goes out by its own path, through init, a direct
 * dispatch and a fired link. The requests recorded by the server are then compared in order.
 */
import {fire} from '@platform/recorder'
import {startServices} from '@services/testing/startServices'
import omit from 'lodash/omit'

let started: Awaited<ReturnType<typeof startServices>>
beforeAll(async () => {
  started = await startServices()
})
afterAll(() => started.server.close())

/**
 * Matches a version 4 UUID of 36 characters: 15 up to and including the 4, then 21 more.
 */
const ID = expect.stringMatching(/^[\da-f]{8}-[\da-f]{4}-4[\da-f-]{21}$/)

test('the back-end gets the three events that the app sends', async () => {
  const {server, managers, config} = started
  const {
    analyticsManager,
    branchManager,
    deviceInfoManager,
    networkingManager,
  } = managers
  // Looks every 5 ms until enough requests have a status, that is, have been answered and not
  // merely received.
  const sent = async (count: number) => {
    const find = () => server.backend.requests.find({path: '/api/v1/events/'})
    while (find().filter(({status}) => status).length < count) {
      await new Promise(resolve => setTimeout(resolve, 5))
    }
    return find()
  }

  analyticsManager.init({config, userId: null, networkingManager})
  await sent(1)
  await analyticsManager.dispatchAnalyticsEvent({
    eventType: 'ClientSessionHeartbeatA',
    data: {heartbeat: {setId: 'one'}},
    userId: 'user-1',
  })
  const unsubscribe = branchManager.subscribe()
  // The code must not reach the back-end: the branchPayload expected below lacks it.
  const link = {
    '+clicked_branch_link': true,
    '~campaign': 'spring',
    code: '123456',
  }
  fire('branch.link', {params: link})
  const requests = await sent(3)
  unsubscribe()

  expect(requests.map(({status, sender}) => [status, sender])).toEqual(
    Array(3).fill([200, 'anonymous']),
  )
  const common = (name: string, userId: string | null) => ({
    creation: {id: ID, ts: expect.any(Number)},
    token: {},
    type: {name},
    clientContext: {
      clientSessionId: analyticsManager.getClientSessionId(),
      branchCampaignId: null,
      branchChannelId: null,
      userType: userId ? 'authenticated' : 'anonymous',
      userId,
    },
  })
  // The device's unique id is left out of the expected block, so an event that carried it would
  // fail the comparison.
  const client = omit(await deviceInfoManager.getDeviceInfo(), 'deviceUniqueId')
  expect(requests.map(({body}) => body)).toEqual([
    {events: [{...common('ClientSessionCreatedB', null), client}]},
    {events: [{...common('ClientSessionHeartbeatA', 'user-1'), client}]},
    {
      events: [
        {
          ...common('AttributionDataDetectedA', null),
          attribution: {
            branchCampaignId: 'spring',
            branchChannelId: null,
            branchPayload: '{"+clicked_branch_link":true,"~campaign":"spring"}',
          },
        },
      ],
    },
  ])
})
