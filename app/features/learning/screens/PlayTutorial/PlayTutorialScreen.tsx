import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { useRouteParams } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { ApplicationStyles, Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

/** Width by height: the tutorials show a phone in the middle of a wide picture. */
const FRAME = 9 / 16;

/** Plays a tutorial again and again until the person leaves. */
export function PlayTutorialScreen() {
  const { styles } = useTheme(playTutorialStyles);
  const { videoUrl } = useRouteParams(AppRoute.PLAY_TUTORIAL);
  const player = useVideoPlayer(videoUrl, (created) => {
    created.loop = true;
  });
  // A browser only plays what is on the page already.
  useEffect(() => player.play(), [player]);
  const [room, setRoom] = useState({ width: 0, height: 0 });
  const width = Math.min(room.width, room.height * FRAME);
  return (
    <View style={styles.screen}>
      <CustomHeader showBack />
      <View style={styles.room} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}>
        <VideoView
          player={player}
          nativeControls
          contentFit="cover"
          style={{ width, height: width / FRAME }}
        />
      </View>
    </View>
  );
}

const playTutorialStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    room: { ...ApplicationStyles.viewStyle.centerAlign, flex: 1, marginTop: scale(20) },
  });
