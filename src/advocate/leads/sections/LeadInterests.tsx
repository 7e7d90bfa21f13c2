import { StyleSheet, View } from 'react-native';
import Button from '../../../components/elements/Button';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Picture from '../../../components/pictures/Picture';
import type { ShopService } from '../../../core/shop/records';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { capitalizeFirstLetter } from '../../../foundation/formats/words';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

const EVENT = AnalyticTracking.advocate.CLICK_EDIT_SERVICE_OF_INTEREST;

interface Props {
  services: readonly ShopService[];
  notEdit: boolean;
  onEdit: () => void;
}

/** What the lead would like to know more about. */
export default function LeadInterests({ services, notEdit, onEdit }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View style={styles.section} testID="lead-interests">
      <View style={styles.head}>
        <Text role="heading" aria-level={2} style={[Fonts.text20Bold, Fonts.textGray20, styles.words]}>
          {t('services_of_interest')}
        </Text>
        {!notEdit && services.length > 0 && (
          <Touchable style={styles.edit} onPress={onEdit} eventName={EVENT} testID="edit-interests">
            <Text style={[Fonts.text14Semi, styles.link]}>{capitalizeFirstLetter(t('edit'))}</Text>
          </Touchable>
        )}
      </View>
      {services.map(({ id, images, display_name, name }) => (
        <View key={id} style={styles.row}>
          <Picture source={images?.[0]?.thumbnail} style={styles.picture} />
          <Text style={[Fonts.text16Semi, styles.words]}>{display_name || name}</Text>
        </View>
      ))}
      {services.length === 0 && (
        <>
          <Text style={[Fonts.text16, Fonts.textDimGray]}>{t('affiliate.no_service_selected')}</Text>
          {!notEdit && (
            <Button
              kind="outline"
              title={t('affiliate.add_services')}
              onPress={onEdit}
              eventName={EVENT}
              style={styles.add}
              testID="add-interests"
            />
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    marginTop: 10,
    paddingHorizontal: percentOfWidth(5),
    paddingTop: scale(6),
    paddingBottom: scale(24),
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: scale(44) },
  words: { flex: 1 },
  edit: { justifyContent: 'center', minHeight: scale(44), paddingLeft: scale(12) },
  link: { color: themeColors.janitor },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: scale(10), marginBottom: scale(10) },
  picture: {
    width: scale(50),
    height: scale(50),
    marginRight: scale(14),
    borderRadius: 4,
    backgroundColor: Colors.whiteSmoke,
  },
  add: { marginTop: scale(20) },
});
