import { StringConst } from '#/localization/texts';

const { Onboarding } = StringConst;

/** The steps of the questionnaire, where no form names its pages. */
export const onboardingSectionList = [
  Onboarding.personalInformation,
  Onboarding.backgroundDetails,
  Onboarding.nominationDetails,
  Onboarding.agreementNDeclaration,
] as const;

export const personalInfoSection = [
  Onboarding.personalInformation,
  Onboarding.yourAddress,
  Onboarding.otherDetails,
] as const;

export const backgroundDetailsSection = [Onboarding.backgroundDetails, Onboarding.kycVerification] as const;
