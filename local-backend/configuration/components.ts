/** The buttons of the golf profile, in the order in which they are drawn. */
export function componentsFor(origin: string) {
  // All three platforms open this one page of the backend itself.
  const store = `${origin}/pages/store`
  const buttons = [
    {identifier: 'faqs', action: 'screen'},
    {identifier: 'pastResults', action: 'screen'},
    {
      identifier: 'rateApp',
      action: 'link',
      platformSpecificUrls: {ios: store, android: store, web: store},
    },
    {identifier: 'contactSupport', action: 'support'},
    {
      identifier: 'dfsProfile',
      action: 'dfsLink',
      text: 'tracking.tabBar.myEntries',
    },
  ]
  // What is left after taking out `identifier` and `text` becomes `extendedFields`. The button
  // "faqs" gets the text key "profile.screenButtons.faqs", while "dfsProfile" keeps its own.
  return buttons.map(({identifier, text, ...extendedFields}) => ({
    _id: `component-${identifier}`,
    status: 'active',
    type: 'settingsButton',
    details: {
      identifier,
      text: text ?? `profile.screenButtons.${identifier}`,
    },
    extendedFields,
  }))
}
