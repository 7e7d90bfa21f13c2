import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import List from '../../../components/lists/List';
import ListEnd from '../../../components/lists/ListEnd';
import LoadingComponent from '../../../components/loading/LoadingComponent';
import TryAgain from '../../../components/loading/TryAgain';
import Wrapper from '../../../components/loading/Wrapper';
import PageTitle from '../../../components/titles/PageTitle';
import type { RouteParams } from '../../../core/navigation/routes';
import type { Trait } from '../../../core/reports/records';
import { Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth } from '../../../foundation/theme/sizes';
import TraitItemComponent from '../traitCards/TraitItemComponent';
import GeneBar from './GeneBar';
import ModalTraitDefinition from './ModalTraitDefinition';
import TraitAbout from './TraitAbout';
import TraitResult from './TraitResult';
import { useTrait } from './useTrait';

/** One trait of a person: its score, what was found, and the others of its kind. */
export default function TraitDetailScreen({ route }: NativeStackScreenProps<RouteParams, 'TraitDetailScreen'>) {
  const { customer } = route.params;
  const { id, name, detail, trait, parent, others, definition } = useTrait(route.params);
  const [isExplained, setExplained] = useState(false);
  const [isExpanded, setExpanded] = useState(false);
  const list = useRef<FlashListRef<Trait>>(null);
  const toTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });

  // Another trait takes the place of the former one
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each trait
  useEffect(toTop, [id]);

  return (
    <Wrapper paddingHeader>
      <GeneBar person={customer?.name} />
      <List
        ref={list}
        data={trait ? others.rows.filter((other) => other.id !== trait.id) : []}
        renderItem={({ item }) => (
          <View style={styles.other}>
            <TraitItemComponent trait={item} customer={customer} onPressWithAction={toTop} />
          </View>
        )}
        keyExtractor={(item) => String(item.id)}
        ListHeaderComponent={
          <View>
            <View style={styles.head}>
              <PageTitle title={name} style={styles.title} />
              {trait && (
                <TraitResult trait={trait} name={name} definition={definition} onExplain={() => setExplained(true)} />
              )}
            </View>
            {detail.hasFailed && !trait && <TryAgain onPress={detail.reload} />}
            {trait && (
              <TraitAbout
                trait={trait}
                name={name}
                customer={customer}
                parent={parent}
                isExpanded={isExpanded}
                onExpand={() => setExpanded(true)}
                hasOthers={others.rows.length > 0}
              />
            )}
          </View>
        }
        ListFooterComponent={trait ? <ListEnd {...others} /> : undefined}
        onEndReached={others.loadMore}
        onEndReachedThreshold={0.6}
        style={trait && styles.ground}
        testID="trait"
      />
      <ModalTraitDefinition
        showModal={isExplained}
        closeModalDefinition={() => setExplained(false)}
        definition={definition}
        categoryName={name}
      />
      {detail.isLoading && <LoadingComponent />}
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  // What follows the page's text lies on it
  ground: { backgroundColor: Colors.azure },
  head: { paddingHorizontal: percentOfWidth(5), backgroundColor: Colors.white },
  title: { marginBottom: 0 },
  other: { paddingHorizontal: percentOfWidth(5) },
});
