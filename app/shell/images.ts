import type { ImageSourcePropType } from 'react-native';

const files = {
  appIcon: require('#/assets/images/appIcon.png'),
  appLogo: require('#/assets/images/appLogo.png'),
  onboardingOne: require('#/assets/images/onboardingOne.png'),
  onboardingTwo: require('#/assets/images/onboardingTwo.png'),
  onboardingThree: require('#/assets/images/onboardingThree.png'),
  dashboardBg: require('#/assets/images/dashboard_bg.png'),
  dashboardV2Bg: require('#/assets/images/dashboard_v2_bg.png'),
  enable2FA: require('#/assets/images/enable2FA.png'),
  emptyImage: require('#/assets/images/empty_image.png'),
  emptyImageDark: require('#/assets/images/empty_image_dark.png'),
  calendar: require('#/assets/images/ic_calendar.png'),
  failure: require('#/assets/images/failure.png'),
  underReview: require('#/assets/images/underReview.png'),
  success: require('#/assets/images/success.png'),
  authBg: require('#/assets/images/auth_bg.png'),
  imagePlaceholder: require('#/assets/images/image_placeholder.png'),
  playButton: require('#/assets/images/ic_play.png'),
};

/** Every bitmap picture of the app. */
export const Images: Readonly<Record<keyof typeof files, ImageSourcePropType>> = Object.freeze(files);
