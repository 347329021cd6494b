import type {I18nManager} from '@services/i18n/I18nManager'

/** Of a form for one name, and of the popup for a name that can't be. */
export const nameTexts = (
  i18n: I18nManager,
  group: 'createLeague' | 'createTeam',
) => ({
  header: i18n.t(`${group}.name.header`),
  continueButton: i18n.t(`${group}.name.continue`),
  validation: {
    title: i18n.t(`${group}.name.invalidTitle`),
    body: i18n.t(`${group}.name.invalidContent`),
    okButtonLabel: i18n.t(`${group}.name.invalidButtonLabel`),
  },
})
