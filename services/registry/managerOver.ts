/**
 * Makes the class of a manager that only stands in front of its service and offers the
 * operations named here.
 *
 *     class GroupManager extends managerOver<GroupService>()('groupService', [
 *       'getGroup',
 *     ]) {}
 */
export function managerOver<Service extends object>() {
  return <const Name extends string, Operation extends keyof Service & string>(
    serviceName: Name,
    operations: readonly Operation[],
  ): (new (
    services: Record<Name, Service>,
  ) => Pick<Service, Operation>) => {
    class ForwardingManager {
      constructor(services: Record<Name, Service>) {
        const service = services[serviceName] as Record<
          string,
          (...given: unknown[]) => unknown
        >
        for (const name of operations) {
          Object.assign(this, {
            [name]: (...given: unknown[]) => service[name]?.(...given),
          })
        }
      }
    }
    return ForwardingManager as never
  }
}
