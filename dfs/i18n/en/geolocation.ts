/**
 * Supplies the texts of the location prompts, one group per situation, with blocked worded for a
 * browser and denied for a phone's settings. Each group has a header, a subHeader and an
 * acceptButton; rejected and squadDenied have no rejectButton, since they only report a result and
 * offer no choice. Virginia and the 18+ and 19+ ages are fixed words, so a change in those rules
 * needs an edit here.
 */
export const geolocation = {
  blocked: {
    acceptButton: 'TRY AGAIN',
    header: 'Grant Location Access',
    rejectButton: 'NO THANKS',
    subHeader:
      'To start playing, let your browser tell us where you are.\nAllow the location for this page beside its address or in the browser’s settings.',
  },
  denied: {
    acceptButton: 'OPEN SETTINGS',
    header: 'Grant Location Access',
    rejectButton: 'NO THANKS',
    subHeader:
      'To start playing, allow us to locate your phone.\nGo to your location settings and enable tracking.',
  },
  rejected: {
    acceptButton: 'OK',
    header: 'Pelto is Unavailable',
    subHeader:
      "You're currently not able to\nplay Pelto in your state.\n\nIf in a legal state, connect to\nWiFi for best results.",
  },
  required: {
    acceptButton: 'ALLOW',
    ageDisclaimer: 'Must be 18+ to play.\n(19+ in NE)',
    header: 'Allow Location Access',
    rejectButton: 'NO THANKS',
    subHeader: "Verify that you're in a legal daily fantasy state",
  },
  squadDenied: {
    acceptButton: 'OK',
    header: 'Corvana is Unavailable',
    subHeader:
      "You're currently not able to\nplay Corvana in your state.\n\nIf in a legal state, connect to\nWiFi for best results.",
  },
  wheels: {
    acceptButton: "PLAY PICK 'EM: TOSS-UPS",
    header: 'Rondel Is Unavailable',
    rejectButton: 'OK, I UNDERSTAND',
    subHeader: 'Unfortunately Rondel is unavailable\nin Virginia',
  },
}
