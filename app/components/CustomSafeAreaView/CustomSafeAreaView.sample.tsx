import { CustomInput } from '#/components/CustomInput/CustomInput';
import { FooterButton } from '#/components/FooterButton/FooterButton';
import { CustomSafeAreaView } from './CustomSafeAreaView';

const fields = Array.from({ length: 14 }, (_, index) => `Field ${index + 1}`);

const samples = {
  'A long form': () => (
    <>
      <CustomSafeAreaView>
        {fields.map((label) => (
          <CustomInput key={label} label={label} />
        ))}
      </CustomSafeAreaView>
      <FooterButton label="Continue" />
    </>
  ),
};

export default samples;
