/*
 * Stores a configuration for the current tenant and product and then makes it active, provided
 * that the player is an admin and a current configuration is known.
 */
import {changeAndTell} from '@dfs/admin/changeAndTell'
import {useCallback} from 'react'
import {useIsAdmin} from '../account/roles'
import {useConfigService} from '../useService'

/** Publishes a new configuration to every player. */
export function useUpdateConfig() {
  const configService = useConfigService()
  const isAdmin = useIsAdmin()

  const updateConfig = useCallback(
    async ({newConfig}: {newConfig: Record<string, unknown>}) => {
      const current = configService.getCurrentConfig()
      if (!isAdmin || !current) return
      const {tenantId, productId} = current
      // The order matters, because activating needs the _id that storing returns; if storing
      // fails, nothing is activated.
      const publish = async () => {
        const {_id} = await configService.putConfig({
          tenantId,
          productId,
          data: {config: newConfig, reason: 'update lobby heroes'},
        })
        await configService.makeConfigActive({
          tenantId,
          productId,
          configId: _id,
        })
      }
      const isPublished = await changeAndTell(
        publish,
        'profile.admin.updatedAppConfig',
      )
      // Without success the caller gets undefined, not an object with an error.
      if (isPublished) return {success: true, error: null}
    },
    [configService, isAdmin],
  )
  return {updateConfig}
}
