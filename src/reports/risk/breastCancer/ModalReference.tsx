/*
 * Shows the sources of a report in a dialog, with links below them where the template has some.
 * `has_mutation` picks both the sources and the links, so the two belong to the same kind of
 * result.
 */
import { StyleSheet } from 'react-native';
import Dialog from '../../../components/dialog/Dialog';
import Text from '../../../components/elements/Text';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import LinkedText from '../../../components/rows/LinkedText';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  has_mutation: boolean;
  /**
   * Two pairs of sources and links: with a mutation the `REFERENCE_MUTATION` pair is used, without
   * one `REFERENCES` and `REFERENCE_LINK`.
   */
  overViewContent: {
    REFERENCES?: string;
    REFERENCE_LINK?: string;
    REFERENCE_MUTATION?: string;
    REFERENCE_MUTATION_LINK?: string;
  };
  /**
   * The owner holds this state; closing the dialog merely calls `hideRefModal`, which has to set
   * it back.
   */
  showModalRef: boolean;
  hideRefModal: () => void;
}

/** The studies behind the figures of a breast cancer report. */
export default function ModalReference({ has_mutation, overViewContent, showModalRef, hideRefModal }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { REFERENCES, REFERENCE_LINK, REFERENCE_MUTATION, REFERENCE_MUTATION_LINK } = overViewContent;
  // No links, whether undefined or empty, means no note either, as the note introduces them.
  const links = has_mutation ? REFERENCE_MUTATION_LINK : REFERENCE_LINK;
  return (
    <Dialog title={t('test_report.references')} isForm isOpen={showModalRef} onClose={hideRefModal} testID="references">
      <HtmlParagraph htmlContent={has_mutation ? REFERENCE_MUTATION : REFERENCES} />
      {links && (
        <>
          <Text style={[Fonts.text16Bold, styles.note]}>{t('test_report.referencesNote')}</Text>
          <LinkedText style={Fonts.text14} linkStyle={{ color: Colors.cyanBlue }}>
            {links}
          </LinkedText>
        </>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({ note: { marginVertical: scale(16) } });
