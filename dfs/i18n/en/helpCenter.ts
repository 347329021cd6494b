/*
 * Provides the English texts of the help area: contact options, questions and answers, game
 * directions and the menu with its account deletion dialog. Contact failures name another way to
 * reach help, with values from settings joined in at module load, whereas gaps in double braces
 * are filled at each lookup. Question and answer texts pair up by their number, so question2
 * belongs with answer2.
 */
import {settings} from '@platform/settings'

/**
 * contact.emailButton is not a caption: it forms a mail address followed by a subject, so its
 * ?subject= part must survive rewording. In menu.delete, confirmationTitle tells the user to type
 * the word held in confirmationText; change one without the other and the instruction no longer
 * fits the expected word.
 */
export const helpCenter = {
  aboutVask: {
    body: 'Pelto is a leading provider of DFS',
    title: 'About Pelto',
  },
  contact: {
    email: 'EMAIL',
    emailButton: '{{supportEmail}}?subject=Question about Pelto {{username}}',
    linkError: `Support can be reached at ${settings.gamblingCouncilUrl}`,
    liveChat: 'LIVE CHAT',
    mailToError: `Support can be reached at: ${settings.supportEmail}`,
    phoneError: 'Support can be reached at 1-800-GAMBLER',
    subtitle:
      'Chat with our support team or send us an email. We are happy to help.',
    title: 'How would you like to contact us?',
  },
  faq: {
    answer1:
      'You must be old enough to play and be in a state where daily fantasy contests are available. We check your location each time you submit an entry.',
    answer2:
      'You can follow your entry live on the Entries page. It is settled once the official statistics of its last game are confirmed.',
    answer3:
      'Open your profile, tap Withdraw, and choose an amount and a method. Bonus funds can be withdrawn after you have played them through.',
    button: 'OK, CLOSE',
    header1: 'General FAQ',
    header2: 'Money FAQ',
    question1: 'Who can play Pelto?',
    question2: 'When do I see the result of my entry?',
    question3: 'How do I withdraw my winnings?',
    title: 'Frequently Asked Questions',
  },
  howToPlay: {
    button: 'GOT IT',
    title: 'Choose which game you want to learn about below',
    pickEm: {
      directions:
        'Pick players in two game modes. In Over/Unders, predict whether a player finishes over or under the projected statistic. In Matchups, predict which of two players does better.\n\nMix both modes in one entry of 2, 3, 4 or 5 picks. Each pick you add multiplies your payout.',
      title: "Pick 'Em: Longshots, Toss-ups & Favorites",
    },
  },
  menu: {
    about: 'About Pelto',
    contact: 'Contact Customer Support',
    directions: 'How to Play',
    faq: 'Frequently Asked Questions',
    how: 'How to Play',
    privacy: 'Privacy Policy',
    terms: 'Terms of Use',
    title: 'More',
    delete: {
      confirmationButton: 'DELETE ACCOUNT',
      confirmationSubtitle: 'CONFIRM DELETE ACCOUNT',
      confirmationText: 'DELETE',
      confirmationTitle: "Type 'DELETE' below to delete your account",
      message: 'Are you sure you want to delete your Pelto account?',
      no: 'No',
      title: 'Request to Delete Account',
      yes: 'Yes',
    },
  },
}
