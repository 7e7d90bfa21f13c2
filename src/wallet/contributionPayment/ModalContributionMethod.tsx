/*
 * Lets the customer pick one of the payment methods offered for a currency and hands the picked
 * one to the caller. The currency's code drives the request, the reply becomes the rows, and the
 * code of the pressed row is looked up in those rows to find the method that the button passes on.
 * Nothing is paid here. Whoever holds the `ref` opens the sheet, and `onContribute` has to close
 * it.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import RadioButton from '../../components/choices/RadioButton';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Loaded from '../../components/loading/Loaded';
import Picture from '../../components/pictures/Picture';
import Sheet from '../../components/sheet/Sheet';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { getListPaymentMethods } from '../../core/dao/endpoints';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import type { DaoCurrency, DaoPaymentMethod } from '../../core/dao/records';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import type { Id } from '../../foundation/id';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  ref?: Ref<SheetHandle>;
  /** Closes the sheet, too. */
  onContribute: (method: DaoPaymentMethod) => void;
  /**
   * Only its `code` is used, for the request and for the events.
   */
  currency: DaoCurrency;
  project_id: Id;
  /** As typed. */
  amount: string;
}

/**
 * Read once when the module loads: neither event name depends on props.
 */
const { SELECT_CONTRIBUTION_METHOD, CLICK_CONTRIBUTE_NOW } = AnalyticTracking.VelunorDAO;

/** The ways in which a contribution can be paid in its currency. */
export default function ModalContributionMethod({ ref, onContribute, currency, project_id, amount }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { code = '' } = currency;
  // The code is given twice: as the key of what is loaded and as the search term of the request.
  // Both have to change together, or the list of one currency would stand under another.
  const methods = useLoaded(code, async () => bodyOf(await getListPaymentMethods({ search: code })));
  // Holds the code of a method, not the method itself, so the choice survives when the same list
  // is loaded anew with new objects.
  const [choice, choose] = useState<string>();
  // Until there is content, this is an empty list: nothing can be found in it and the button stays
  // disabled.
  const rows = methods.content?.results ?? [];
  // Looked up on every render, so a choice counts only while its method is on offer. With `a`
  // chosen from `a, b`, a new list `b, c` gives undefined: no row is marked and the button is
  // disabled until another is pressed. The codes also serve as keys of the rows, so they must
  // differ.
  const chosen = rows.find((method) => method.code === choice);
  // Shared by both events. A pressed row adds the code of its own method, since `chosen` still
  // holds the earlier choice at that moment.
  const eventParams = { project_id, amount, currency: code };

  return (
    <Sheet
      ref={ref}
      title={t('velunor_dao.contribution_method')}
      contentStyle={styles.content}
      footer={
        <Button
          title={t('velunor_dao.contribute_now')}
          disabled={!chosen}
          preCheckInternet
          onPress={() => chosen && onContribute(chosen)}
          eventName={CLICK_CONTRIBUTE_NOW}
          eventParams={getEvenTrackingParamsDao(eventParams)}
          testID="contribute"
        />
      }
    >
      <Loaded page={methods} isPart>
        {() => (
          <View role="radiogroup" aria-label={t('velunor_dao.contribution_method')}>
            {rows.map((method, index) => (
              <Touchable
                key={method.code}
                style={[styles.row, index > 0 && styles.line]}
                onPress={() => choose(method.code)}
                role="radio"
                aria-checked={method === chosen}
                eventName={SELECT_CONTRIBUTION_METHOD}
                eventParams={getEvenTrackingParamsDao({ ...eventParams, method: method.code })}
                testID={`method-${method.code}`}
              >
                <Picture source={method.icon} style={styles.icon} contentFit="contain" />
                <Text style={[method === chosen ? Fonts.text16Semi : Fonts.text16, styles.name]}>{method.name}</Text>
                <RadioButton isSelect={method === chosen} style={styles.mark} />
              </Touchable>
            ))}
          </View>
        )}
      </Loaded>
    </Sheet>
  );
}

/**
 * `name` takes the room that is left, which keeps the radio marks in one column at the right edge
 * however long the names are.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: percentOfWidth(5), paddingBottom: scale(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(14), minHeight: scale(60) },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  icon: { width: scale(40), height: scale(40) },
  name: { flex: 1 },
  mark: { marginRight: 0 },
});
