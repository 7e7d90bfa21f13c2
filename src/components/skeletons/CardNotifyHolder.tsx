import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { useTheme } from '../../foundation/theme/useTheme';
import { Fading, Line } from './blocks';

/** The notification card of the home page. */
function CardNotifyHolder() {
  const { Common, Gutters } = useTheme();
  return (
    <Fading style={[Gutters.size25HMargin, Gutters.size25BMargin, Gutters.size5Radius, Common.shadowBig, styles.card]}>
      <View style={[Gutters.size120Height, Common.viewContent, Gutters.size30TPadding]}>
        <Line width={20} />
        <Line width={40} />
        <Line width={60} />
      </View>
      <View style={[Common.viewContent, Gutters.size15BMargin]}>
        <Line />
        <Line />
      </View>
    </Fading>
  );
}

export default memo(CardNotifyHolder);

const styles = StyleSheet.create({ card: { backgroundColor: Colors.white } });
