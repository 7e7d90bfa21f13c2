/*
 * Draws a card with a row for each entry of the template's LIST_MORE_INFO that has something to
 * read, and opens that text in WVScreen on a tap. The filter and the tap both get their text from
 * contentOf, so the row shown and the page opened agree. An entry whose text is the REFERENCES
 * marker gets a numbered list built from the report's own sources instead.
 */
import { Image, StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Picture from '../../../components/pictures/Picture';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { OverviewTemplate, TestReport } from '../../../core/reports/records';
import { useTemplate } from '../../../core/reports/useTemplate';
import { assetAddress } from '../../../foundation/assetAddress';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import StrokeCard from './StrokeCard';

interface Props {
  staticContent: OverviewTemplate;
  reference_sources: TestReport['reference_sources'];
}

/** In place of a text: the studies that the report itself names. */
const REFERENCES = 'references_source';

/**
 * Numbers follow the order of the sources and start at one: a first source with title "A" and
 * source "B" reads "1. A." with "B" on the line below. The defaults cover fields that are
 * undefined. No sources join to an empty string, on which the row filter depends.
 */
const getReferenceContent = (sources: Props['reference_sources']): string =>
  arrayFormat(sources)
    .map(
      ({ short_content: title = '', source = '' }, index) =>
        `<p><span class="semiBold">${index + 1}. ${title}.</span><br>${source}</p>`,
    )
    .join('');

/** What there is to read about strokes. */
export default function MoreInformationView({ staticContent, reference_sources }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { text, list } = useTemplate(staticContent);
  const sources = getReferenceContent(reference_sources);
  const contentOf = (reading: object) => {
    // The marker has to be the whole text; a text that only mentions it is shown as it stands.
    const content = text('CONTENT_', reading);
    return content === REFERENCES ? sources : content;
  };
  // The test is on the resolved text, not on the template's own. A references entry therefore
  // drops out when the report names no sources, though its template text is not empty.
  const readings = list<{ ICON?: string }>('LIST_MORE_INFO').filter((reading) => contentOf(reading) !== '');
  // Has to come after the hooks above, which React needs in the same order on every render.
  if (!readings.length) return null;

  const open = (reading: object) =>
    NavigationHelper.navigate('WVScreen', {
      isStatic: true,
      title: text('TITLE_', reading),
      content: { content: contentOf(reading) },
    });

  return (
    <StrokeCard title={t('canner_report.more_information')}>
      {readings.map((reading, index) => (
        <Touchable key={index} style={styles.row} onPress={() => open(reading)}>
          <Picture
            source={reading.ICON && assetAddress('risk-core-report', reading.ICON)}
            style={styles.icon}
            contentFit="contain"
          />
          <Text style={[Fonts.text16Semi, styles.title]}>{text('TITLE_', reading)}</Text>
          <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} resizeMode="contain" />
        </Touchable>
      ))}
    </StrokeCard>
  );
}

/**
 * The title takes the width left between icon and chevron, which holds the chevron at the right
 * edge. A minimum height instead of a fixed one lets a long title wrap and the row grow.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(60),
    marginBottom: scale(10),
    paddingVertical: scale(8),
    paddingHorizontal: scale(12),
    borderWidth: 1,
    borderColor: Colors.brightGray,
    borderRadius: scale(4),
  },
  icon: { width: scale(36), height: scale(36) },
  title: { flex: 1, marginHorizontal: scale(12), color: Colors.rhino1 },
  chevron: { width: scale(12), height: scale(12) },
});
