import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Picture from '../../components/pictures/Picture';
import { useSurveys } from '../../core/content/loads';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useAppSelector, useCanAccessFeature } from '../../core/store/hooks';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { device } from '../../platform/device';
import RaisedCard from '../cardParts/RaisedCard';
import { isNewHome, isWaiting } from '../homePage/conditions';
import { getSurveyToShow } from '../survey/surveyRules';

/** Invites to a survey that the service has for this user. */
export default function SurveyCard() {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const survey = getSurveyToShow(useSurveys().content ?? []);
  const isNew = useAppSelector(isNewHome);
  const isWaitingForReport = useAppSelector(isWaiting);
  const hasCorporatePages = useCanAccessFeature(USER_PEMISSION.ACCESS_ENTERPRISE_FOCUS_UX);
  const isCorporate = useAppSelector(({ userprofile }) =>
    Boolean(userprofile.userprofile.corporate_ref_code?.corporation?.allow_user_to_view_custom_info),
  );

  if (!survey || (isCorporate && hasCorporatePages)) return null;
  const [below, belowOnOldHome] = device.os === 'android' ? [30, 50] : [25, 40];
  return (
    <RaisedCard
      width={percentOfWidth(89.33)}
      style={[
        styles.card,
        { marginBottom: scale(isNew ? below : belowOnOldHome) },
        isNew && isWaitingForReport && styles.firstCard,
      ]}
    >
      <View style={styles.row}>
        <View style={styles.words}>
          <View style={styles.heading}>
            <Text style={[Fonts.text14, Fonts.textDardGray]}>{t('survey.survey')}</Text>
          </View>
          <View style={styles.side}>
            <Text nOfLines={2} style={[Fonts.text18Semi, styles.name]}>
              {survey.name}
            </Text>
            <Touchable
              style={[Common.button.buttonBottom, styles.button]}
              onPress={() => NavigationHelper.navigate('SurveyScreen')}
            >
              <Text style={[Fonts.text14Semi, Fonts.textWhite]}>{t('survey.enter_survey')}</Text>
            </Touchable>
          </View>
        </View>
        <Picture source={survey.icon || Images.IC_CARD_SURVEY_HOMEPAGE} style={styles.picture} contentFit="contain" />
      </View>
    </RaisedCard>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: percentOfWidth(5.33) },
  firstCard: { marginTop: scale(30) },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: scale(15) },
  words: { flex: 1 },
  heading: { borderLeftWidth: 3, borderLeftColor: Colors.lightBlue, paddingLeft: scale(15) - 3 },
  side: { paddingLeft: scale(15), alignItems: 'flex-start' },
  name: { marginTop: scale(8), marginBottom: scale(12) },
  button: { height: scale(36), paddingHorizontal: scale(20) },
  picture: { width: scale(102), height: scale(110), marginHorizontal: scale(15) },
});
