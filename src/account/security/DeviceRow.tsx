import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import SvgIcon from '../../components/elements/SvgIcon';
import Text from '../../components/elements/Text';
import type { SignedInDevice } from '../../core/session/records';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  device: SignedInDevice;
  /** The one that the user holds. */
  isThisOne: boolean;
}

function DeviceRow({ device, isThisOne }: Props) {
  const { t } = useTexts();
  const { formatDateDisplay } = useFormats();
  const { Fonts } = useTheme();
  return (
    <View style={styles.row} testID="signed-in-device">
      <SvgIcon name={device.device_type === 'Mobile' ? 'icon_phone' : 'icon_windown'} width={scale(35)} />
      <View style={styles.texts}>
        <View style={styles.first}>
          <Text style={[Fonts.text16Bold, styles.name]}>{device.device_name}</Text>
          {isThisOne && <Text style={[Fonts.text14Bold, styles.active]}>{t('security.active_now')}</Text>}
        </View>
        {Boolean(device.geo_ip) && <Text style={[Fonts.text14, Fonts.textDardGray]}>{device.geo_ip}</Text>}
        <Text style={[Fonts.text14, Fonts.textDardGray]}>{formatDateDisplay(device.created_at)}</Text>
      </View>
    </View>
  );
}

export default memo(DeviceRow);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 16 },
  texts: { flex: 1, marginLeft: 12, gap: 2 },
  first: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  active: { color: readable(Colors.eucalyptus) },
});
