/** Signing out is the app's own work; the services have nothing to add. */
export class PeltoLogoutService {
  async logOut(): Promise<void> {}
}
