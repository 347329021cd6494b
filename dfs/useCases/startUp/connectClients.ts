/*
 * Hands the addresses from the remote configuration to the clients, one after another, and puts
 * the anonymous token and the environment into the store on the way. The first required address
 * that is lacking throws and ends the run there.
 */
import type {RemoteConfig} from '@dfs/services/ConfigService'
import type {ServiceRecord} from '@dfs/services/ServicesContext'
import type {EnvironmentConfig} from '@dfs/setup/EnvironmentConfig'
import {batch, setAnonToken, store} from '@dfs/store'
import {setLastEnvironment} from '@dfs/store/slices/settings'

type Clients = Pick<
  ServiceRecord,
  | 'networkingService'
  | 'walletService'
  | 'paymentService'
  | 'clientBackendService'
  | 'sportsbookService'
>

function needed(url: string | undefined, client: string): {url: string} {
  // An empty address counts as lacking too.
  if (!url) throw new Error(`No base URL found for ${client} in remote config`)
  return {url}
}

/** Tells each client where its back-end is. What was told stays if one lacks. */
export function connectClients(
  config: RemoteConfig | null,
  {defaultToken, environment}: EnvironmentConfig,
  clients: Clients,
): asserts config is RemoteConfig {
  // Without a configuration there are no addresses, so the next line throws. That is what makes
  // the asserted return type true.
  const urls = config?.defaults?.urls ?? {}
  clients.networkingService.setBaseURL(needed(urls.api, 'API'))
  batch(() => {
    store.dispatch(setAnonToken({anonToken: defaultToken}))
    store.dispatch(setLastEnvironment({environment}))
  })
  clients.walletService.setBaseURL(needed(urls.wallet, 'Wallet Service'))
  clients.paymentService.setBaseURL(needed(urls.payment, 'Payment Service'))
  clients.clientBackendService.setBaseURL(
    needed(urls.clientBackendUrl, 'Client Backend'),
  )
  // This address may be absent: the client is then left as it is, and the start goes on.
  if (urls.sportsbook) {
    clients.sportsbookService.setBaseURL({url: urls.sportsbook})
  }
}
