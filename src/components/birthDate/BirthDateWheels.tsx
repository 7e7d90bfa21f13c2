/*
 * Holds a chosen day in state and shows it as three wheels whose rows depend on one another. A
 * turned wheel reports a position, which becomes a number, and the whole date is then fitted to
 * the calendar before it is stored. The parent hears of the choice only when the confirm button is
 * pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '../../foundation/texts/keys';
import { monthNames } from '../../foundation/texts/monthNames';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import { choicesFor, type Day, nearestDay, readDay, today, writeDay } from './days';
import Wheel, { ROW } from './Wheel';

interface Props {
  /** What the day is, for screen readers. */
  label: string;
  /** "DD/MM/YYYY"; the wheels start on today for any other text. */
  value: string | null | undefined;
  /**
   * Gets the chosen day as "DD/MM/YYYY", even if no wheel was turned.
   */
  onConfirm: (value: string) => void;
  onCancel: () => void;
}

const parts = ['day', 'month', 'year'] as const satisfies (keyof Day)[];

const names: Record<keyof Day, TextKey> = { day: 'day1', month: 'month', year: 'year' };

/** Chooses a day from 1930 until today. */
export default function BirthDateWheels({ label, value, onConfirm, onCancel }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  // Taken once, so the last day that can be chosen stays the same while the wheels are mounted,
  // even past midnight.
  const [last] = useState(today);
  // `value` is read at the first render only; later changes to it don't move the wheels. Each date
  // stored here has passed through `nearestDay`, so every part is found among its choices and
  // `indexOf` below gives a real position.
  const [chosen, setChosen] = useState(() => nearestDay(readDay(value) ?? last, last));
  // Worked out anew for each chosen date: turning from January 31 to February 2023 leaves 28 rows
  // in the day wheel and sets the day to 28.
  const choices = choicesFor(chosen, last);
  const nameOf = (part: keyof Day, number: number) => {
    // The names are counted from 0 and months from 1. Days, years and a month without a name show
    // their number.
    const month = part === 'month' && monthNames[number - 1];
    return month ? t(month) : String(number);
  };

  // The band comes before the wheels so that it lies behind their text. The pale covers come after
  // them and let touches through, so the rows beneath can still be pressed and turned.
  return (
    <View style={styles.content}>
      <View style={styles.wheels}>
        <View style={styles.band} />
        {parts.map((part) => (
          <Wheel
            key={part}
            label={`${label}, ${t(names[part])}`}
            rows={choices[part].map((number) => nameOf(part, number))}
            selected={choices[part].indexOf(chosen[part])}
            onSelect={(position) =>
              setChosen((former) => nearestDay({ ...former, [part]: choices[part][position] ?? former[part] }, last))
            }
            testID={`wheel-${part}`}
          />
        ))}
        <View style={[styles.pale, styles.above]} pointerEvents="none" />
        <View style={[styles.pale, styles.below]} pointerEvents="none" />
      </View>
      <View style={styles.buttons}>
        <Touchable style={[Common.button.buttonOutline, styles.button]} onPress={onCancel}>
          <Text style={[Fonts.text16Semi, Fonts.textlightBlue]}>{t('cancel')}</Text>
        </Touchable>
        <Touchable
          style={[Common.button.buttonBottom, styles.button]}
          onPress={() => onConfirm(writeDay(chosen))}
          testID="confirm-date"
        >
          <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('homepage.confirm')}</Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The band and the covers assume two rows above and two below the middle one, as in `Wheel`: five
 * rows high, with the band on the third. If that number changes there, the `ROW * 2` here must
 * change too.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: Dimens.tabBarPaddingBottom + 20 },
  wheels: { flexDirection: 'row' },
  band: {
    position: 'absolute',
    top: ROW * 2,
    left: 0,
    right: 0,
    height: ROW,
    borderRadius: 8,
    backgroundColor: Colors.whiteSmoke,
  },
  pale: { position: 'absolute', left: 0, right: 0, height: ROW * 2, backgroundColor: 'rgba(255,255,255,0.65)' },
  above: { top: 0 },
  below: { bottom: 0 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 20 },
  button: { flex: 1 },
});
