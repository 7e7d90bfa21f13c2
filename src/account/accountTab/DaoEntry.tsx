import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useAppSelector } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Fonts } from '../../foundation/theme/Fonts';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';

export default function DaoEntry() {
  const { t } = useTexts();
  const userId = useAppSelector(({ userprofile }) => userprofile.userprofile.id);
  return (
    <View style={styles.band}>
      <Touchable
        style={styles.row}
        onPress={() => NavigationHelper.navigate('VelunorMyDAOScreen')}
        eventName={AnalyticTracking.VelunorDAO.CLICK_VELUNOR_DAO_SCREEN}
        eventParams={getEvenTrackingParamsDao({ user_id: userId ?? '' })}
      >
        <View style={styles.texts}>
          <View style={styles.title}>
            <Text>{t('velunor_dao.velunor_dao')}</Text>
            <View style={styles.badge}>
              <Text style={styles.badgeLabel}>{t('velunor_dao.new')}</Text>
            </View>
          </View>
          <Text style={styles.note}>{t('velunor_dao.join_contribute')}</Text>
        </View>
        <Image source={Images.IC_ARROW} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingVertical: 8, backgroundColor: Colors.azure },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    paddingVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: Colors.white,
  },
  texts: { flex: 1, marginRight: 12 },
  title: { flexDirection: 'row', alignItems: 'center' },
  badge: { marginLeft: 8, paddingHorizontal: 6, borderRadius: 4, backgroundColor: Colors.red },
  badgeLabel: { color: Colors.white, fontSize: scale(11), fontFamily: Fonts.SEMI_BOLD_FONT },
  note: { marginTop: 2, fontSize: scale(14), color: Colors.colorGray },
});
