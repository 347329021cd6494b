import {makeListeners} from '@platform/listeners/makeListeners'

/** Tells whoever couldn't be shown without its code that some has come after all. */
export const lateCode = makeListeners()
