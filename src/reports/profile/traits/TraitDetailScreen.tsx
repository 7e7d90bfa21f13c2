/*
 * Builds the page of one trait as a paged list: the title, the score and the background form the
 * header, and the other traits are the rows. The useTrait hook turns the route's parameters into
 * the trait, its parent, the list and the definition. The definition goes two ways, to TraitResult
 * for a teaser and to the modal for the full text. The link in TraitResult opens the modal through
 * state that this component holds.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import PagedList from '../../../components/lists/PagedList';
import Loaded from '../../../components/loading/Loaded';
import Page from '../../../components/page/Page';
import PageTitle from '../../../components/titles/PageTitle';
import type { RouteParams } from '../../../core/navigation/routes';
import { Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth } from '../../../foundation/theme/sizes';
import TraitItemComponent from '../traitCards/TraitItemComponent';
import { geneBar } from './geneBar';
import ModalTraitDefinition from './ModalTraitDefinition';
import TraitAbout from './TraitAbout';
import TraitResult from './TraitResult';
import { useTrait } from './useTrait';

/** One trait of a person: its score, what was found, and the others of its kind. */
export default function TraitDetailScreen({ route }: NativeStackScreenProps<RouteParams, 'TraitDetailScreen'>) {
  const { customer } = route.params;
  const { id, name, page, parent, others, definition } = useTrait(route.params);
  // Held here because the button that sets it lies deep in the list's header, while the modal is
  // rendered beside the page, outside the list.
  const [isExplained, setExplained] = useState(false);
  // Removes the shown trait from its own list of others. With trait 301 open and rows 301 and 310,
  // only 310 remains, and hasOthers is true; with 301 alone, no heading for others appears.
  const further = others.rows.filter((other) => other.id !== page.content?.id);

  // The title stands outside Loaded, so it shows whatever the state of the record. The key on the
  // list remounts the header as well, which resets state held in it, such as the unfolded findings
  // in TraitAbout.
  return (
    <>
      <Page bar={geneBar(customer?.name)} hasList>
        <PagedList
          // Another trait takes the place of the former one, and begins at its top
          key={id}
          list={others}
          rows={further}
          keyOf={(trait) => trait.id}
          renderRow={(trait) => (
            <View style={styles.other}>
              <TraitItemComponent trait={trait} customer={customer} />
            </View>
          )}
          header={
            <>
              <PageTitle title={name} style={styles.title} />
              <Loaded page={page}>
                {(trait) => (
                  <>
                    <View style={styles.result}>
                      <TraitResult
                        trait={trait}
                        name={name}
                        definition={definition}
                        onExplain={() => setExplained(true)}
                      />
                    </View>
                    <TraitAbout
                      trait={trait}
                      name={name}
                      customer={customer}
                      parent={parent}
                      hasOthers={further.length > 0}
                    />
                  </>
                )}
              </Loaded>
            </>
          }
          loading={<View />}
          toEdge
          style={page.content && styles.ground}
          testID="trait"
        />
      </Page>
      <ModalTraitDefinition
        showModal={isExplained}
        closeModalDefinition={() => setExplained(false)}
        definition={definition}
        categoryName={name}
      />
    </>
  );
}

/**
 * The title, the result and the rows share this padding; TraitAbout is left unwrapped because it
 * sets the same padding on its own bands.
 */
const side = { paddingHorizontal: percentOfWidth(5) };

const styles = StyleSheet.create({
  // What follows the page's text lies on it
  ground: { backgroundColor: Colors.azure },
  title: { ...side, marginTop: 0, marginBottom: 0, backgroundColor: Colors.white },
  result: { ...side, backgroundColor: Colors.white },
  other: side,
});
