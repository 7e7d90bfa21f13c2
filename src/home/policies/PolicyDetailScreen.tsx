/*
 * Shows a single policy document that the menu has chosen. The route brings a text key and a
 * loader; the loader's default export is a list of sections, which Loaded hands to its child
 * function once they have arrived. Each section then becomes a heading, a paragraph of HTML and,
 * if it names an image, a picture with its steps.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Loaded from '../../components/loading/Loaded';
import { useWindowTitle } from '../../components/navBar/useWindowTitle';
import Page from '../../components/page/Page';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import type { PolicySection } from '../../core/content/policies';
import type { RouteParams } from '../../core/navigation/routes';
import { useLoaded } from '../../core/request/useLoaded';
import { EnvironmentConfiguration } from '../../foundation/constants/environment';
import { useTexts } from '../../foundation/texts/useTexts';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import SectionPicture from './SectionPicture';

/** One document, from its first section to its last. */
export default function PolicyDetailScreen({ route }: NativeStackScreenProps<RouteParams, 'PolicyDetailScreen'>) {
  // The title is a text key, not words, so it is translated here; content is a function, and
  // nothing is imported until it is called.
  const { title, content: load } = route.params;
  const { t } = useTexts();
  const policy = useLoaded(title, async () => (await load()).default);
  useWindowTitle(t(title));

  // The heading stands outside Loaded, so it can be read while the sections are on their way or
  // have failed. Sections may lack a title, so their place in the fixed list serves as the key.
  return (
    <Page>
      <Text style={GlobalStyles.text18Bold} role="heading" aria-level={1}>
        {t(title).toUpperCase()}
      </Text>
      <Loaded page={policy}>
        {(sections) => sections.map((section, index) => <Section key={index} {...section} about={t(title)} />)}
      </Loaded>
    </Page>
  );
}

/**
 * The subtitle is nested in the title and so appears only together with one. A picture without a
 * section title is labelled with the document's title, passed in as about.
 */
function Section({ title, subtitle, content, image, steps, about }: PolicySection & { about: string }) {
  const { Fonts } = useTheme();
  // S3_URL has to end in a slash, as none is added here. Without an image this string is built but
  // not used.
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
  section: { marginVertical: 20 },
  title: { marginBottom: scale(8) },
  subtitle: { fontSize: scale(17) },
});
