import { type PropsWithChildren, useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { CustomBottomSheet, type CustomBottomSheetProps } from './CustomBottomSheet';

const Button = ({ children, onPress }: PropsWithChildren<{ onPress: () => void }>) => (
  <Pressable role="button" onPress={onPress} style={styles.button}>
    <Text style={styles.label}>{children}</Text>
  </Pressable>
);

function Stage({ opened = false, ...props }: CustomBottomSheetProps & { opened?: boolean }) {
  const [visible, setVisible] = useState(opened);
  const [closings, setClosings] = useState(0);
  return (
    <View style={styles.screen}>
      <Button onPress={() => setVisible(true)}>Open</Button>
      <Button
        onPress={() => {
          setVisible(true);
          setTimeout(() => setVisible(false), 30);
        }}
      >
        Open for a moment
      </Button>
      <Text>{`${visible ? 'open' : 'closed'}, onClose ${closings}`}</Text>
      <CustomBottomSheet
        snapPoints={['45%']}
        snapPointIndex={0}
        {...props}
        visible={visible}
        onClose={() => {
          setVisible(false);
          setClosings((count) => count + 1);
        }}
      >
        {props.children ?? <Text>A sheet</Text>}
        <Button onPress={() => setVisible(false)}>Done</Button>
        <Button
          onPress={() => {
            setVisible(false);
            setTimeout(() => setVisible(true), 60);
          }}
        >
          Close and reopen
        </Button>
      </CustomBottomSheet>
    </View>
  );
}

/** A field whose text is kept by the sheet's owner. */
function WithField() {
  const [text, setText] = useState('');
  return (
    <Stage opened>
      <TextInput aria-label="Note" value={text} onChangeText={setText} style={styles.field} />
      <Text>{text}</Text>
    </Stage>
  );
}

function Stacked() {
  const [second, setSecond] = useState(false);
  return (
    <Stage opened>
      <Button onPress={() => setSecond(true)}>Open another</Button>
      <CustomBottomSheet
        visible={second}
        onClose={() => setSecond(false)}
        snapPoints={['30%']}
        snapPointIndex={0}
      >
        <Text>The other sheet</Text>
      </CustomBottomSheet>
    </Stage>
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
        <Text key={line}>Line {line + 1}</Text>
      ))}
    </Stage>
  ),
  Field: WithField,
  'Sheet over sheet': Stacked,
};

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 12, padding: 24 },
  button: { padding: 12, borderRadius: 8, backgroundColor: '#2D5A8F' },
  label: { color: '#ffffff', textAlign: 'center' },
  field: { width: '100%', padding: 12, borderWidth: 1, borderColor: '#bdbdbd', borderRadius: 8 },
});

export default samples;
