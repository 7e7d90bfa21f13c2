import type { ImageStyle } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet } from 'react-native';
import Picture from '../../components/pictures/Picture';
import { scale } from '../../foundation/theme/sizes';

interface Props {
  address?: string;
  style?: StyleProp<ImageStyle>;
}

/** Until a banner tells its own. */
const USUAL_SHAPE = 10 / 3;

/** The picture over a category's items. It carries words, so it is never cut; one that doesn't come leaves no gap. */
export default function CategoryBanner({ address, style }: Props) {
  const [aspectRatio, setShape] = useState(USUAL_SHAPE);
  const [failed, setFailed] = useState<string>();
  if (!address || address === failed) return null;
  return (
    <Picture
      source={address}
      style={[styles.banner, { aspectRatio }, style]}
      onLoad={({ source: { width, height } }) => width > 0 && height > 0 && setShape(width / height)}
      onError={() => setFailed(address)}
    />
  );
}

const styles = StyleSheet.create({ banner: { borderRadius: scale(10) } });
