import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import SearchField from '../../components/inputs/SearchField';
import List from '../../components/lists/List';
import EmptyState from '../../components/loading/EmptyState';
import Loaded from '../../components/loading/Loaded';
import type { GeoDivision } from '../../core/account/records';
import type { DivisionList } from '../../core/account/useDivisions';
import { keyExtractor } from '../../foundation/formats/lists';
import { searchServiceWithName } from '../../foundation/formats/words';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  divisions: DivisionList | undefined;
  onPress: (division: GeoDivision) => void;
  /** Stands there while nothing can be listed. */
  hint: string;
}

/** Provinces or wards, under a field that narrows them. */
export default function DivisionPage({ divisions, onPress, hint }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [search, setSearch] = useState('');
  const page = divisions && {
    ...divisions,
    content: divisions.isLoading || divisions.hasFailed ? undefined : divisions.list,
    hasReloadFailed: false,
  };

  return (
    <View style={styles.page}>
      <SearchField
        value={search}
        onChange={setSearch}
        placeholder={t('cart_and_shop.enter_keywords')}
        accessibilityLabel={t('cart_and_shop.enter_keywords')}
        style={styles.search}
      />
      {page && (
        <Loaded page={page}>
          {(all) => (
            <List
              data={searchServiceWithName(all, search)}
              keyExtractor={keyExtractor}
              renderItem={({ item }) => (
                <Touchable style={styles.row} onPress={() => onPress(item)}>
                  <Text style={Fonts.text16}>{item.name}</Text>
                </Touchable>
              )}
              ListEmptyComponent={<EmptyState text={all.length ? t('nothing_found') : hint} />}
              keyboardShouldPersistTaps="handled"
            />
          )}
        </Loaded>
      )}
    </View>
  );
}

const SIDE = percentOfWidth(5);

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { marginTop: scale(16), marginBottom: scale(4), marginHorizontal: SIDE },
  row: {
    justifyContent: 'center',
    minHeight: scale(52),
    marginHorizontal: SIDE,
    borderBottomWidth: 1,
    borderBottomColor: Colors.whisperGrey,
  },
});
