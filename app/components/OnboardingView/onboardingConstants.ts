import { StringConst } from '#/localization/texts';
import { AppConst } from '#/shell/config';
import { Images } from '#/shell/images';

const { Auth } = StringConst;

/** The pages that greet a new user. */
export const onboardingConstants = Object.freeze([
  {
    title: `${Auth.walkThroughOneTitle} ${AppConst.appName} 👋`,
    subtitle: `${Auth.walkThroughOneMessage} ${AppConst.appName}`,
    image: Images.onboardingOne,
  },
  { title: Auth.walkThroughTwoTitle, subtitle: Auth.walkThroughTwoMessage, image: Images.onboardingTwo },
]);

export type OnboardingPage = (typeof onboardingConstants)[number];
