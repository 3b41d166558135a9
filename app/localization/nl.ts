import type { Translation } from './texts';

/** Devices set to Dutch keep an earlier English wording; every other text is the English one. */
export const nl: Translation = {
  YupError: {
    lowercasePassword: 'One lowercase character',
    uppercasePassword: 'One uppercase character',
    specialPassword: 'One special character',
    digitPassword: 'One number',
    validPhoneNumber: 'Please enter valid phone number',
    invalidCode: 'OTP must be exactly 4 digits.',
  },
  Common: { deleteAccount: 'Delete Account' },
  Auth: {
    createAccount: 'Create a Account',
    walkThroughOneTitle: 'Welcome to Pellucor 👋 ',
    walkThroughOneMessage:
      'Global investments, local convenience - markets from Wall Street at your fingertips.',
    walkThroughThreeTitle: 'Start with Just $1.00 💰',
    walkThroughThreeMessage: 'Big opportunities, small steps - invest fractionally, grow fully.',
    forgotPin: 'Forgot PIN?',
    forgotPassword: 'Forgot Password',
  },
  Permissions: {
    setting: 'Setting',
    storageDeniedTitle: 'KSOMobile wants to use your storage to download documents',
    storageDeniedMessage:
      'KSOMobile’s won’t make sense without your storage. To download your documents, allow KSOMobile to access your storage',
    storageBlockedMessage:
      'KSOMobile can’t see you documents. To fix this, allow KSOMobile to access your storage.',
  },
  WatchList: { watchListLimit: 'User is not allowed to add more than 50 stocks in' },
  Dashboard: { portfolioValue: 'Portfolio Market Value' },
  StockDetail: { lastClose: 'Last Close' },
  LearningCenter: { title: 'Learning Center' },
  DepositFunds: { availableCash: 'Available Cash' },
  Profile: { about: 'About Pellucor' },
};
