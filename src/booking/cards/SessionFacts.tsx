/*
 * Lays out the facts of a session as blocks, each an icon on the left and free content on the
 * right. `PeopleBlock` fills such a block with the persons and their reports, and other facts can
 * use `FactBlock` directly. The caller marks the first block, since a block can't tell its own
 * place.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import type { BookableProfile } from '../../core/booking/records';
import { ownReportNames } from '../../core/booking/sessionReports';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  icon: ImageSourcePropType;
  /** No line parts it from what stands above. */
  isFirst?: boolean;
  children: ReactNode;
}

/** One matter of a booked session, behind its icon. */
export function FactBlock({ icon, isFirst, children }: Props) {
  // Below a line the icon's margin and the padding of the facts are both 16, so they start level;
  // changing one means changing the other. The border belongs to the column of facts and doesn't
  // run above the icon.
  return (
    <View style={styles.block}>
      <Image source={icon} style={[styles.icon, !isFirst && styles.belowLine]} resizeMode="contain" alt="" />
      <View style={[styles.facts, !isFirst && styles.line]}>{children}</View>
    </View>
  );
}

type Person = Pick<BookableProfile, 'customer' | 'test_reports' | 'test_report_ids'>;

/** Who takes part, with the reports of each. */
export function PeopleBlock({ people, isFirst }: { people: Person[]; isFirst?: boolean }) {
  const { Fonts } = useTheme();
  // Keys are indexes, as a person may come without a customer and so without an id.
  return (
    <FactBlock icon={Images.IC_BK_PROFILE} isFirst={isFirst}>
      {people.map((person, index) => (
        <View key={index} style={index > 0 && styles.nextPerson}>
          <Text style={Fonts.text16Semi}>{person.customer?.name}</Text>
          <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{ownReportNames(person)}</Text>
        </View>
      ))}
    </FactBlock>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row' },
  icon: { width: scale(22), height: scale(22), marginRight: scale(14) },
  belowLine: { marginTop: scale(16) },
  facts: { flex: 1, gap: scale(2), paddingBottom: scale(16) },
  line: { paddingTop: scale(16), borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  nextPerson: { marginTop: scale(8) },
});
