/*
 * Offers a link that opens a dialog with the sources and, below them, a note and the links. The
 * flag isFound picks between the template's two sets of fields, and the language may replace the
 * sources. Without sources and links there is nothing to open, so nothing is drawn.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Dialog from '../../../components/dialog/Dialog';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import LinkedText from '../../../components/rows/LinkedText';
import type { OverviewTemplate } from '../../../core/reports/records';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { Language } from '../../../foundation/texts/i18n';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/**
 * A value of another type, such as an object or a missing field, becomes an empty string, so the
 * tests for emptiness below hold for it too.
 */
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Where the figures come from, behind a press. */
export default function References({ template = {}, isFound }: { template?: OverviewTemplate; isFound: boolean }) {
  const { t, language } = useTexts();
  const { Fonts } = useTheme();
  const [isOpen, open] = useState(false);
  // Takes the place of either set of sources, found or not. If it is empty, a Vietnamese reader
  // gets the same sources as everybody else; the links have no version by language.
  const vietnamese = language === Language.VN ? textOf(template.REFERENCES_VN) : '';
  const sources = vietnamese || textOf(isFound ? template.REFERENCE_MUTATION : template.REFERENCES);
  const links = textOf(isFound ? template.REFERENCE_MUTATION_LINK : template.REFERENCE_LINK);
  // Stands after the hooks, because React needs them called in the same order each time the
  // component is drawn.
  if (!sources && !links) return null;
  return (
    <>
      <Touchable style={styles.link} onPress={() => open(true)} eventName={AnalyticTracking.CLICK_SHOW_REFERENT}>
        <Text style={[Fonts.text16Semi, { color: Colors.cyanBlue }]}>{t('test_report.showReferences')}</Text>
      </Touchable>
      <Dialog title={t('test_report.references')} isForm isOpen={isOpen} onClose={() => open(false)}>
        <HtmlParagraph htmlContent={sources} />
        {links !== '' && (
          <>
            <Text style={[Fonts.text14Bold, styles.note]}>{t('test_report.referencesNote')}</Text>
            <LinkedText style={Fonts.text14} linkStyle={{ color: Colors.cyanBlue }}>
              {links}
            </LinkedText>
          </>
        )}
      </Dialog>
    </>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: scale(52), justifyContent: 'center', marginTop: scale(12) },
  note: { marginVertical: scale(12) },
});
