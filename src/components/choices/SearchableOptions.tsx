/*
 * Puts a search field above a FlatList of OptionRow. The typed text is kept here, and each render
 * filters `options` by it through `searchServiceWithName`. The parent owns the choice: `chosenId`
 * comes in, a press goes out through `onPress`.
 */
import { type ComponentType, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { searchServiceWithName } from '../../foundation/formats/words';
import { useTexts } from '../../foundation/texts/useTexts';
import { Dimens } from '../../foundation/theme/Dimens';
import { scale } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import SearchField from '../inputs/SearchField';
import OptionRow, { type Option } from './OptionRow';

interface Props<Some extends Option> {
  options: readonly Some[];
  /**
   * Without it no row is marked.
   */
  chosenId?: Option['id'];
  onPress: (option: Some) => void;
  /**
   * Stands for an empty `options` as well as for a search without a match; the default is a line
   * of text.
   */
  EmptyComponent?: ComponentType;
}

/** A long list under a field that narrows it, whether or not the accents are typed. */
export default function SearchableOptions<Some extends Option>(props: Props<Some>) {
  const { options, chosenId, onPress, EmptyComponent } = props;
  const { t } = useTexts();
  const [search, setSearch] = useState('');
  // The field stays where it is while the list gets shorter; options that come late still make room for themselves
  const [height, setHeight] = useState<number>();

  // Later layouts don't replace the first height: after 600, a layout of 300 leaves 600. While
  // `options` is empty nothing is stored, or the box would stay too low for options that arrive
  // later.
  return (
    <View
      style={[styles.content, { height }]}
      onLayout={({ nativeEvent }) => options.length > 0 && setHeight((first) => first ?? nativeEvent.layout.height)}
    >
      <SearchField value={search} onChange={setSearch} style={styles.search} />
      <FlatList
        data={searchServiceWithName(options, search)}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <OptionRow option={item} isChosen={item.id === chosenId} onPress={onPress} />}
        extraData={chosenId}
        initialNumToRender={20}
        ListEmptyComponent={EmptyComponent ?? <Text style={styles.none}>{t('no_options')}</Text>}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
      />
    </View>
  );
}

/**
 * `flexShrink` lets the box give way when its parent has less room than the stored height.
 */
const styles = StyleSheet.create({
  content: { flexShrink: 1, paddingHorizontal: 20 },
  search: { marginBottom: 8 },
  rows: { paddingBottom: scale(24) + Dimens.tabBarPaddingBottom },
  none: { marginTop: 24, textAlign: 'center' },
});
