import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Picture from '../../components/pictures/Picture';
import type { TestReport } from '../../core/reports/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import type { EntryView } from './entryView';

export interface EntryProps {
  entry: TestReport;
  view: EntryView;
  /** Absent: a press does nothing yet. */
  onPress?: () => void;
}

/** One test of a person in a line: its result, or where the sample is. */
export default function EntryRow({ entry, view, onPress }: EntryProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { cover, line } = view.row;
  return (
    <Touchable style={styles.row} onPress={onPress}>
      <View style={styles.tile}>
        <Picture source={view.picture} style={styles.picture} contentFit="cover" />
        {cover !== undefined && (
          <View style={[StyleSheet.absoluteFill, styles.cover]}>
            <Text style={[Fonts.text10Semi, Fonts.textWhite, Fonts.textCenter, cover.length > LONG && styles.small]}>
              {cover}
            </Text>
          </View>
        )}
      </View>
      <View style={styles.words}>
        <Text nOfLines={2} style={Fonts.text16Bold}>
          {entry.service?.name}
          {entry.is_new && <Text style={[Fonts.text12Semi, Fonts.textRisk]}>{`  ${t('velunor_dao.new')}`}</Text>}
        </Text>
        <Text nOfLines={2} style={[Fonts.text14, Fonts.textDavyGrey]}>
          {line}
        </Text>
      </View>
      {onPress && <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} resizeMode="contain" />}
    </Touchable>
  );
}

const TILE = scale(60);
const LONG = 16;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    paddingVertical: scale(10),
    borderTopWidth: 1,
    borderTopColor: Colors.whisperGrey,
  },
  tile: { width: TILE, height: TILE, borderRadius: scale(8), overflow: 'hidden', backgroundColor: Colors.azure },
  picture: { width: TILE, height: TILE },
  cover: {
    justifyContent: 'center',
    padding: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  small: { fontSize: scale(9), lineHeight: scale(11) },
  words: { flex: 1 },
  chevron: { width: scale(12), height: scale(12) },
});
