/*
 * Shows the booking once more before it is sent: persons and reports, then the channel with the
 * number to call, then day and time. The wizard's phase is the single source for whether the sheet
 * is open; an effect passes it on to the sheet through a ref. The sheet decides nothing itself:
 * the button calls `onBook`, and dismissing it calls `onClose`, which is expected to change the
 * phase.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import Sheet from '../../components/sheet/Sheet';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { useSlotTexts } from '../../core/booking/slotText';
import type { LiteCustomer } from '../../core/profiles/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { meetingType } from '../../foundation/constants/booking';
import { useFormats } from '../../foundation/formats/useFormats';
import { capitalizeWords } from '../../foundation/formats/words';
import { Language } from '../../foundation/texts/i18n';
import { useLanguage } from '../../foundation/texts/perLanguage';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { writtenNumber } from '../cards/consultationTexts';
import { ReportWithLength } from '../reportChoice/ReportLine';
import DoneMark from '../wizard/DoneMark';
import { planOf } from './freeRequests';
import { chosenReports, type FreeWizard } from './freeWizard';

interface Props {
  wizard: FreeWizard;
  listener: LiteCustomer | undefined;
  onBook: () => void;
  onClose: () => void;
}

/**
 * One fact behind a check mark, with a line above it unless it is the first.
 */
function Block({ isFirst = false, children }: { isFirst?: boolean; children: ReactNode }) {
  // The mark stands 2 below the top of the text. Under a line the text moves down by 16, so the
  // mark's margin becomes 2 + 16 = 18; the later style in the array wins.
  return (
    <View style={styles.block}>
      <DoneMark style={[styles.mark, !isFirst && styles.belowLine]} />
      <View style={[styles.facts, !isFirst && styles.line]}>{children}</View>
    </View>
  );
}

/** What is about to be booked: people, channel and time. */
export default function ConfirmationSheet({ wizard, listener, onBook, onClose }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { dateTimestamp } = useFormats();
  const { slotText, zoneMark } = useSlotTexts();
  const isVietnamese = useLanguage() === Language.VN;
  const sheet = useRef<SheetHandle>(null);
  const isOpen = wizard.phase === 'confirming';
  // The sheet opens and closes by calls on its handle and not by a prop. The effect runs after
  // rendering, when the ref is set, and again only when `isOpen` changes.
  useEffect(() => {
    if (isOpen) sheet.current?.open();
    else sheet.current?.close();
  }, [isOpen]);

  const { slot, channel, isFamily, isForQuestions, moved } = wizard;
  // A session being moved keeps its own listener, even if that is nobody: then no number is shown,
  // and the one chosen on the page isn't put in its place.
  const called = moved ? moved.customer_listen_consultation : listener;
  // Family or not, the persons are taken from the plan, so this list follows whatever `planOf`
  // makes of the wizard.
  const people = planOf(wizard).people.map(({ customer }) => customer);

  // The sheet is rendered in all phases, so slot and channel may still be missing here. `onClose`
  // is passed on only while confirming: a close that follows from a change of phase finds `isOpen`
  // false and isn't reported as the user's. Reports are listed for a booking that isn't a
  // family's.
  return (
    <Sheet
      ref={sheet}
      title={t('booking.booking_detail')}
      titleStyle={Fonts.text20Bold}
      onClose={() => isOpen && onClose()}
      contentStyle={styles.content}
      testID="confirm-booking"
      footer={
        <Button
          title={t('booking.book')}
          preCheckInternet
          onPress={onBook}
          eventName={AnalyticTracking.booking.CLICK_CONFIRM_CONSULTATION_BOOKING}
          testID="book"
        />
      }
    >
      <Block isFirst>
        {people.map((person, index) => (
          <View key={index} style={index > 0 && styles.nextPerson}>
            <Text nOfLines={1} style={Fonts.text16Semi}>
              {person?.name}
            </Text>
            {Boolean(person?.tessaron_id) && (
              <Text style={[Fonts.text14, Fonts.textDimGray]}>{person?.tessaron_id}</Text>
            )}
          </View>
        ))}
        {!isFamily &&
          chosenReports(wizard).map((report) => (
            <ReportWithLength key={report.id} report={report} isForQuestions={isForQuestions} />
          ))}
      </Block>
      <Block>
        <Text style={Fonts.text16Semi}>{channel?.name}</Text>
        {Boolean(channel?.text) && <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{channel?.text}</Text>}
        {channel?.meeting_type === meetingType.online && called && (
          <Text style={Fonts.text14}>
            <Text style={Fonts.text14Semi}>{called.name}</Text>
            {`: ${writtenNumber(called)}`}
          </Text>
        )}
      </Block>
      {slot && (
        <Block>
          <Text style={Fonts.text16Semi}>
            {capitalizeWords(dateTimestamp(slot[0], isVietnamese ? 'DD MMMM YYYY' : 'MMMM D, YYYY'))}
          </Text>
          <Text style={Fonts.text16}>{slotText(slot) + zoneMark(slot[0])}</Text>
        </Block>
      )}
    </Sheet>
  );
}

/**
 * Five percent of the screen's width on either side.
 */
const SIDE = percentOfWidth(5);

const styles = StyleSheet.create({
  content: { paddingHorizontal: SIDE },
  block: { flexDirection: 'row' },
  mark: { marginTop: scale(2), marginRight: scale(14) },
  belowLine: { marginTop: scale(18) },
  facts: { flex: 1, gap: scale(4), paddingBottom: scale(16) },
  line: { paddingTop: scale(16), borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  nextPerson: { marginTop: scale(8) },
});
