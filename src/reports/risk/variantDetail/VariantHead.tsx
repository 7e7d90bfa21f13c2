import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import type { ReportVariant } from '../../../core/reports/records';
import { readable } from '../../../foundation/theme/readable';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  item: ReportVariant;
  color: string;
  /** What is known of it, each with its name; what is missing goes with its name. */
  facts: readonly { name?: string; value: string | undefined }[];
}

/** A variant at the top of its page. */
export default function VariantHead({ item, color, facts }: Props) {
  const { Fonts } = useTheme();
  const known = facts.filter(({ value }) => value);
  return (
    <>
      <View style={styles.row}>
        <Text role="heading" aria-level={1} style={[Fonts.text40Semi, styles.value, { color: readable(color) }]}>
          {item.variant_value}
        </Text>
        {Boolean(item.variant_detail) && <Text style={[Fonts.text16, styles.detail]}>{item.variant_detail}</Text>}
      </View>
      <Text style={[Fonts.text14, styles.facts]}>
        {known.map(({ name, value }, index) => (
          <Text key={index} style={Fonts.text14}>
            {name && `${name}: `}
            <Text style={Fonts.text14Bold}>{index < known.length - 1 ? `${value}. ` : value}</Text>
          </Text>
        ))}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  // A long variant takes the line for itself
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: scale(16), marginTop: scale(8) },
  value: { maxWidth: '100%', lineHeight: scale(48) },
  detail: { flexGrow: 1, flexBasis: '50%' },
  facts: { marginTop: scale(16) },
});
