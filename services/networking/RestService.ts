import type {NetworkingManager} from './NetworkingManager'

/** A group of the back-end's requests. It keeps nothing of what it reads. */
export class RestService {
  protected readonly networkingManager: NetworkingManager

  constructor({networkingManager}: {networkingManager: NetworkingManager}) {
    this.networkingManager = networkingManager
  }
}

/** Every version has its own path; without one the usual version is asked. */
export type Versioned = {apiVersion?: string | null}
