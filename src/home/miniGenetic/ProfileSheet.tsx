import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Sheet from '../../components/sheet/Sheet';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import type { TrackingProfile } from '../../core/profiles/records';
import type { Id } from '../../foundation/id';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  sheet: Ref<SheetHandle>;
  persons: TrackingProfile[];
  onSelect: (id: Id) => void;
}

/** The others whose profile the card can show. */
export default function ProfileSheet({ sheet, persons, onSelect }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  return (
    <Sheet ref={sheet} maxHeight={80} title={t('genetic_profiles.view_another_profile')} contentStyle={styles.content}>
      {persons.map(({ id, name, tessaron_id }) => (
        <View key={id} style={styles.row}>
          <View style={styles.person}>
            <Text nOfLines={1} style={Fonts.text16Semi}>
              {name}
            </Text>
            <Text style={[Fonts.text12, Fonts.textDardGray]}>{tessaron_id}</Text>
          </View>
          <Touchable
            style={[Common.button.buttonOutline, styles.button]}
            onPress={() => onSelect(id)}
            accessibilityLabel={`${t('select')} ${name}`}
            testID={`select-${id}`}
          >
            <Text style={[Fonts.text14Semi, Fonts.textBlue]}>{t('select')}</Text>
          </Touchable>
        </View>
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 81 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 20,
    paddingVertical: scale(12),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.lightGray,
  },
  person: { flex: 1, marginRight: scale(12) },
  button: { height: scale(36), paddingHorizontal: scale(16) },
});
