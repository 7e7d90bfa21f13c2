import { type ComponentRef, useEffect, useRef } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import CardLayer from '../../../components/layers/CardLayer';
import { useNearEnd } from '../../../components/lists/useNearEnd';
import PhenotypeRow from '../../../components/rows/PhenotypeRow';
import { type PhenotypeEntry, phenotypeIcon, phenotypeName } from '../../../core/reports/phenotypes';
import type { TraitIcon } from '../../../core/reports/records';
import { usePhenotypeRows } from '../../../core/reports/usePhenotypeRows';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Images } from '../../../foundation/theme/Images';
import { percentOfHeight, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import DefinitionPhenotypeContent from './DefinitionPhenotypeContent';
import { useDefinition } from './useDefinition';

interface Props {
  /** The trait that is explained. */
  definition: PhenotypeEntry;
  setDefinition: (entry: PhenotypeEntry) => void;
  iconTraits: readonly TraitIcon[];
  appLanguage: string;
  closeModalDefinition: () => void;
}

const ADDING_MS = 500;
const SHUFFLE_MS = 200;

/** Explains a trait, and offers others below. */
export default function ModalDefinition(props: Props) {
  const { definition, setDefinition, iconTraits, appLanguage, closeModalDefinition } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const explained = useDefinition(definition.score_mapper_id);
  const { rows, isAdding, addRows, shuffle } = usePhenotypeRows(ADDING_MS);
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const shuffling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const nearEnd = useNearEnd(addRows);
  useEffect(() => () => clearTimeout(shuffling.current), []);

  const pick = (entry: PhenotypeEntry) => {
    setDefinition(entry);
    list.current?.scrollTo({ y: 0, animated: false });
    clearTimeout(shuffling.current);
    shuffling.current = setTimeout(shuffle, SHUFFLE_MS);
  };
  const name = phenotypeName(definition, appLanguage) || definition.name_en;
  const others = rows.filter(({ score_mapper_id }) => score_mapper_id !== definition.score_mapper_id);

  return (
    <CardLayer onClose={closeModalDefinition} style={styles.card} testID="definition">
      <ScrollView ref={list} contentContainerStyle={styles.content} {...nearEnd}>
        <DefinitionPhenotypeContent categoryName={name} {...explained} />
        <Text style={[Fonts.text18Semi, styles.others]}>{t('homepage.other_traits')}</Text>
        {others.map((entry, index) => (
          <PhenotypeRow
            key={index}
            item={entry}
            icon={phenotypeIcon(entry, iconTraits)}
            index={index}
            appLanguage={appLanguage}
            onPressItem={pick}
          />
        ))}
        {isAdding && <Image source={Images.LOADING_SPINNER_GIF} style={styles.spinner} />}
      </ScrollView>
    </CardLayer>
  );
}

const styles = StyleSheet.create({
  card: { maxHeight: percentOfHeight(70) },
  content: { padding: 20 },
  others: { marginTop: scale(10), marginBottom: scale(12) },
  spinner: { width: 40, height: 40, alignSelf: 'center' },
});
