import { StyleSheet, View } from 'react-native';
import SvgIcon from '../../components/elements/SvgIcon';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import type { DaoProject } from '../../core/dao/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { openExternal } from '../../platform/openExternal';
import { contributed } from '../members/MembersView';

/** What the user has contributed to the project. */
export default function YourContributionView({ daoDetail }: { daoDetail: DaoProject }) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const { dateFormat } = useFormats();
  const { my_contribution: own } = daoDetail;
  if (!own) return null;
  const { transaction_explorer_link: link, token_receipt_address: address } = own;
  return (
    <View testID="your-contribution">
      <View style={[styles.band, Common.backgroundAzure]} />
      <View style={styles.part}>
        <Text role="heading" aria-level={2} style={[Fonts.text18Semi, styles.heading]}>
          {t('velunor_dao.your_contribution')}
        </Text>
        <View style={styles.person}>
          <View style={styles.disc}>
            <SvgIcon name="dao_your_profile" width={scale(28)} />
          </View>
          <Text nOfLines={2} style={[Fonts.text16Semi, styles.value]}>
            {own.member?.name}
          </Text>
        </View>
        <Fact label={t('velunor_dao.role')} value={own.role?.name} isBold />
        <Fact label={t('velunor_dao.amount')} value={contributed(own)} isBold />
        <Fact label={t('velunor_dao.time')} value={dateFormat(own.created_at, 'HH:mm DD/MM/YY')} />
        {Boolean(address) && <Fact label={t('velunor_dao.doru_address')} value={address} />}
        {Boolean(link) && (
          <View style={styles.fact}>
            <Text style={[Fonts.text14, Fonts.textDimGray, styles.label]}>
              {t('velunor_dao.transaction_explorer_link')}
            </Text>
            <Touchable
              style={[styles.value, styles.linkArea]}
              onPress={() => link && openExternal(link)}
              role="link"
              eventName={AnalyticTracking.VelunorDAO.OPEN_TRANSACTION_EXPLORER_LINK}
              eventParams={getEvenTrackingParamsDao({ from: 'Dao Detail Screen', project_id: daoDetail.id })}
            >
              <Text nOfLines={2} style={[Fonts.text14, styles.link]}>
                {link}
              </Text>
            </Touchable>
          </View>
        )}
      </View>
    </View>
  );
}

function Fact({ label, value, isBold = false }: { label: string; value?: string; isBold?: boolean }) {
  const { Fonts } = useTheme();
  return (
    <View style={styles.fact}>
      <Text style={[Fonts.text14, Fonts.textDimGray, styles.label]}>{label}</Text>
      <Text nOfLines={2} style={[isBold ? Fonts.text14Semi : Fonts.text14, styles.value]}>
        {value}
      </Text>
    </View>
  );
}

const DISC = scale(48);

const styles = StyleSheet.create({
  band: { height: scale(10) },
  part: { paddingHorizontal: percentOfWidth(5), paddingBottom: scale(16) },
  heading: { marginVertical: scale(16) },
  person: { flexDirection: 'row', alignItems: 'center', gap: scale(12), marginBottom: scale(8) },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.whiteSmokeF0,
  },
  fact: { flexDirection: 'row', gap: scale(12), paddingVertical: scale(6) },
  label: { width: scale(120), flexShrink: 0 },
  // A long address breaks anywhere
  value: { flex: 1, minWidth: 0 },
  linkArea: { alignItems: 'flex-start' },
  link: { color: Colors.janitor },
});
