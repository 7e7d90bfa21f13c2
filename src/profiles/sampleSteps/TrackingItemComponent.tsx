/*
 * Draws one step as a row of date badge, line mark and card. The step's tense, worked out from its
 * index and all the steps, picks the words, the colours and whether the card can be closed.
 * Opening a card, or mounting the current one, starts a timer that scrolls the shared list until
 * the card is in the middle. A closed card shows just the name; an open one adds the pictures and
 * the description.
 */
import { type RefObject, useEffect, useState } from 'react';
import { type FlatList, Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Carousel from '../../components/lists/Carousel';
import Picture from '../../components/pictures/Picture';
import type { GeneTestState } from '../../core/profiles/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { useReducedMotion } from '../../platform/assistance/useAssistance';
import DateBadge, { BADGE } from './DateBadge';
import StepMark from './StepMark';
import { currentPlace, dayOfStep, picturesOf, tenseOf, wordsOf } from './stepRules';

interface Props {
  item: GeneTestState;
  index: number;
  /** All steps: where the sample is follows from them. */
  dataTracking: readonly GeneTestState[];
  /** How many there are. */
  lastItem: number;
  /** The tested person, for whom the pictures are drawn. */
  geneTestFirst: { gender?: number };
  /** Brings an opened card to the middle. */
  refFlatList: RefObject<FlatList | null>;
}

/** Milliseconds until an opened card has its height. */
const SETTLED = 500;

/** One step of a sample: a card that opens, with the day beside it. The current one is open. */
export default function TrackingItemComponent(props: Props) {
  const { item, index, dataTracking, lastItem, geneTestFirst, refFlatList } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const isStill = useReducedMotion();
  // With three steps of which the first two are active, the current place is 1: index 0 is past, 1
  // present and 2 future. If none is active the place is -1, and all of them are future.
  const tense = tenseOf(index, currentPlace(dataTracking));
  const isCurrent = tense === 'present';
  const isLast = index === lastItem - 1;
  const hasFailed = item.is_failed_state === true;
  // React takes this starting value on the first render only; after that just `toggle` changes it.
  const [isOpen, setOpen] = useState(isCurrent);
  // Counts openings rather than repeating `isOpen`: closing leaves the number alone and so doesn't
  // scroll, while a second opening takes it from 1 to 2 and runs the effect again.
  const [opened, setOpened] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useEffect(() => {
    // A card that is not current and was never opened must not scroll, or each row would pull the
    // list to itself when it mounts.
    if (!isCurrent && !opened) return;
    // The wait matters because the middle depends on the card's height. A position of 0.5 centres
    // the row, and with reduced motion the list jumps instead of gliding.
    const timer = setTimeout(
      () => refFlatList.current?.scrollToIndex({ index, viewPosition: 0.5, animated: !isStill }),
      SETTLED,
    );
    // Drops a scroll that is still pending when the row unmounts or a new opening starts its own.
    return () => clearTimeout(timer);
  }, [isCurrent, opened]);

  const toggle = () => {
    // Counted only on the way from closed to open, before the state flips.
    if (!isOpen) setOpened(opened + 1);
    setOpen(!isOpen);
  };
  // The same step has a name and a description for each tense; a missing one becomes an empty
  // text.
  const { name, description } = wordsOf(item, tense);
  const shadow = { shadowColor: hasFailed ? Colors.crimsonColor : Colors.greenApple };

  // The current card gets no press handler and no expanded state, as it can't be closed. In the
  // others the same area closes the card again. The pictures lie outside it, so a touch on them
  // doesn't close anything.
  return (
    <View style={styles.row} {...(isCurrent && { 'aria-current': 'step' })}>
      <DateBadge date={dayOfStep(item, isLast)} isCurrent={isCurrent} hasFailed={hasFailed} />
      <StepMark tense={tense} hasFailed={hasFailed} isFirst={index === 0} isLast={isLast} height={BADGE} />
      <View style={[styles.card, shadow]}>
        {isOpen ? (
          <View style={styles.opened}>
            <StepPictures pictures={picturesOf(item, Number(geneTestFirst.gender))} />
            <Touchable
              style={[
                styles.words,
                isCurrent && { backgroundColor: hasFailed ? Colors.crimsonColor : Colors.lightBlue },
              ]}
              onPress={isCurrent ? undefined : toggle}
              aria-expanded={isCurrent ? undefined : true}
            >
              <View style={styles.title}>
                <Text style={[Fonts.text18Semi, styles.name, isCurrent && Fonts.textWhite]}>{name}</Text>
                {!isCurrent && <Image source={Images.IC_COLLAPSE_UP} />}
              </View>
              <Text style={[Fonts.text14, isCurrent ? Fonts.textWhite : Fonts.textDavyGrey]}>{description}</Text>
            </Touchable>
          </View>
        ) : (
          <Touchable style={styles.closed} onPress={toggle} aria-expanded={false} accessibilityHint={t('learn_more')}>
            <Text style={[Fonts.text16, styles.name, tense === 'future' && Fonts.textDimGray]}>{name}</Text>
            <Image source={Images.IC_COLLAPSE_DOWN} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * Card, carousel and picture share this width, so that one picture fills exactly one turn of the
 * carousel.
 */
const CARD = percentOfWidth(72);
/**
 * Milliseconds that a picture stays before the next one comes.
 */
const TURN = 5000;

/**
 * Gives nothing to draw for an empty list. That is also the case with an unknown gender:
 * `Number(undefined)` is NaN, which equals no picture's role.
 */
const StepPictures = ({ pictures }: { pictures: readonly string[] }) =>
  pictures.length > 0 && (
    <Carousel
      items={pictures}
      width={CARD}
      loop
      autoplay={TURN}
      renderItem={(picture) => <Picture source={picture} style={styles.picture} contentFit="fill" />}
    />
  );

/**
 * Used twice: the opened content clips itself to the card's corners, because clipping on the card
 * itself would cut off its shadow on iOS.
 */
const CORNER = scale(8);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingLeft: scale(12), paddingRight: scale(16) },
  card: {
    width: CARD,
    marginBottom: scale(16),
    borderRadius: CORNER,
    backgroundColor: Colors.white,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 5,
    elevation: 2,
  },
  closed: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: BADGE,
    paddingHorizontal: scale(16),
    paddingVertical: scale(8),
  },
  opened: { borderRadius: CORNER, overflow: 'hidden' },
  words: { padding: scale(16), backgroundColor: Colors.white },
  title: { flexDirection: 'row', alignItems: 'center', marginBottom: scale(4) },
  name: { flex: 1 },
  picture: { width: CARD, height: scale(152) },
});
