import { StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import CardRow from '../../components/lists/CardRow';
import type { PreviewReports } from '../../core/reports/records';
import { arrayFormat } from '../../foundation/formats/lists';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import ProfileItemComponent from '../../profiles/homeWidgets/ProfileItemComponent';
import ProfilesTile from '../cardParts/ProfilesTile';
import { countSentence } from './previewRules';

interface Props {
  listReports?: PreviewReports['reports'];
  countData?: PreviewReports['count'];
}

/** A card a report or sample, under a sentence that counts them. */
export default function ReportList({ listReports, countData }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const sentence = countSentence(countData);
  return (
    <>
      {sentence && <Text style={[Fonts.text18Semi, styles.sentence]}>{t(...sentence)}</Text>}
      <CardRow
        items={arrayFormat(listReports)}
        cardWidth={CARD_WIDTH + percentOfWidth(4)}
        side={percentOfWidth(5.33)}
        renderItem={(report) => <ProfileItemComponent item={report} />}
        footer={<ProfilesTile text="see_more" style={styles.more} />}
        style={styles.list}
      />
    </>
  );
}

const CARD_WIDTH = percentOfWidth(69.3);

const styles = StyleSheet.create({
  sentence: { paddingHorizontal: percentOfWidth(5.33), marginTop: scale(10) },
  // With room for the shadows
  list: { paddingVertical: scale(16) },
  more: { width: percentOfWidth(29), height: CARD_WIDTH * 1.25 },
});
