import { Image, ScrollView, StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Card from '../../components/elements/Card';
import Text from '../../components/elements/Text';
import { useNoFloatingButtons } from '../../components/floating/freeScreens';
import NavBar from '../../components/navBar/NavBar';
import { useWindowTitle } from '../../components/navBar/useWindowTitle';
import { operator } from '../../foundation/operator';
import { Language } from '../../foundation/texts/i18n';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { openExternal } from '../../platform/openExternal';

/** Takes the form's place once it has been sent: whatever closes it, leaves the page. */
export default function ModalUpdateSuccess({ onClose }: { onClose: () => void }) {
  const { t, language } = useTexts();
  const { Fonts } = useTheme();
  useNoFloatingButtons();
  useWindowTitle(t('profile.received_information'));
  return (
    <View style={styles.page}>
      <NavBar leftIcon={Images.IC_CLOSE} customBackAction={onClose} />
      <ScrollView contentContainerStyle={styles.cards}>
        <Card style={styles.thanks}>
          <Image source={Images.icon_doru_withdrawal_success} style={styles.sign} resizeMode="contain" alt="" />
          <Text role="heading" aria-level={1} style={[Fonts.text20Semi, Fonts.textCenter, styles.title]}>
            {t('profile.received_information')}
          </Text>
          <Text style={[Fonts.text16, Fonts.textDavyGrey, Fonts.textCenter]}>
            {t('profile.will_send_sample_collection')}
          </Text>
        </Card>
        <Card>
          <Text style={Fonts.text16Semi}>{t('profile.received_notifications_support')}</Text>
          <Step number={1} text={t('profile.go_tessaron_zalo')} />
          <Step number={2} text={t('profile.hit_follow')} />
          <Image
            source={language === Language.VN ? Images.tessaron_oa_zalo : Images.tessaron_oa_zalo_en}
            style={styles.account}
            resizeMode="contain"
            alt=""
          />
          <Button title={t('profile.go_zalo')} onPress={() => openExternal(operator.zaloAccount)} />
        </Card>
      </ScrollView>
    </View>
  );
}

function Step({ number, text }: { number: number; text: string }) {
  const { Fonts } = useTheme();
  return (
    <View style={styles.step}>
      <View style={styles.badge}>
        <Text style={[Fonts.text12Semi, Fonts.textBlue]}>{number}</Text>
      </View>
      <Text style={[Fonts.text16, styles.words]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.azure },
  cards: { paddingHorizontal: percentOfWidth(5), paddingBottom: scale(28) },
  thanks: { alignItems: 'center', paddingVertical: scale(28) },
  sign: { width: scale(72), height: scale(72) },
  title: { marginTop: scale(12), marginBottom: scale(8) },
  step: { flexDirection: 'row', alignItems: 'center', marginTop: scale(12) },
  badge: {
    width: scale(24),
    height: scale(24),
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: scale(12),
    borderRadius: scale(12),
    backgroundColor: Colors.zumthor,
  },
  words: { flex: 1 },
  account: { width: '100%', height: scale(120), marginVertical: scale(12) },
});
