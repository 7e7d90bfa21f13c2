import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import InputText from '../../components/inputs/InputText';
import LoadingPicture from '../../components/loading/LoadingPicture';
import TryAgain from '../../components/loading/TryAgain';
import { testSelector } from '../../components/testSelector';
import type { Relationship } from '../../core/profiles/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { nameField } from '../shoppers/nameField';

interface Props {
  /** Of the relationships. */
  isLoading: boolean;
  hasFailed: boolean;
  reload: () => void;
  relationships: readonly Relationship[];
  chosen?: Relationship;
  onChoose: (relationship: Relationship) => void;
  name: string;
  onName: (name: string) => void;
}

/** Who somebody is to the user, and the name. */
export default function PersonForm(props: Props) {
  const { isLoading, hasFailed, reload, relationships, chosen, onChoose, name, onName } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const label = t('cart_and_shop.enter_n_name', {
    value: (chosen?.relation_name || chosen?.name || '').toLowerCase(),
  });
  return (
    <View>
      {isLoading && (
        <View style={styles.waiting}>
          <LoadingPicture size={scale(60)} />
        </View>
      )}
      {hasFailed && <TryAgain isPart onPress={reload} />}
      <View style={styles.choices} role="radiogroup" aria-label={t('cart_and_shop.by_for_whom')}>
        {relationships.map((relationship) => {
          const isChosen = relationship.id === chosen?.id;
          return (
            <Touchable
              key={relationship.id}
              style={[styles.choice, isChosen && styles.chosen]}
              onPress={() => onChoose(relationship)}
              role="radio"
              aria-checked={isChosen}
              eventName={AnalyticTracking.shopV2.SELECT_RELATIONSHIP_SHOPPING_PROFILE}
              eventParams={{ ...relationship }}
              testID={`relationship-${relationship.id}`}
            >
              <Text style={[Fonts.text16, isChosen && styles.chosenWords]}>
                {relationship.relation_name || relationship.short_name || relationship.name}
              </Text>
            </Touchable>
          );
        })}
      </View>
      {chosen && (
        <>
          <Text style={[Fonts.text14, styles.label]}>{label}</Text>
          <InputText
            autoFocus
            value={name}
            onChangeText={onName}
            placeholder={t('cart_and_shop.example_name')}
            accessibilityLabel={label}
            autoCapitalize="words"
            containerStyle={nameField.box}
            style={nameField.text}
            {...testSelector('input-shop-for-name')}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { alignItems: 'center' },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: scale(12) },
  choice: {
    minHeight: scale(44),
    justifyContent: 'center',
    paddingHorizontal: scale(16),
    borderWidth: 1,
    borderColor: Colors.lightGray,
    borderRadius: scale(8),
  },
  chosen: { borderColor: Colors.lightBlue, backgroundColor: Colors.brilliantWhite },
  chosenWords: { color: Colors.janitor },
  label: { marginTop: scale(24), marginBottom: scale(6), color: Colors.dimGray },
});
