import { NavigationContext } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useContext, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import AuthInput from '../../components/inputs/AuthInput';
import { useForm } from '../../components/inputs/useForm';
import Band from '../../components/page/Band';
import FormPage from '../../components/page/FormPage';
import { projectJoined } from '../../core/dao/confirmed';
import { contributorOf } from '../../core/dao/contributor';
import { getDaoDetail, requestContribution } from '../../core/dao/endpoints';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../core/navigation/routes';
import { bodyOf } from '../../core/request/reply';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { useSendOnce } from '../../core/request/useSendOnce';
import { useAppSelector } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { DaoMemberType } from '../../foundation/constants/wallet';
import { logEvent } from '../../foundation/logEvent';
import { showAlert, showFullModal } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import JoinDAOPopupSuccess from '../contributionPayment/JoinDAOPopupSuccess';
import { requestFaults, requestWords } from './joinRequestRules';

const empty = { name: '', email: '', organization: '' };

/** Asks to be let into a project as an investor or as somebody whom others listen to. */
export default function JoinRequestScreen({
  route: { params },
}: NativeStackScreenProps<RouteParams, 'RequestJoinDaoScreen'>) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { role, daoDetail: project, from } = params;
  const screen = useContext(NavigationContext);
  const profile = useAppSelector(({ userprofile }) => userprofile.userprofile);
  const { run, isBusy } = useOneAtATime();
  const sendOnce = useSendOnce();
  const form = useForm(empty, requestFaults);
  const type = role.role?.type;
  const words = requestWords(type);

  const begin = useEffectEvent(() =>
    logEvent(
      type === DaoMemberType.VENTURE_CAPITAL ? 'V1_VIEWED_JOIN_DAO_AS_VC_SCREEN' : 'V1_VIEWED_JOIN_DAO_AS_KOL_SCREEN',
      getEvenTrackingParamsDao({ from, project_id: project.id }),
    ),
  );
  useEffect(() => begin(), []);

  const send = async ({ name, email, organization }: typeof empty) => {
    const person = {
      name,
      email,
      ...(type === DaoMemberType.KOL ? { media_channel: organization } : { organization }),
    };
    const request = { ...person, ...contributorOf(profile), project_role: role.id };
    const { is, text, earlier } = await sendOnce<unknown, typeof request>({
      sent: request,
      send: () => requestContribution(project.id, request),
      look: async () => {
        const now = bodyOf(await getDaoDetail(project.id));
        return now && (now.has_ongoing_contribution ? {} : null);
      },
    });
    if (is === 'ended') return;
    const hasFailed = is !== 'accepted';
    logEvent(
      `V1_${AnalyticTracking.VelunorDAO.SENT_JOIN_DAO_REQUEST}`,
      getEvenTrackingParamsDao({
        project_id: project.id,
        status: hasFailed ? 'failed' : 'success',
        ...(hasFailed && { message: text }),
        ...person,
        role: words.role,
      }),
    );
    if (!hasFailed || earlier) projectJoined(project.id, { has_ongoing_contribution: true });
    if (hasFailed) return showAlert('', text);
    if (screen?.isFocused()) NavigationHelper.navigate('DaoDetailScreen');
    showFullModal(<JoinDAOPopupSuccess />);
  };

  const fields = [
    { field: 'name', title: 'velunor_dao.name', hint: 'velunor_dao.enter_name' },
    { field: 'email', title: 'email', hint: 'velunor_dao.enter_email' },
    { field: 'organization', title: words.title, hint: words.hint },
  ] as const;

  return (
    <FormPage
      title={words.screenTitle && t(words.screenTitle)}
      bar={{ eventParams: getEvenTrackingParamsDao({ from: words.screen, to: from, project_id: project.id }) }}
      busy={isBusy}
      button={{
        title: t('velunor_dao.request_to_join'),
        onPress: () => form.submit((values) => run(() => send(values))),
        testID: 'send-request',
      }}
    >
      <View style={styles.project}>
        <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{t('velunor_dao.youre_joining')}</Text>
        <Text role="heading" aria-level={2} style={Fonts.text20Semi}>
          {project.title}
        </Text>
      </View>
      <Band />
      <Text role="heading" aria-level={2} style={[Fonts.text20Semi, styles.heading]}>
        {t('velunor_dao.verification_information')}
      </Text>
      <Text style={[Fonts.text16, Fonts.textDavyGrey, styles.note]}>{t('velunor_dao.gene_will_contact')}</Text>
      {fields.map(({ field, title, hint }) => (
        <View key={field} style={styles.field}>
          <Text style={Fonts.text16Semi}>{t(title)}</Text>
          <AuthInput
            form={form}
            field={field}
            wrapInputStyle={styles.box}
            placeholder={t(hint)}
            accessibilityLabel={t(title)}
            keyboardType={field === 'email' ? 'email-address' : 'default'}
            autoCapitalize={field === 'name' ? 'words' : 'none'}
            testID={`input-${field}`}
          />
        </View>
      ))}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  project: { gap: scale(2), paddingTop: scale(8) },
  heading: { marginBottom: scale(8) },
  note: { marginBottom: scale(16), lineHeight: scale(24) },
  field: { marginBottom: scale(8) },
  box: { marginTop: scale(6), paddingHorizontal: 10 },
});
