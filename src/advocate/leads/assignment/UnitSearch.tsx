import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import SearchField from '../../../components/inputs/SearchField';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import ModalHierarchy from '../../dashboard/organisation/ModalHierarchy';
import type { useUnit } from './useUnit';

interface Props extends ReturnType<typeof useUnit> {
  search: string;
  setSearch: (text: string) => void;
}

/** Whose people are listed, and which of them. */
export default function UnitSearch({ search, setSearch, lines, tree, managed, setUnit }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.head}>
      {lines.map(({ id, name, is_leaf }) =>
        name ? (
          <Text key={id} style={is_leaf ? Fonts.text20Bold : [Fonts.text16, Fonts.textDimGray]} testID="unit-line">
            {name}
          </Text>
        ) : null,
      )}
      <View style={styles.row}>
        <SearchField
          value={search}
          onChange={setSearch}
          placeholder={t('affiliate.search_by_name')}
          accessibilityLabel={t('affiliate.search_by_name')}
          style={styles.search}
        />
        <Touchable
          style={styles.filter}
          onPress={() => setOpen(true)}
          accessibilityLabel={t('affiliate.choose_unit')}
          testID="choose-unit"
        >
          <Image source={Images.ic_filter_lead} style={styles.icon} resizeMode="contain" alt="" />
        </Touchable>
      </View>
      <ModalHierarchy
        modalHierarchy={isOpen}
        closeModal={() => setOpen(false)}
        tree={tree}
        assignLead
        managedBranch={managed}
        setManagedBranch={setUnit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: percentOfWidth(5), paddingBottom: scale(12), backgroundColor: Colors.white },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: scale(8) },
  search: { flex: 1 },
  filter: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    width: scale(44),
    height: scale(44),
  },
  icon: { width: scale(20), height: scale(20) },
});
