import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Page from '../../../components/page/Page';
import type { RouteParams } from '../../../core/navigation/routes';
import { callPhone } from '../../../foundation/callPhone';
import { useFormats } from '../../../foundation/formats/useFormats';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** Who an advocate is, or where a branch is, and how to call there. */
export default function AdvocateDetailScreen({ route }: NativeStackScreenProps<RouteParams, 'AdvocateDetailScreen'>) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { dateFormat } = useFormats();
  const { advocate, is_branch: isBranch = false } = route.params;
  const phone = advocate.phone || advocate.contact_phone;

  const rows = [
    { label: t('affiliate.name'), value: advocate.name, style: Fonts.text16Semi },
    isBranch && { label: t('address'), value: advocate.address },
    { label: t('phone_number'), value: phone, hasCall: true },
    { label: t('affiliate.create_time'), value: dateFormat(advocate.created_at, 'HH:mm, DD/MM/YYYY') },
    !isBranch && {
      label: t('status'),
      value: advocate.is_active ? t('affiliate.active_advocae') : '',
      style: [Fonts.text16Semi, Fonts.textJapaneseLaurel],
    },
  ].filter((row) => row !== false);

  return (
    <Page title={advocate.name} isHidden>
      {rows.map(({ label, value, style, hasCall }, index) => (
        <View key={label} style={[styles.row, index > 0 && styles.line]}>
          <Text style={[Fonts.text14, Fonts.textDimGray]}>{label}</Text>
          <Text style={[Fonts.text16, style, styles.value]}>{value}</Text>
          {hasCall && (
            <Touchable
              style={styles.call}
              onPress={() => phone && callPhone(phone)}
              disable={!phone}
              accessibilityLabel={`${t('phone_number')}: ${phone ?? ''}`}
              testID="call-advocate"
            >
              <View style={styles.callBox}>
                <Image source={Images.ic_phone} tintColor={Colors.white} style={styles.phone} alt="" />
              </View>
            </Touchable>
          )}
        </View>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scale(52),
    paddingVertical: scale(8),
  },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  value: { flex: 1, maxWidth: percentOfWidth(55), marginLeft: 'auto', textAlign: 'right' },
  call: {
    width: scale(44),
    height: scale(44),
    marginVertical: -scale(6),
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  callBox: {
    width: scale(32),
    height: scale(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(8),
    backgroundColor: Colors.seaGreen,
  },
  phone: { width: scale(16), height: scale(16) },
});
