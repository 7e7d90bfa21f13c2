import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import ShadowView from '../../components/shadow/ShadowView';
import { themeColors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import type { RaisedCardProps } from './RaisedCardProps';

const shadow = { opacity: 0.1 };

/** The system's own shadows are grey and hard: this one is drawn, for the height that the content turns out to have. */
export default function RaisedCard({ width, style, children }: RaisedCardProps) {
  const [height, setHeight] = useState(scale(150));
  return (
    <ShadowView
      color="#2b73b3"
      backgroundColor={themeColors.white}
      width={width}
      height={height}
      borderRadius={10}
      customLightShadow={shadow}
      customDarkShadow={shadow}
      containerStyle={styles.face}
      style={style}
    >
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  face: { borderWidth: StyleSheet.hairlineWidth, borderColor: themeColors.solitudeE2 },
});
