import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomDropDown } from '#/components/CustomDropDown/CustomDropDown';
import { CustomInput } from '#/components/CustomInput/CustomInput';
import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import { CustomText } from '#/components/CustomText/CustomText';
import { MediaOptionSelectionSheet } from '#/components/MediaOptionSelectionSheet/MediaOptionSelectionSheet';
import { CustomBottomSheet, type CustomBottomSheetProps } from './CustomBottomSheet';

function Stage({ opened = false, ...props }: Partial<CustomBottomSheetProps> & { opened?: boolean }) {
  const [visible, setVisible] = useState(opened);
  const [closings, setClosings] = useState(0);
  return (
    <View style={styles.screen}>
      <CustomButton onPress={() => setVisible(true)}>Open</CustomButton>
      <CustomButton
        onPress={() => {
          setVisible(true);
          setTimeout(() => setVisible(false), 30);
        }}
      >
        Open for a moment
      </CustomButton>
      <CustomText>{`${visible ? 'open' : 'closed'}, onClose ${closings}`}</CustomText>
      <CustomBottomSheet
        snapPoints={['45%']}
        snapPointIndex={0}
        {...props}
        aria-label="Stage"
        visible={visible}
        onClose={() => {
          setVisible(false);
          setClosings((count) => count + 1);
        }}
      >
        {props.children ?? <CustomText>A sheet</CustomText>}
        <CustomButton onPress={() => setVisible(false)} style={styles.full}>
          Done
        </CustomButton>
        <CustomButton
          onPress={() => {
            setVisible(false);
            setTimeout(() => setVisible(true), 60);
          }}
          style={styles.full}
        >
          Close and reopen
        </CustomButton>
      </CustomBottomSheet>
    </View>
  );
}

/** A field whose text is kept by the sheet's owner. */
function WithField() {
  const [text, setText] = useState('');
  return (
    <Stage opened>
      <CustomInput aria-label="Note" value={text} onChangeText={setText} containerStyle={styles.full} />
      <CustomText>{text}</CustomText>
    </Stage>
  );
}

function Stacked() {
  const [second, setSecond] = useState(false);
  return (
    <Stage opened>
      <CustomButton onPress={() => setSecond(true)}>Open another</CustomButton>
      <CustomBottomSheet
        visible={second}
        aria-label="Other"
        onClose={() => setSecond(false)}
        snapPoints={['30%']}
        snapPointIndex={0}
      >
        <CustomText>The other sheet</CustomText>
      </CustomBottomSheet>
    </Stage>
  );
}

const options = [{ id: 1, name: 'Only one' }];

/** What opens sheets, on a page that somebody may leave while they open. */
function Openers() {
  const [opened, setOpened] = useState('');
  const close = () => setOpened('');
  return (
    <>
      <CustomDropDown label="Drop-down" pickerItems={options} onSelected={close} />
      <CustomButton onPress={() => setOpened('popup')}>Popup</CustomButton>
      <CustomButton onPress={() => setOpened('media')}>Media picker</CustomButton>
      <CustomPopup visible={opened === 'popup'} title="Popup" positiveLabel="Proceed" onClose={close} />
      <MediaOptionSelectionSheet visible={opened === 'media'} onClose={close} onSelected={close} />
    </>
  );
}

function Page() {
  const [isThere, setThere] = useState(true);
  return (
    <View style={styles.screen}>
      <CustomButton onPress={() => setThere(!isThere)}>{isThere ? 'Leave' : 'Return'}</CustomButton>
      {isThere && <Openers />}
    </View>
  );
}

const samples = {
  Closed: () => <Stage />,
  Open: () => <Stage opened />,
  'Default heights': () => <Stage opened snapPoints={undefined} snapPointIndex={undefined} />,
  'Nothing but its button closes it': () => (
    <Stage opened closeOutsideTouch={false} enablePanDownToClose={false} disableBackPress />
  ),
  'As high as its content': () => <Stage opened enableDynamicSizing />,
  'More than fits': () => (
    <Stage opened>
      {Array.from({ length: 40 }, (_, line) => (
        <CustomText key={line}>Line {line + 1}</CustomText>
      ))}
    </Stage>
  ),
  Field: WithField,
  'Sheet over sheet': Stacked,
  'On a page that is left': Page,
};

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 12, padding: 24 },
  full: { width: '100%' },
});

export default samples;
