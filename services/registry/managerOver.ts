/** The named arguments of an operation. */
type Arguments<Operation> = Operation extends (...given: infer Given) => unknown
  ? NonNullable<Given[0]>
  : never

/** For each offered operation the arguments that it hands on. */
type Offer<Service> = {
  [Name in keyof Service]?: readonly (keyof Arguments<Service[Name]>)[]
}

type Forwarded<Operation, Field extends PropertyKey> = Operation extends (
  ...given: infer Given
) => infer Result
  ? Given extends []
    ? () => Result
    : [] extends Given
      ? (
          given?: Pick<
            NonNullable<Given[0]>,
            Field & keyof NonNullable<Given[0]>
          >,
        ) => Result
      : (given: Pick<Given[0], Field & keyof Given[0]>) => Result
  : never

type Manager<Service, Offered extends Offer<Service>> = {
  readonly [Name in keyof Offered & keyof Service]: Forwarded<
    Service[Name],
    NonNullable<Offered[Name]>[number]
  >
}

const only = (fields: readonly string[], given: object) =>
  Object.fromEntries(
    Object.entries(given).filter(([field]) => fields.includes(field)),
  )

/**
 * Makes the class of a manager that only stands in front of its service: each
 * operation hands on the arguments named here, and no others.
 *
 *     class GroupManager extends managerOver<GroupService>()('groupService', {
 *       getGroup: ['apiVersion', 'groupId'],
 *     }) {}
 */
export function managerOver<Service extends object>() {
  return <const Name extends string, const Offered extends Offer<Service>>(
    serviceName: Name,
    offered: Offered,
  ): (new (
    services: Record<Name, Service>,
  ) => Manager<Service, Offered>) => {
    class ForwardingManager {
      constructor(services: Record<Name, Service>) {
        const service = services[serviceName] as Record<
          string,
          (given?: object) => unknown
        >
        for (const [name, fields] of Object.entries(offered)) {
          Object.assign(this, {
            [name]: (given?: object) =>
              service[name]?.(given && only(fields as string[], given)),
          })
        }
      }
    }
    return ForwardingManager as never
  }
}
