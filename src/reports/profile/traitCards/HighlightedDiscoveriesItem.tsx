import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Picture from '../../../components/pictures/Picture';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { TestedPerson } from '../../../core/profiles/records';
import type { Discovery } from '../../../core/reports/records';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import TintedCard from './TintedCard';

interface Props {
  /** With its trait, which lists of a trait's own findings leave out. */
  data: Discovery;
  customer?: TestedPerson;
  /** The report waits to be unlocked. */
  isUnlock?: boolean;
}

const tints: Partial<Record<number, string>> = { '1': '#e9f8e5', '-1': '#f4e9c8', '-2': '#ffeaef', '-3': '#ffeaef' };

/** One finding in a sentence, and the trait that it belongs to. */
export default function HighlightedDiscoveriesItem({ data, customer, isUnlock }: Props) {
  const { Fonts } = useTheme();
  const open = () => NavigationHelper.navigate('DiscoveryDetail', { item: data, customer });
  return (
    <TintedCard
      tint={{ colour: tints[data.status ?? 0] ?? '#e2edfa', opacity: 0.3 }}
      style={styles.card}
      onPress={isUnlock ? undefined : open}
    >
      <Picture
        source={data.icon || Images.gene_logo}
        style={[styles.icon, !data.icon && styles.logo]}
        contentFit="contain"
      />
      <View style={styles.words}>
        <Text nOfLines={1} style={[Fonts.text12Semi, Fonts.textDimGray, styles.trait]}>
          {data.trait?.category?.name || data.trait_name}
        </Text>
        <Text nOfLines={2} style={Fonts.text16Semi}>
          {data.result}
        </Text>
      </View>
    </TintedCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', minHeight: scale(92), paddingHorizontal: 10 },
  icon: { width: scale(70), height: scale(70) },
  logo: { borderRadius: scale(35) },
  words: { flex: 1, marginLeft: scale(12) },
  trait: { textTransform: 'uppercase' },
});
