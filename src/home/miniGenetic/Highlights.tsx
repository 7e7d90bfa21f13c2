import { ScrollView, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Picture from '../../components/pictures/Picture';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { GeneticProfile } from '../../core/reports/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import ShadowCard from '../cardParts/ShadowCard';
import type { Highlight } from './nutrition';

const SHOWN = 4;
const WIDTH = percentOfWidth(58);
const HEIGHT = scale(77);

interface Props {
  highlights: Highlight[];
  /** Whose they are. */
  customer: GeneticProfile;
  onViewAll: () => void;
}

/** A category's first discoveries in a few words each. */
export default function Highlights({ highlights, customer, onViewAll }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {highlights.slice(0, SHOWN).map((item, index) => (
        <ShadowCard key={index} width={WIDTH} height={HEIGHT}>
          <Touchable
            style={styles.tile}
            onPress={() => NavigationHelper.navigate('DiscoveryDetail', { customer, item })}
          >
            {Boolean(item.icon) && <Picture source={item.icon} style={styles.icon} contentFit="contain" />}
            <View style={styles.words}>
              <Text nOfLines={1} style={[Fonts.text10, Fonts.textDardGray, styles.trait]}>
                {item.trait.category?.name}
              </Text>
              <Text nOfLines={2} style={[Fonts.text14Semi, styles.result]}>
                {item.condensed_result || item.star_result}
              </Text>
            </View>
          </Touchable>
        </ShadowCard>
      ))}
      {highlights.length > SHOWN ? (
        <ShadowCard width={scale(78)} height={HEIGHT}>
          <Touchable style={styles.all} onPress={onViewAll}>
            <Text style={[Fonts.text12Semi, Fonts.textCeruleanBlue, Fonts.textCenter]}>{t('view_all')}</Text>
          </Touchable>
        </ShadowCard>
      ) : (
        <View style={styles.end} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: scale(12), paddingHorizontal: percentOfWidth(4), paddingVertical: scale(12) },
  tile: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: scale(12) },
  icon: { width: scale(40), height: scale(40), marginRight: scale(12) },
  words: { flex: 1 },
  trait: { textTransform: 'uppercase' },
  result: { lineHeight: scale(18) },
  all: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  end: { width: percentOfWidth(15) },
});
