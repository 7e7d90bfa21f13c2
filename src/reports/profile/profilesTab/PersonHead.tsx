import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import type { TestedPerson } from '../../../core/profiles/records';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

export interface ProfileCardProps {
  item: TestedPerson;
  /** Called before the next page opens. */
  onPressOption?: () => void;
}

/** Whose card it is: a kit nobody has a name for yet shows its code. */
export default function PersonHead({ item }: Pick<ProfileCardProps, 'item'>) {
  const { Fonts } = useTheme();
  return (
    <View style={styles.head}>
      <View style={styles.names}>
        <Text role="heading" aria-level={2} nOfLines={1} style={Fonts.text18Bold}>
          {item.name || item.tessaron_id}
        </Text>
        {!!item.name && <Text style={[Fonts.text14, Fonts.textDimGray]}>{item.tessaron_id}</Text>}
      </View>
      <Image source={Images.gene_logo} style={styles.logo} alt="" />
    </View>
  );
}

const LOGO = scale(44);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', padding: scale(16) },
  names: { flex: 1, marginRight: scale(12) },
  logo: { width: LOGO, height: LOGO, borderRadius: LOGO / 2 },
});
