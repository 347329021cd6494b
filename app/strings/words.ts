/** Short words that screens of several areas share. */
export const words = {
  ok: 'OK',
  close: 'Close',
  back: 'Back',
  next: 'Next',
  loading: 'Loading',
  profile: 'Profile',
  settings: 'Settings',
  copy: 'Copy',
  skip: 'Skip',
  select: 'Select',
  sorry: 'Sorry',
  me: 'ME',
  matchup: 'MATCHUP',
  all: 'ALL',
  versus: 'VS',
  score: 'Score',
  pending: 'Pending',
  balance: 'Balance',
  first: '1st',
  second: '2nd',
  processing: 'Processing',
  noTitle: 'No Title',
  sponsor: 'Sponsor',
  noConnection: 'No connection',
  updateRequired: 'UPDATE REQUIRED',
}

/** What popups tell. */
export const notices = {
  accountNotFound: {
    title: 'Account Not Found',
    body: 'Please try logging in with a different method to proceed.',
  },
  invalidEmail: {
    title: 'Invalid Email',
    body: 'Please enter a valid email address.',
  },
  invalidPassword: {
    title: 'Invalid Password',
    body: 'Please enter a valid password.',
  },
  invalidUsername: {
    title: 'Invalid Username',
    body: 'Please enter a valid username at least 3 characters long.',
  },
  joinedLeague: {
    title: 'Congratulations!',
    body: "You've joined {{league}}.",
    unnamed: 'the league',
  },
  lostInvite: {
    title: 'Welcome to Pelto!',
    body: 'Your account is ready, but the invite to {{league}} is no longer valid. Ask for a new one to join.',
  },
  signedOut: {
    title: 'You were signed out',
    body: 'Your session has ended. Please log in again.',
  },
  siteDataBlocked: {
    title: 'Site Data Is Blocked',
    body: 'Your browser lets this page keep nothing, and Pelto can’t start without it. Allow cookies and site data for this page in the browser’s settings, then reload it.',
  },
  updateRequired: {
    body: 'This version of Pelto is too old to play with. Your leagues and bets wait for you in the newest one.',
    button: 'GO TO APP STORE',
  },
  deviceInfo: {title: 'Device Info'},
}
