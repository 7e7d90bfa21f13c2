import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { Fading, Line, Media } from './blocks';

/** A project card. */
function DaoPlaceHolder() {
  const { Common, Gutters, Layout, MetricsSizes } = useTheme();
  return (
    <View style={[Gutters.size25HMargin, Gutters.size25BMargin, Gutters.size5Radius, styles.card]}>
      <Fading style={Layout.fill}>
        <Media style={[styles.picture, Gutters.size20BMargin, Gutters.size5TRadius]} />
        <View style={[Common.viewContent, Gutters.size15BMargin]}>
          <Line />
          <Line style={{ marginBottom: MetricsSizes.size30 }} />
          <Line />
          <Line style={{ marginBottom: MetricsSizes.size10 }} />
          <Line />
        </View>
      </Fading>
    </View>
  );
}

export default memo(DaoPlaceHolder);

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: Colors.disable },
  picture: { width: '100%', height: percentOfWidth(50), borderRadius: 0 },
});
