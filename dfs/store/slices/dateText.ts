/** The present moment, as the settings and the community feed keep it. */
export const dateText = () => new Date().toISOString()

/** For actions that carry nothing but the moment of their dispatch. */
export const atThisMoment = () => ({payload: dateText()})
