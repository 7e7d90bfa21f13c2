/*
 * Draws a looping, muted video inside one button that plays or pauses it. The poster lies over the
 * video until the first frame is drawn, so it stays in view when no frame ever comes.
 */
import { Image } from 'expo-image';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, Pressable, StyleSheet } from 'react-native';
import type { Film as FilmType } from './types';

export const Film: FilmType = ({ address, poster, label }) => {
  const [isShown, setShown] = useState(false);
  const player = useVideoPlayer(address, (created) => {
    created.loop = true;
    created.muted = true;
  });

  // Playback waits for the answer about reduced motion, since the setting can only be read
  // asynchronously. A new player asks again. With the setting on, the film stands still until the
  // button is pressed.
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => {
      if (!isReduced) player.play();
    });
  }, [player]);

  return (
    <Pressable
      style={StyleSheet.absoluteFill}
      onPress={() => (player.playing ? player.pause() : player.play())}
      accessibilityRole="button"
      accessibilityLabel={label}
    >
      <VideoView
        player={player}
        style={StyleSheet.absoluteFill}
        contentFit="contain"
        nativeControls={false}
        // Android cuts the corners of no other surface
        surfaceType="textureView"
        pointerEvents="none"
        onFirstFrameRender={() => setShown(true)}
      />
      {Boolean(poster) && !isShown && (
        <Image source={poster} alt="" style={StyleSheet.absoluteFill} contentFit="contain" pointerEvents="none" />
      )}
    </Pressable>
  );
};
