import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { copyText } from '../../components/copy/copyText';
import Dialog from '../../components/dialog/Dialog';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import CardLayer from '../../components/layers/CardLayer';
import LayerTitle from '../../components/layers/LayerTitle';
import { useNow } from '../../components/useNow';
import { isToday } from '../../core/booking/isToday';
import { slotOf } from '../../core/booking/slotOf';
import { useSlotTexts } from '../../core/booking/slotText';
import { useAppSelector } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { meetingType } from '../../foundation/constants/booking';
import { urlFormat } from '../../foundation/formats/addresses';
import { arrayFormat } from '../../foundation/formats/lists';
import { useFormats } from '../../foundation/formats/useFormats';
import { capitalizeWords } from '../../foundation/formats/words';
import { logEvent } from '../../foundation/logEvent';
import { Language } from '../../foundation/texts/i18n';
import { useLanguage } from '../../foundation/texts/perLanguage';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { openExternal } from '../../platform/openExternal';
import { callLine } from '../cards/consultationTexts';
import { FactBlock, PeopleBlock } from '../cards/SessionFacts';
import StatusPill from './StatusPill';
import { isToCome, type ListedSession, meetLink } from './sessionDetailRules';
import { hasEnded } from './statusLooks';
import { useSessionDetail } from './useSessionDetail';

const { booking } = AnalyticTracking;

interface Props {
  session: ListedSession;
  isOpen: boolean;
  onClose: () => void;
}

/** All about one session. One that is still to come can be moved or cancelled from here. */
export default function SessionDetail({ session, isOpen, onClose }: Props) {
  const { t } = useTexts();
  const now = useNow(isOpen);
  const actions = useSessionDetail(session, onClose);

  const eventParams = { session: session.id };
  const closeQuestion = () => {
    actions.hideQuestion();
    logEvent(`V1_${booking.CLICK_HIDE_MODAL_CANCEL_SESSION}`);
  };
  const wayOut = { onPress: actions.hideQuestion, eventName: booking.CLICK_HIDE_MODAL_CANCEL_SESSION };

  return (
    <>
      <CardLayer isOpen={isOpen} onClose={onClose} style={styles.card} testID="session-detail">
        <ScrollView style={styles.scroll} showsVerticalScrollIndicator={false}>
          <Head session={session} today={now} />
          <PeopleBlock people={session.is_family ? arrayFormat(session.family_members) : [session]} />
          <Channel session={session} close={onClose} />
        </ScrollView>
        {isToCome(session, now) && (
          <View style={styles.actions}>
            <Touchable
              style={styles.reschedule}
              onPress={actions.reschedule}
              eventName={booking.CLICK_RESCHEDULE_SESSION}
              eventParams={eventParams}
              testID="reschedule"
            >
              <ActionWords icon={Images.IC_EDIT} colour={Colors.janitor} text={t('booking.reschedule')} />
            </Touchable>
            <Touchable
              style={styles.cancel}
              onPress={actions.ask}
              eventName={booking.CLICK_SHOW_MODAL_CANCEL_SESSION}
              eventParams={eventParams}
              testID="cancel-session"
            >
              <ActionWords icon={Images.ic_close} colour={Colors.brickRed} text={t('booking.cancel_session')} />
            </Touchable>
          </View>
        )}
      </CardLayer>
      {isOpen && (
        <Dialog
          isOpen={actions.isAsking}
          title={t(actions.isChangeable ? 'booking.sure_cancel_session' : 'booking.cannot_cancel_session')}
          onClose={closeQuestion}
          testID="cancel-question"
          buttons={
            actions.isChangeable
              ? [
                  {
                    title: t('yes'),
                    kind: 'outline',
                    preCheckInternet: true,
                    loading: actions.isCancelling,
                    onPress: actions.cancel,
                    eventName: booking.CLICK_CANCEL_SESSION,
                    eventParams,
                  },
                  { title: t('no'), ...wayOut },
                ]
              : [{ title: t('ok'), ...wayOut }]
          }
        />
      )}
    </>
  );
}

function ActionWords({ icon, colour, text }: { icon: ImageSourcePropType; colour: string; text: string }) {
  const { Fonts } = useTheme();
  return (
    <>
      <Image source={icon} tintColor={colour} style={styles.actionIcon} resizeMode="contain" alt="" />
      <Text style={[Fonts.text16Semi, { color: colour }]}>{text}</Text>
    </>
  );
}

function Head({ session, today }: { session: ListedSession; today: Date }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { dateFormat } = useFormats();
  const { slotText } = useSlotTexts();
  const isVietnamese = useLanguage() === Language.VN;
  const day = capitalizeWords(dateFormat(session.scheduled_at, isVietnamese ? 'dddd, D MMM' : 'dddd, MMM D'));
  return (
    <FactBlock icon={Images.IC_BK_CALENDAR} isFirst>
      <LayerTitle style={Fonts.text18Semi}>
        {t(session.is_family ? 'booking.family_session_2' : 'booking.consultation_session_2')}
      </LayerTitle>
      <Text style={isToday(session, today) ? [Fonts.text14Semi, styles.today] : [Fonts.text14, Fonts.textDavyGrey]}>
        {`${day} - ${slotText(slotOf(session))}`}
      </Text>
      {hasEnded(session.status) && (
        <View style={styles.status}>
          <StatusPill status={session.status} />
        </View>
      )}
    </FactBlock>
  );
}

function Channel({ session, close }: { session: ListedSession; close: () => void }) {
  const { Fonts } = useTheme();
  const { t } = useTexts();
  const ownPhone = useAppSelector((state) => state.userprofile.userprofile.phone);
  const { name, text, meeting_type } = session.consultation_method ?? {};
  const isByPhone = meeting_type === meetingType.online;
  const listener = callLine(session, ownPhone);
  const link = meetLink(session);

  return (
    <FactBlock icon={isByPhone ? Images.IC_BK_PHONE : Images.IC_BK_MEET}>
      <Text style={Fonts.text16Semi}>{name}</Text>
      {Boolean(text) && <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{text}</Text>}
      {isByPhone && (
        <Text style={[Fonts.text14, styles.number]}>
          {Boolean(listener.name) && `${listener.name}: `}
          <Text style={Fonts.text14Semi}>{listener.phone || '–'}</Text>
        </Text>
      )}
      {link && (
        <View style={styles.link}>
          <Touchable style={styles.address} onPress={() => openExternal(urlFormat(link))} accessibilityRole="link">
            <Text nOfLines={1} style={[Fonts.text14, { color: Colors.janitor }]}>
              {link}
            </Text>
          </Touchable>
          <Touchable
            style={styles.copy}
            onPress={() => {
              close();
              copyText(link);
            }}
            accessibilityLabel={`${t('copy')}: ${link}`}
          >
            <Image source={Images.COPY_ICON} style={styles.copyIcon} resizeMode="contain" alt="" />
          </Touchable>
        </View>
      )}
    </FactBlock>
  );
}

const styles = StyleSheet.create({
  card: { padding: scale(20) },
  scroll: { flexGrow: 0, flexShrink: 1 },
  today: { color: Colors.janitor },
  status: { alignItems: 'flex-start' },
  number: { marginTop: scale(4) },
  link: { flexDirection: 'row', alignItems: 'center' },
  address: { justifyContent: 'center', minHeight: scale(44), maxWidth: percentOfWidth(60), flexShrink: 1 },
  copy: { width: scale(44), height: scale(44), alignItems: 'center', justifyContent: 'center' },
  copyIcon: { width: scale(20), height: scale(20) },
  actions: { marginTop: scale(4) },
  reschedule: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: scale(50),
    borderWidth: 1,
    borderColor: Colors.lightBlue,
    borderRadius: scale(5),
  },
  cancel: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: scale(48), marginTop: 8 },
  actionIcon: { width: scale(16), height: scale(16), marginRight: scale(10) },
});
