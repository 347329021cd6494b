import {Colors} from './Colors'

/** Colours by the screen or control that shows them. */
export const Palette = {
  selector: {
    icon: Colors.darkBlue,
    text: Colors.darkBlue,
  },
  vaskButton: {
    backgroundColor: Colors.darkBlue,
    textColor: Colors.white,
  },
  disclaimerText: Colors.white,
  questionComponent: {
    background: Colors.barelyBlue,
    border: Colors.borderGray,
    imageBorder: Colors.borderBlue,
    shortTitleText: Colors.textBlue,
    darkText: Colors.textGray,
    wonGreen: '#08BF3E',
    lostRed: '#E90000',
    canceledOrange: '#E9A147',
  },
  onboarding: {
    backButton: Colors.neonPink,
    checkbox: {
      borderColor: Colors.white,
    },
    textInput: {
      backgroundColor: Colors.barelyBlue,
      placeholderText: '#7D95A3',
    },
    validationError: Colors.neonPink,
    subText: Colors.white,
    darkText: '#021F4E',
  },
  leaderboard: {
    background: Colors.barelyBlue,
    border: Colors.borderGray,
    usernameText: Colors.textBlue,
    lightText: 'rgba(88,111,126,0.58)',
    scoreText: '#268210',
    negativeRed: '#b40000',
    neutralGrey: '#9FA3A9',
    noContestText: Colors.textGray,
  },
  pastResults: {
    lightBackground: 'rgba(255, 255, 255, 0.82)',
    grayText: Colors.textGray,
    placeText: Colors.lightNeonBlue,
    buttonBackground: Colors.white,
    buttonText: '#194866',
    winnerText: Colors.white,
  },
  profile: {
    imageBackground: '#1B4966',
    lightBackground: Colors.white,
    buttonText: '#1B4966',
    linkColor: Colors.textGray,
  },
  eventScoreboard: {
    textColor: Colors.darkBlue,
    playerImage: {
      backgroundColor: Colors.white,
      borderColor: Colors.borderBlue,
    },
  },
  leagues: {
    createLeagueHeader: Colors.darkBlue,
    createLeagueFooter: Colors.darkBlue,
    subHeader: '#A0A0A0',
    lightButtonBackground: Colors.barelyBlue,
    lightButtonBorder: Colors.darkBlue,
    lightButtonText: Colors.darkBlue,
    background: Colors.background,
    checkbox: {
      backgroundColor: Colors.white,
      checked: Colors.neonPink,
      unchecked: '#AFAFAF',
    },
    leagueTournamentItem: {
      borderColor: Colors.darkBlue,
      backgroundColor: Colors.barelyBlue,
      activeTextColor: Colors.darkBlue,
      inactiveTextColor: Colors.inactiveGray,
    },
    enterName: {
      borderColor: Colors.darkBlue,
      backgroundColor: Colors.barelyBlue,
      color: Colors.darkBlue,
    },
    continueButton: {
      backgroundColor: Colors.darkBlue,
      borderColor: Colors.darkBlue,
      textColor: Colors.white,
    },
    skipButton: {
      textColor: Colors.darkBlue,
      backgroundColor: Colors.white,
    },
  },
} as const
