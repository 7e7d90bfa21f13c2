import type { ReactNode } from 'react';
import { View } from 'react-native';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';

/** One subject of a cancer report, from edge to edge. */
export default function Band({ children }: { children: ReactNode }) {
  return <View style={styles.band}>{children}</View>;
}

const styles = {
  band: {
    marginBottom: scale(10),
    paddingVertical: scale(28),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: Colors.white,
  },
};
