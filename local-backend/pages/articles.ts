/*
 * Keeps the texts of the plain information pages and finds one by the name in its address. The
 * helpers article and help build the entries of one table, and articleFor looks there first and
 * makes up a help page for other names that start with 'help-'. The texts are plain: the caller
 * passes them through sections, which escapes them, so markup in them would show as typed.
 */
import type {Section} from './layout'

/**
 * Sections keep their order from here to the finished page.
 */
type Article = {title: string; sections: Section[]}

/**
 * Takes each section as an argument of its own, so a page with one section passes a single pair of
 * heading and text.
 */
const article = (title: string, ...sections: Section[]): Article => ({
  title,
  sections,
})

/**
 * For pages with one paragraph: the empty heading makes sections leave out the h2, and the page's
 * title stands directly above the text.
 */
const help = (title: string, text: string) => article(title, ['', text])

/** What the maker's own pages say in development. */
const ARTICLES: Record<string, Article> = {
  terms: article(
    'Terms of Use',
    ['Who may play', 'You must be 18 or older and play for yourself only.'],
    ['Your account', 'One account a person. Keep your password to yourself.'],
    ['Prizes', 'Results are final once a contest is closed.'],
  ),
  privacy: article(
    'Privacy Policy',
    ['What we keep', 'Your account, your entries and how you use the app.'],
    ['What we do with it', 'We run the games, pay prizes and prevent fraud.'],
    ['Your choice', 'You can close your account at any time in the settings.'],
  ),
  rules: article(
    'Official Rules',
    ['Entering', 'No purchase is needed for the free games.'],
    ['Scoring', 'Statistics are taken from the official box score.'],
    ['Ties', 'Players with the same score share the prize.'],
  ),
  faq: article(
    'Frequently Asked Questions',
    ['How do I join a league?', 'Ask for its six-digit code and enter it.'],
    ['When are my bets settled?', 'Shortly after the last putt has dropped.'],
    ['I forgot my password.', 'Ask for a new one on the sign-in screen.'],
  ),
  'how-to-play': article(
    'How to Play',
    ['Pick', 'Choose two or more players and say over or under.'],
    ['Enter', 'Choose your amount. The more picks, the more it pays.'],
    ['Follow', 'Watch your entry live on the Entries page.'],
  ),
  'how-to-play-wheels': article('How to Play Rondel', [
    'Two picks and a spin',
    'Both picks must be right. The wheel decides what they pay.',
  ]),
  'how-to-play-squad': article('How to Play Corvana', [
    'Three players, one total',
    'The more your squad scores together, the more it pays.',
  ]),
  'how-to-play-game-score': article('How to Play Score Six', [
    'Predict the scores',
    'The right winner gives 3 points, the exact score 2 more.',
  ]),
  'how-to-play-multi-sport': article('How to Play Sunday Five', [
    'Five questions',
    'Each right answer gives 10 points. The best share the prize.',
  ]),
  about: help('About Pelto', 'Games for people who love the game.'),
  community: help('Community', 'Talk about your picks with other players.'),
  store: help('App Store', 'Here the store page of the app would open.'),
  'photo-id': help('Photo ID', 'Upload a picture of your photo ID here.'),
  'paypal-approved': help('Thank you', 'You can go back to the app.'),
  'paypal-cancelled': help('Cancelled', 'You can go back to the app.'),
  'interchecks-done': help('Thank you', 'You can go back to the app.'),
  'popup_royale.html': article(
    'Pelto Royale',
    ['Everybody against everybody', 'Start with the same virtual balance.'],
    ['Bet on golf', 'Winners, matchups and live questions.'],
    ['Climb', 'The highest balance on Sunday evening wins.'],
  ),
  'popup_leagues.html': article(
    'Leagues',
    ['Play with friends', 'Each tournament pairs you with one opponent.'],
    ['Standings', 'Wins count first, then the points of the season.'],
  ),
}

const HELPLINE = 'Help is free and confidential: call 1-800-426-2537.'

/**
 * The table wins, so an entry there can replace a made-up help page. Otherwise
 * 'help-deposit-limits' loses its first five characters and its hyphens, which gives the title
 * 'deposit limits' above HELPLINE. Any other unknown name gives undefined, which the page route
 * turns into a refusal.
 */
export const articleFor = (name: string): Article | undefined =>
  ARTICLES[name] ??
  (name.startsWith('help-')
    ? help(name.slice(5).replace(/-/g, ' '), HELPLINE)
    : undefined)
