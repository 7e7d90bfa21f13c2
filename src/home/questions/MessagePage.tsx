import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface LinkProps {
  label: string;
  onPress: () => void;
  testID: string;
}

export function MessageLink({ label, onPress, testID }: LinkProps) {
  const { Fonts } = useTheme();
  return (
    <Touchable style={styles.link} onPress={onPress} testID={testID}>
      <Text style={[Fonts.text16Semi, Fonts.textlightBlue]}>{label}</Text>
    </Touchable>
  );
}

interface Props {
  picture: ImageSourcePropType;
  title: string;
  /** Stands at the top of the page. */
  bar?: ReactNode;
  /** Under the title. */
  children?: ReactNode;
  /** Under the way home. */
  links?: ReactNode;
  goHome?: () => void;
  testID?: string;
}

const openHome = () => NavigationHelper.navigate('TabHome');

/** Covers a screen of questions with a last word and the way home. */
export default function MessagePage({ picture, title, bar, children, links, goHome = openHome, testID }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View style={styles.page} testID={testID}>
      {bar}
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={picture} style={styles.picture} resizeMode="contain" />
        <Text style={[Fonts.text22Bold, styles.centred]} role="heading">
          {title}
        </Text>
        {children}
        <View>
          <MessageLink label={t('survey.back_to_homepage')} onPress={goHome} testID="back-to-homepage" />
          {links}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    paddingTop: Dimens.navBarPaddingTop,
    paddingBottom: Dimens.tabBarPaddingBottom,
    backgroundColor: Colors.white,
    zIndex: 1,
  },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: scale(16), padding: scale(24) },
  picture: { width: scale(260), height: scale(200) },
  centred: { textAlign: 'center' },
  link: { alignItems: 'center', justifyContent: 'center', minHeight: scale(44), paddingHorizontal: scale(12) },
});
