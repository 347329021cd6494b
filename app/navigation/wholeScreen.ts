/**
 * For the `cardStyle` of every stack. Without it, a long screen makes the whole
 * page scroll in a phone's browser, header and popups included.
 */
export const wholeScreen = {flex: 1}
