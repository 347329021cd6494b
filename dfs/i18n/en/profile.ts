/*
 * Collects the English texts of the profile area: adding contact details, editing the name and
 * photo, admin tools, responsible gaming and the wallet summary. Values known only at run time,
 * such as a balance or a web address, enter through double braces at lookup, some by way of a
 * formatter. The support address in confirmExclusionError and exclusionUnconfirmed is joined in
 * when the module loads instead, so settings must already hold it. Within responsibleGaming, each
 * kind of limit has its own description, success message and title, while the confirmation and the
 * value labels are shared.
 */
import {settings} from '@platform/settings'

/**
 * Some keys here read opposite to their text. In admin, noOverride is the question for a pairing
 * that still receives updates and asks to disable them, while removeOverride belongs to a disabled
 * pairing and asks to resume them. In edit.photo, uploadPhoto is the button that takes a new
 * picture and cameraRoll the one that opens the library. The 4-15 rule in username.validation is
 * also stated in localErrors.invalidUsernameLong, so the two must agree.
 */
export const profile = {
  add: {
    email: {
      body: 'Secure your account and receive updates by adding your email address.',
      button: 'Add Email Address',
      header: 'Add Your Email Address',
      placeholder: 'YOUR EMAIL',
      validation: 'Invalid Email Format.',
      existsError: {
        cancelButtonLabel: 'Cancel',
        content:
          'The email {{email}} is already in use. Would you like to log in?',
        okButtonLabel: 'Yes',
        title: 'Email already exists',
      },
    },
    phoneNumber: {
      body: 'Secure your account by adding your phone.',
      button: 'ADD & CLOSE',
      header: 'Add Your Phone Number',
      placeholder: 'YOUR PHONE NUMBER',
      validation: 'Invalid Phone Format.',
    },
  },
  admin: {
    confirm: 'Confirm',
    createdRefreshOverride: 'Created RefreshOverride',
    deletedRefreshOverride: 'Removed refresh override',
    noOverride:
      'This pairing is currently active, disable updates? This will disable any further updates for this player, game and stat in this contest',
    preview: 'Preview mode',
    refreshStats: 'Execute Refresh for {{league, uppercase}}',
    refreshSuccess: 'Executed refresh task for {{league, uppercase}}',
    removeOverride:
      'This pairing is currently disabled, reactivate updates? This will resume updates for this player, game and stat in this contest',
    resetSettings: 'Reset Local Settings',
    skip: 'Skip',
    updatedAppConfig: 'Updated App Config',
    userDashboard: 'User Dashboard',
    questionVerification: {
      button: 'Question Verification',
      cancel: 'CANCEL',
      verify: 'VERIFY',
    },
    searchKeys: {
      emailAddress: 'Email',
      userId: 'User Id',
      username: 'Username',
    },
  },
  consent: {
    pushNotifications: {
      acceptButton: 'ALLOW',
      header: 'Never Miss an Update!',
      rejectButton: 'NO THANKS',
      subHeader:
        'Turn on notifications and get updates on your contests and winnings.',
    },
  },
  edit: {
    photo: {
      cameraRoll: 'PHOTO LIBRARY',
      cancel: 'CANCEL',
      content:
        'You can either take a photo with your camera,\nor upload a photo from your library.',
      success: 'Successfully Updated Profile Picture',
      title: 'Upload a New Profile Picture',
      uploadPhoto: 'TAKE PHOTO',
    },
    username: {
      body: 'This is the name that other players see on leaderboards and in contests.',
      button: 'SAVE & CLOSE',
      generate: 'Generate Username',
      header: 'Change Your Username',
      placeholder: 'YOUR USERNAME',
      validation: 'Username has to be 4-15 letters and/or digits',
    },
  },
  menu: {
    addEmail: 'Add Email',
    addPhone: 'Add Phone Number',
    admin: 'Admin',
    change: 'Change',
    discord: 'Join Our Discord',
    faq: 'FAQ',
    help: 'Help Center',
    invite: 'Invite Friends - Get $25',
    logout: 'Log Out',
    more: 'More',
    notifications: 'Notification Settings',
    rate: 'Rate Us in the App Store',
    responsible: 'Responsible Gaming',
    tax: 'Tax Information',
    transactions: 'Transaction History',
    withdraw: 'Withdraw',
  },
  nonLoggedIn: {
    header: 'Log In or Sign up\nto Start Playing and Winning',
  },
  refer: {
    body: 'I just tried a new daily fantasy app and I think you’ll like it.\n{{url}}',
    error: 'Error creating friend referral link. Please try again later.',
    header: 'Pelto Referral',
  },
  responsibleGaming: {
    rorozozHealth: {
      firstParagraph:
        'Pelto is committed to responsible play. That is why we partner with @@{{- rorozozUrl}};external;Rorozoz Health@@, a provider of treatment for problem gambling.',
      numberedList:
        "1. Play for entertainment, not to make money.\n\n2. Set a budget before you play and stick to it.\n\n3. Only play with money that you can afford to lose.\n\n4. Decide how much time you want to spend playing.\n\n5. Never chase your losses.\n\n6. Don't borrow money to play.\n\n7. Don't play when you are upset, stressed or tired.\n\n8. Take breaks often.\n\n9. Keep time for family, friends and other hobbies.\n\n10. Use the limits on this page, and ask for help when playing is no longer fun.\n\n",
      secondParagraph:
        'Rorozoz Health offers @@{{- rorozozUrl}};external;digital resources@@ for you and your family. @@{{- rorozozUrl}};external;Click here@@ for a confidential self-assessment. Its licensed specialists also offer treatment. @@{{- rorozozUrl}};external;Get started today!@@',
      secondParagraphHeader: 'Speak With a Responsible Gaming Specialist',
      showLess: 'Show less',
      showMore: 'Show more',
      thirdParagraph:
        'Fantasy sports should be fun. These tips help you to keep it that way:',
      thirdParagraphHeader: 'Responsible Play Tips',
    },
    confirmExclusionButton: 'CONFIRM SELF-EXCLUSION',
    confirmExclusionError: `Something wen't wrong processing your request, please try again or ${settings.supportEmail} for further help.`,
    confirmExclusionLabel: 'CONFIRM EXCLUSION',
    confirmExclusionTitle: "Type 'EXCLUDE' below to confirm self exclusion",
    doNotSave: "DON'T SAVE",
    exclusion: 'EXCLUSION',
    exclusionConfirmationText: 'EXCLUDE',
    exclusionSubtitle: 'LENGTH OF SELF-EXCLUSION',
    exclusionSuccess:
      'You have excluded yourself from real-money contests for {{period}}, and you are logged out.',
    exclusionUnconfirmed: `No answer came, so your self-exclusion may or may not have begun. Please confirm it once more, or write to ${settings.supportEmail}.`,
    limitAmount: 'LIMIT AMOUNT',
    limitUnconfirmed:
      'No answer came, so your limit may or may not be set. Please save it once more.',
    limits: 'LIMITS',
    save: 'SAVE',
    selfExclusion: 'Self-Exclusion',
    selfExclusionDescription:
      "Self-exclusion closes your access to real-money contests for the time you choose. It can't be undone, and you will be logged out immediately. Contests that are not settled yet will be settled on their results, and our support team will arrange the payment of any winnings. In Pennsylvania, winnings awarded during the exclusion are forfeited.",
    title: 'Responsible Gaming',
    contestEntry: {
      description:
        'Limit on how many contests you can enter for a rolling 7 day period. These restrictions will last for 90 days.',
      success: 'Weekly contest entry limit set to {{value}}.',
      title: 'Contest Entry Limits',
    },
    depositLimits: {
      description:
        'Limits on how much you can deposit per calendar month. These restrictions will last for 90 days.',
      success:
        'Monthly deposit limit successfully updated to {{value, formatCurrency}}.',
      title: 'Monthly Deposit Limits',
    },
    entryFee: {
      description:
        'Limits on how much you can spend on a single entry fee. These restrictions will last for 90 days.',
      success: 'Entry fee limit successfully set to {{value, formatCurrency}}.',
      title: 'Entry Fee Limits',
    },
    info: {
      additionalResources: 'Additional Resources:',
      button: 'OK, CLOSE',
      open: 'Information',
      descriptionPart1:
        'Pelto wants you to stay in control of your play. On the responsible gaming page you can restrict your deposits, entry fees and contest entries, or exclude yourself from playing. If you have any questions, please write to {{- supportEmail}}.\n\nIf you need immediate help, call @@{{- supportPhoneUrl}};external;{{- supportPhoneName}}@@ or visit the @@{{- supportWebUrl}};external;National Council on Problem Gambling@@.',
    },
    labels: {
      currencyLimit: '{{limit, formatCurrency}}',
      exclusionLimit: '{{limit}} Year',
      exclusionLimits: '{{limit}} Years',
      limit: '{{limit}}',
      noLimit: '\u200e',
    },
    limitConfirmation: {
      description:
        'You will not be able to increase or cancel this limit for 90 days',
      title: 'Are you sure you want to save this limit?',
    },
    resources: {
      councilOnProblemGambling: 'National Council on Problem Gambling',
      gamAnon: 'GAM-ANON',
      gamblersAnonymous: 'Gamblers Anonymous',
      nationalSuicidePrevention: 'National Suicide Prevention',
      pddapGamblingDisorderTreatmentProvider:
        "Pennsylvania's Department of Drug and Alcohol Program's Gambling Disorder Treatment Provider List",
      pgcbOfficeCompulsiveProblemGambling:
        "PGCB's Office of Compulsive and Problem Gambling",
      pgcbResponsibleGamingPDF: 'PGCB - Responsible Gaming PDF',
      pgcbSelfExclusionPDF: 'PGCB - Self-Exclusion PDF',
      pgcbSelfExclusionProgramEnrollment:
        "PGCB's Self-Exclusion Program Enrollment",
      title: 'Additional Resources:',
    },
  },
  wallet: {
    balance: 'Balance: {{balance, formatCurrency}}',
    bonus: 'Bonus: {{bonus, formatCurrency}}',
    deposit: 'DEPOSIT',
    fundsExplanationBody:
      'Your withdrawable funds are cash that you can withdraw at any time. Bonus funds become withdrawable once you have played them through.',
    fundsExplanationTitle: 'Withdrawable Funds',
    okLabel: 'OK',
    withdrawable: 'Withdrawable: {{withdrawable, formatCurrency}}',
  },
}
