import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomText } from '#/components/CustomText/CustomText';
import { MediaOption, MediaOptionSelectionSheet } from './MediaOptionSelectionSheet';
import { useMediaList } from './useMediaList';

function Stage(props: Partial<ComponentProps<typeof MediaOptionSelectionSheet>>) {
  const media = useMediaList();
  const [opened, setOpened] = useState(true);
  return (
    <View style={styles.screen}>
      <CustomButton onPress={media.onUploadPress}>Upload</CustomButton>
      {media.mediaList.map(({ uri, name, type, size }) => (
        <CustomText key={uri}>{`${name} ${type} ${size}`}</CustomText>
      ))}
      <MediaOptionSelectionSheet
        visible={media.showMediaPopup || opened}
        onClose={() => {
          media.onClose();
          setOpened(false);
        }}
        onSelected={media.onSelectedMedia}
        {...props}
      />
    </View>
  );
}

const samples = {
  'All sources': () => <Stage />,
  'A PDF document': () => (
    <Stage
      disableOptions={[MediaOption.CAMERA, MediaOption.GALLERY]}
      supportedDocTypes={['application/pdf']}
    />
  ),
};

const styles = StyleSheet.create({ screen: { flex: 1, gap: 12, padding: 24 } });

export default samples;
