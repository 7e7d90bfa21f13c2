import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ImageBackground, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { useNoFloatingButtons } from '../../components/floating/freeScreens';
import Festive from '../../components/vouchers/Festive';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../core/navigation/routes';
import { eventLog } from '../../core/session/endpoints';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { useTheme } from '../../foundation/theme/useTheme';

type Props = NativeStackScreenProps<RouteParams, 'BirthdayBannerScreen'>;

/** Wishes a happy birthday. A press anywhere opens the gift. */
export default function BirthdayBannerScreen({ route: { params } }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  useNoFloatingButtons();

  const open = () => {
    NavigationHelper.replace('VoucherDetailScreen', { item: { id: params.can_open_voucher_birthday }, from: 2 });
    const create_time = new Date().toISOString();
    // Nothing depends on it
    eventLog({ event_name: 'RECEIVED_VOUCHER_BIRTHDAY', create_time, params: {} }).catch(() => undefined);
  };

  return (
    <Touchable style={styles.page} onPress={open} testID="birthday">
      <View style={styles.above} />
      <Festive>
        <ImageBackground source={Images.banner_birthday_en} style={styles.picture}>
          <View style={styles.greeting}>
            <Text style={[Fonts.text40Semi, Fonts.textCenter, styles.title]}>{t('new_referral.happy_birthday')}</Text>
            <Text style={[Fonts.text16, Fonts.textCenter]}>{t('new_referral.gift_is_waiting')}</Text>
          </View>
          <View style={styles.button}>
            <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('new_referral.open_your_gift')}</Text>
          </View>
        </ImageBackground>
      </Festive>
      <View style={styles.below} />
    </Touchable>
  );
}

/** Of the picture, as large as the window lets it be. */
const UNIT = Math.min(Dimens.screenWidth / 375, Dimens.screenHeight / 670);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: Colors.white },
  above: { flex: 1 },
  picture: { alignItems: 'center', width: 375 * UNIT, height: 670 * UNIT },
  // Above the cake
  greeting: { justifyContent: 'flex-end', height: 180 * UNIT },
  title: { marginBottom: 8 * UNIT, lineHeight: 46 * UNIT, fontSize: 40 * UNIT, color: Colors.ceruleanBlue },
  button: {
    position: 'absolute',
    top: 576 * UNIT,
    height: 50 * UNIT,
    justifyContent: 'center',
    paddingHorizontal: 32 * UNIT,
    borderRadius: 25 * UNIT,
    backgroundColor: Colors.lightBlue,
  },
  below: { flex: 1, alignSelf: 'stretch', backgroundColor: '#ECF2FE' },
});
