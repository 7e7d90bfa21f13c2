import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import PageScroll from '../../components/lists/PageScroll';
import LoadingComponent from '../../components/loading/LoadingComponent';
import TryAgain from '../../components/loading/TryAgain';
import NavBar from '../../components/navBar/NavBar';
import { useWindowTitle } from '../../components/navBar/useWindowTitle';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import type { PolicySection } from '../../core/content/policies';
import type { RouteParams } from '../../core/navigation/routes';
import { useLoaded } from '../../core/request/useLoaded';
import { EnvironmentConfiguration } from '../../foundation/constants/environment';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import SectionPicture from './SectionPicture';

/** One document, from its first section to its last. */
export default function PolicyDetailScreen({ route }: NativeStackScreenProps<RouteParams, 'PolicyDetailScreen'>) {
  const { title, content: load } = route.params;
  const { t } = useTexts();
  const { Common } = useTheme();
  const { content: sections, isLoading, reload } = useLoaded(title, async () => (await load()).default);
  useWindowTitle(t(title));

  return (
    <View style={styles.page}>
      <NavBar barTintColor={Colors.white} />
      <PageScroll contentContainerStyle={styles.content}>
        <Text style={GlobalStyles.text18Bold} role="heading" aria-level={1}>
          {t(title).toUpperCase()}
        </Text>
        {!isLoading && !sections && <TryAgain onPress={reload} />}
        {sections?.map((section, index) => (
          <Section key={index} {...section} about={t(title)} />
        ))}
      </PageScroll>
      {isLoading && <LoadingComponent paddingHeader style={Common.backgroundReset} />}
    </View>
  );
}

function Section({ title, subtitle, content, image, steps, about }: PolicySection & { about: string }) {
  const { Fonts } = useTheme();
  const address = `${EnvironmentConfiguration.S3_URL}gene-policy/${image}.png`;
  return (
    <View style={styles.section}>
      {Boolean(title) && (
        <Text style={[Fonts.text18Semi, styles.title]} role="heading" aria-level={2}>
          {title}
          {Boolean(subtitle) && <Text style={styles.subtitle}>{subtitle}</Text>}
        </Text>
      )}
      <HtmlParagraph
        htmlContent={content}
        FontStyle={{ fontSize: scale(15) }}
        containerStyle={{ width: percentOfWidth(89) }}
      />
      {image && <SectionPicture address={address} label={title ?? about} steps={steps ?? []} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingHorizontal: percentOfWidth(4.5) },
  section: { marginVertical: 20 },
  title: { marginBottom: scale(8) },
  subtitle: { fontSize: scale(17) },
});
