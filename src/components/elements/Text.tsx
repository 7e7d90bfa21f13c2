import type { Ref } from 'react';
import { Text as PlatformText, type TextProps as PlatformTextProps, StyleSheet } from 'react-native';
import { accentRoom } from '../../foundation/theme/accentRoom';
import { Colors } from '../../foundation/theme/Colors';
import { Fonts } from '../../foundation/theme/Fonts';
import { phone } from '../../foundation/theme/phone';
import { scale } from '../../foundation/theme/sizes';

export interface TextProps extends PlatformTextProps {
  /** The most lines shown. */
  nOfLines?: number;
  ref?: Ref<PlatformText>;
}

/** The client's text: its face, colour and size, whatever text size the phone is set to. */
export default function Text({ nOfLines, style, ...others }: TextProps) {
  const look = [styles.base, style];
  return (
    <PlatformText numberOfLines={nOfLines} allowFontScaling={false} style={[look, accentRoom(look)]} {...others} />
  );
}

const styles = StyleSheet.create({
  base: {
    color: Colors.textBlack,
    fontFamily: Fonts.REGULAR_FONT,
    fontSize: scale(16),
    // The face sits too high in its line there
    paddingTop: phone.os === 'ios' ? scale(3.5) : 0,
  },
});
