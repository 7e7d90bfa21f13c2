import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import NavBar from '../../components/navBar/NavBar';
import { Language } from '../../foundation/texts/i18n';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** Not among the client's texts, because it goes with the last screen that is built. */
const words: Record<string, { title: string; text: string }> = {
  [Language.VN]: { title: 'Sắp ra mắt', text: 'Trang này đang được hoàn thiện và sẽ sớm có mặt.' },
  [Language.EN]: { title: 'Opening soon', text: 'We are still working on this page. It will be here before long.' },
  [Language.CN]: { title: '即将开放', text: '此页面正在完善中，很快就会与您见面。' },
};

/** Stands for every screen that isn't built yet. */
export default function PlaceholderScreen({ route }: { route: { name: string } }) {
  const { language } = useTexts();
  const { Colors, Fonts } = useTheme();
  const { title, text } = words[language] ?? (words[Language.EN] as { title: string; text: string });
  const isTab = route.name.startsWith('Tab');

  return (
    <View style={[styles.page, { backgroundColor: Colors.white }]}>
      <NavBar hideBackButton={isTab} />
      <View style={styles.middle}>
        <Image source={Images.LeadsEmpty} style={styles.picture} resizeMode="contain" />
        <Text style={[Fonts.text18Semi, styles.title]}>{title}</Text>
        <Text style={[Fonts.text14, Fonts.textDardGray, Fonts.textCenter]}>{text}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: percentOfWidth(14) },
  picture: { width: percentOfWidth(50), height: percentOfWidth(42), marginBottom: scale(16) },
  title: { marginBottom: scale(6) },
});
