import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { defaultCountry } from '#/shell/countries';
import { CountrySelectionSheet } from './CountrySelectionSheet';

function PhoneCountry() {
  const [visible, setVisible] = useState(true);
  const [country, setCountry] = useState(defaultCountry);
  return (
    <View style={styles.screen}>
      <CustomButton onPress={() => setVisible(true)}>{`${country.flag} ${country.callingCode}`}</CustomButton>
      <CountrySelectionSheet
        visible={visible}
        onClose={() => setVisible(false)}
        selectedOption={country}
        onSelected={(picked) => {
          setCountry(picked);
          setVisible(false);
        }}
      />
    </View>
  );
}

const samples = { Open: PhoneCountry };

const styles = StyleSheet.create({ screen: { flex: 1, padding: 24 } });

export default samples;
