import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfHeight, scale } from '../../foundation/theme/sizes';

interface Props {
  children: ReactNode;
  contentContainerStyle: StyleProp<ViewStyle>;
}

/** What the gift holds. As long as there is more below, the lowest part fades out. */
export default function GiftList({ children, contentContainerStyle }: Props) {
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const [offset, setOffset] = useState(0);
  const hasMore = contentHeight - height - offset > FADE / 4;

  return (
    <View style={styles.list}>
      <ScrollView
        contentContainerStyle={contentContainerStyle}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        onContentSizeChange={(_, content) => setContentHeight(content)}
        onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.y)}
        scrollEventThrottle={50}
        showsVerticalScrollIndicator={false}
      >
        {children}
      </ScrollView>
      {hasMore && (
        <LinearGradient colors={[`${Colors.white}0`, Colors.white]} style={styles.fade} pointerEvents="none" />
      )}
    </View>
  );
}

const FADE = scale(48);

const styles = StyleSheet.create({
  list: { flexShrink: 1, maxHeight: percentOfHeight(41), marginTop: 4 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: FADE },
});
