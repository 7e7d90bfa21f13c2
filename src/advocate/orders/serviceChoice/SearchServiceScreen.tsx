import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import SearchField from '../../../components/inputs/SearchField';
import List from '../../../components/lists/List';
import EmptyState from '../../../components/loading/EmptyState';
import Page from '../../../components/page/Page';
import type { RouteParams } from '../../../core/navigation/routes';
import { searchServiceWithName } from '../../../foundation/formats/words';
import { useTexts } from '../../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import ServiceOption from './ServiceOption';

type Props = NativeStackScreenProps<RouteParams, 'SeachServiceScreen'>;

/** Finds a test by its name, and goes back with it. */
export default function SearchServiceScreen({ route, navigation }: Props) {
  const { allServices = [], isUnlock = false, answer } = route.params;
  const { t } = useTexts();
  const [search, setSearch] = useState('');

  return (
    <Page
      title={t('affiliate.search_service')}
      isHidden
      hasList
      bar={{
        titleTextView: styles.bar,
        children: (
          <SearchField
            value={search}
            onChange={setSearch}
            placeholder={t('affiliate.search_service')}
            accessibilityLabel={t('affiliate.search_service')}
            autoFocus
            clearButtonMode="never"
            style={styles.search}
          />
        ),
      }}
    >
      <List
        // A row that has just left would still report its size to the next search's list
        key={search.trim()}
        lines={styles.line}
        data={search.trim() ? searchServiceWithName(allServices, search) : []}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={search.trim() ? <EmptyState isSearch text={t('nothing_found')} /> : null}
        renderItem={({ item }) => (
          <ServiceOption
            service={{ ...item, display_name: undefined }}
            isUnlock={isUnlock}
            onPress={() => {
              answer(item);
              navigation.goBack();
            }}
          />
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  bar: { left: scale(44), width: percentOfWidth(95) - scale(44) },
  search: { flex: 1 },
  line: { marginHorizontal: percentOfWidth(5) },
});
