/**
 * Expo puts a fetch into the place of Node's that needs a phone. A test that
 * talks to a server imports this module to have Node's back.
 */
const world = globalThis as {originalfetch?: typeof fetch}

if (world.originalfetch) globalThis.fetch = world.originalfetch

export {}
