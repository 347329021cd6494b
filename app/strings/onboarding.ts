/**
 * Holds the English wording a player meets on the way in: zip code, sign-up, login, age check,
 * password reset, notification and location requests, and the introduction pages. The values are
 * plain text and check nothing themselves. Limits such as the 5 digits of a zip code, the 6
 * characters of a password or the age of 18 are written out in words, so whoever changes such a
 * check must change the sentence too. Several groups repeat the same labels for different forms,
 * which lets one form be reworded without touching the others.
 */
export const locationHandling = {
  zipCodeModal: {
    body: 'Provide your zip code to confirm you are eligible to win prizes.',
    inputPlaceholder: 'Zip Code',
    submit: 'SUBMIT',
    error: 'Please enter your 5 Digit US Zip Code',
  },
}

/**
 * termsOfUse and privacyPolicy are two halves of one sentence: the second begins with ' and ' and
 * closes with the full stop, so they belong side by side in that order. A link is written between
 * two @@ marks as address, the word internal and the visible label, parted by semicolons; all
 * three parts must stay. The dash in {{- termsUrl}} is i18next's notation for a value put in
 * without HTML escaping, which would otherwise alter the slashes of an address. The ftue pages are
 * keyed 0 to 3, and JavaScript lists such integer keys in rising order however they are written.
 */
export const onboarding = {
  joinLeague: "You've been invited to join a league:\n{{groupName}}",
  alreadyHaveAccount: 'Already have a &&Pelto&& account? Log in here.',
  termsOfUse: 'I agree to the @@{{- termsUrl}};internal;Terms of Use@@',
  privacyPolicy: ' and @@{{- privacyUrl}};internal;Privacy Policy@@.',
  marketingConsent:
    "I agree to receive Pelto marketing messages in accordance with the Pelto's @@{{- privacyUrl}};internal;Privacy Policy@@.",
  platformDisclaimer:
    'Pelto is not associated with {{company}} Inc. {{company}} is not a sponsor of, or involved in any way with Pelto contests.',
  validation: {
    enterValidPassword:
      'Please enter a valid password at least 6 characters long',
    enterValidUsername: 'Please enter a valid username',
    invalidUsername: 'Please enter a valid username',
    usernameRule: 'Use 3 to 15 letters, digits or underscores.',
    enterValidEmail: 'Please enter a valid email address',
    invalidSignIn: 'Please enter valid email and password',
    passwordMustMatch: 'Passwords do not match',
    termsAndPrivacy:
      'You must tap the box to agree to the Terms of Use and Privacy Policy',
    title: {
      invalidEmail: 'Invalid Email',
      invalidPassword: 'Invalid Password',
      termsOfUse: 'Terms of Use',
    },
    okLabel: {
      signUp: 'OK',
      signUpUsername: 'OK',
      signIn: 'OK',
      requestResetPassword: 'OK',
      resetPassword: 'OK',
    },
  },
  errors: {
    invalidUsername: {
      title: 'Invalid Username',
      okLabel: 'OK',
    },
    takenUsername: {title: 'Username Already Exists'},
  },
  ageValidation: {
    title: 'Please enter your date of birth',
    month: 'Month',
    day: 'Day',
    year: 'Year',
    continueButton: 'CONTINUE',
    failMessage: 'You must be at least 18 years old',
    errorAllfield: 'Please select all date fields',
    errorInvalidDate: 'Please enter a valid date',
  },
  signUp: {
    emailAddress: 'Email Address',
    pickPassword: 'Pick Password',
    confirmPassword: 'Confirm Password',
    enterButton: 'ENTER',
    continueButton: 'CONTINUE',
    signUpButton: 'SIGN UP',
    email: 'SIGN UP WITH EMAIL',
    facebook: 'SIGN UP WITH FACEBOOK',
    google: 'SIGN UP WITH GOOGLE',
    apple: 'SIGN UP WITH APPLE',
    newSignUp: {
      signUpWith: 'SIGN UP WITH',
      email: 'EMAIL',
      facebook: 'FACEBOOK',
      google: 'GOOGLE',
      apple: 'APPLE',
    },
  },
  linkFlow: {
    enterButton: 'ENTER',
    continueButton: 'CONTINUE',
    signUpButton: 'SIGN UP',
    enterPassword: 'Pick Password',
    emailAddress: 'Email Address',
    confirmPassword: 'Confirm Password',
    enterUsername: 'Select Username',
    endButton: "LET'S GO",
  },
  forgotPassword: {
    submitEmail: 'CONTINUE',
  },
  signIn: {
    enterEmail: 'Enter Email',
    enterPassword: 'Password',
    submitButton: 'CONTINUE',
    forgotPasswordButton: 'Forgot Password?',
  },
  resetPassword: {
    account: 'A new password for\n{{emailAddress}}',
    title: 'Submitted Reset Password',
    content: 'Please check your email for further instructions.',
    submitButton: 'CONTINUE',
  },
  notificationPopup: {
    title: 'Please go to your settings to allow notifications from Pelto Golf.',
    okButton: 'Accept Notifications',
    altOkButton: 'No Thanks',
  },
  notifications: {
    prompt: 'ACCEPT NOTIFICATIONS?',
    explanation:
      "We'll send you the occasional message about upcoming contests and prizes you can win!",
    acceptButton: 'YES PLEASE',
    declineButton: 'NO THANKS',
  },
  ftue: {
    0: {
      title: 'Welcome to Pelto!',
      text: 'The #1 live golf game where you can play with the pros by predicting the daily, tournament, and shot-by-shot action to win real prizes!',
    },
    1: {
      title: '',
      text: 'You have two types of gameplay to choose from: Pelto Royale! and Season-Long Leagues.',
    },
    2: {
      title: '',
      text: 'In Pelto Royale! you battle other players in real-time by making live shot-by-shot picks over a short period of time to win real prizes!',
    },
    3: {
      title: '',
      text: 'In Leagues, you create a season-long private league and custom schedule to compete against your friends.',
    },
  },
  welcomeReturningUsers: {
    header: 'Welcome to the new\n&&Pelto&& Leagues!\n',
    text: 'Create or join a new league and compete against friends. Any existing leagues you were in are no longer available.\n',
    okButton: 'GOT IT',
  },
}

/**
 * The flat keys hold whole button texts, while newLogin splits them into a shared lead and the
 * bare method: 'LOG IN WITH' and 'GOOGLE' instead of 'LOG IN WITH GOOGLE'. Only newLogin has an
 * entry for phone, so the two sets can't be swapped key for key.
 */
export const loginButtons = {
  email: 'LOG IN WITH EMAIL',
  facebook: 'LOG IN WITH FACEBOOK',
  google: 'LOG IN WITH GOOGLE',
  apple: 'CONTINUE WITH APPLE',
  newLogin: {
    logInWith: 'LOG IN WITH',
    email: 'EMAIL',
    phone: 'PHONE NUMBER',
    facebook: 'FACEBOOK',
    google: 'GOOGLE',
    apple: 'APPLE',
  },
}

/**
 * The caller names the failed method: which set to 'Google' gives 'Google Login Failed'. The body
 * names no method, so it fits whichever one failed.
 */
export const loginError = {
  title: '{{ which }} Login Failed',
  body: 'Please try logging in with a different method to proceed.',
  okButtonLabel: 'OK',
}

/**
 * Same three keys as loginError, so one popup can take either; only the wording differs.
 */
export const signUpError = {
  title: '{{ which }} Signup Failed',
  body: 'Please try signing in with a different method to proceed.',
  okButtonLabel: 'OK',
}

/**
 * Both groups carry the same subtitle, written out twice, so a change of wording has to be made in
 * both. Their button keys differ, accept in one and submit in the other, so code written for one
 * group can't simply be handed the other.
 */
export const locationRequest = {
  onboarding: {
    title: 'LOCATION PERMISSIONS',
    subtitle:
      'Pelto contests are available in most US states. Please share your location with us to determine your eligibility to play and win prizes!',
    accept: 'CONTINUE',
  },
  modal: {
    title: 'Location Permissions',
    subtitle:
      'Pelto contests are available in most US states. Please share your location with us to determine your eligibility to play and win prizes!',
    submit: 'Continue',
  },
}
