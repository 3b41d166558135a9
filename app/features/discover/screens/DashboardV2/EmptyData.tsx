import { CustomText } from '#/components/CustomText/CustomText';
import { StringConst } from '#/localization/texts';

/** In place of a section's cards. */
export const EmptyData = () => (
  <CustomText width="100%" textAlign="center">
    {StringConst.Common.noData}
  </CustomText>
);
