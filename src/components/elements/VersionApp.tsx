/*
 * Shows a small line, aligned to the right, that puts a translated prefix before one ready-made
 * version string.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ConfigValue } from '../../foundation/constants/environment';
import { VERSION_SEPARATOR } from '../../foundation/formats/version';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import { device } from '../../platform/device';
import Text from './Text';

/**
 * Put together once, when the module loads, so a value that changes later in the same run does not
 * show. An entry that is null or undefined joins as empty text while its separators stay, which
 * keeps the position of the other parts.
 */
const version = [device.appVersion, device.buildNumber, ConfigValue.versionForceUpdate].join(VERSION_SEPARATOR);

/** The grey label that tells support which build a customer has. */
export default function VersionApp({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTexts();
  return (
    <View style={[styles.place, style]}>
      <Text style={styles.label}>
        {t('versionDeploy')}
        {version}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end', alignItems: 'flex-end', paddingRight: 0, marginTop: 30, marginBottom: 20 },
  label: { marginLeft: 3, marginTop: 3, fontSize: scale(10), color: readable(Colors.gray66) },
});
