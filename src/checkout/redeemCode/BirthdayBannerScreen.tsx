import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image, StyleSheet, View } from 'react-native';
import Touchable from '../../components/elements/Touchable';
import { useNoFloatingButtons } from '../../components/floating/freeScreens';
import Festive from '../../components/vouchers/Festive';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../core/navigation/routes';
import { eventLog } from '../../core/session/endpoints';
import { useLanguage } from '../../foundation/texts/perLanguage';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';

type Props = NativeStackScreenProps<RouteParams, 'BirthdayBannerScreen'>;

/** Wishes a happy birthday. A press anywhere opens the gift. */
export default function BirthdayBannerScreen({ route: { params } }: Props) {
  const { t } = useTexts();
  useNoFloatingButtons();
  const picture = useLanguage() === 'vi' ? Images.banner_birthday_vi : Images.banner_birthday_en;

  const open = () => {
    NavigationHelper.replace('VoucherDetailScreen', { item: { id: params.can_open_voucher_birthday }, from: 2 });
    const create_time = new Date().toISOString();
    // Nothing depends on it
    eventLog({ event_name: 'RECEIVED_VOUCHER_BIRTHDAY', create_time, params: {} }).catch(() => undefined);
  };

  return (
    <Touchable
      style={styles.page}
      onPress={open}
      accessibilityLabel={t('new_referral.happy_birthday')}
      testID="birthday"
    >
      <View style={styles.above} />
      <Festive style={styles.middle}>
        <Image source={picture} resizeMode="contain" style={styles.picture} />
      </Festive>
      <View style={styles.below} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  above: { flex: 1, backgroundColor: Colors.white },
  middle: { flexShrink: 1 },
  picture: { width: Dimens.screenWidth, height: Dimens.screenWidth * 1.7857, maxHeight: Dimens.screenHeight },
  below: { flex: 1, backgroundColor: '#ECF2FE' },
});
