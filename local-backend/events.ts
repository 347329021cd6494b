import * as v from 'valibot'
import type {Area} from './Backend'
import {bearerOf} from './http/bearer'
import {read} from './http/read'

const Events = v.object({events: v.array(v.record(v.string(), v.unknown()))})

/** Takes the product's own analytics events; the request log keeps them. */
export const events: Area = (app, backend) => {
  for (const path of ['/api/v1/events', '/api/v1/events/']) {
    app.post(path, async request => {
      bearerOf(backend, request)
      read(Events, request.body)
      return {}
    })
  }
}
