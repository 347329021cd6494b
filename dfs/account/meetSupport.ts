import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {supportChat} from '@platform/supportChat'

/** Lets a visitor write to support, who read in which app that was. */
export async function meetSupport(): Promise<void> {
  await supportChat.loginUnidentified()
  const {intercomAppName: app} = LibrarySetup.getInstance().envConfig()
  if (app) await supportChat.updateUser({customAttributes: {app}})
}
