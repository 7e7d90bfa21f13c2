import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { scoreColor } from '../../../core/reports/scores';
import { gender as Gender } from '../../../foundation/constants/persons';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { readable } from '../../../foundation/theme/readable';
import { percentOfWidth } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { BODY, BUBBLE_HEIGHT, bubbleOf } from './bubble';
import type { ChartLook, ChartModel } from './chartModel';

interface Props extends ChartLook {
  model: ChartModel;
  /** 1 male, 2 female. */
  gender?: number;
  /** On the card of a report: the curve is a bell, not one that only climbs. */
  bellChart?: boolean;
}

const disc = (size: number, colour: string) => ({
  position: 'absolute' as const,
  left: -size / 2,
  top: -size / 2,
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor: colour,
});

/** The person's own score on the curve; nothing when it isn't known. */
export default function ChartCursor({ model, gender, bellChart = true, ...look }: Props) {
  const { Common, Fonts } = useTheme();
  const { score, point, direction } = model;
  if (score === undefined || !point) return null;

  const isSmall = look.isTrait || look.isTraitDetail;
  const colour = scoreColor(score, direction);
  // Dark enough for the white figure on it
  const ground = readable(colour);
  const bubble = look.isReportCard ? undefined : bubbleOf(score, point.y, look);
  // The card around a bell cuts off what runs over its edge
  const isHeld = !isSmall && !look.isRiskScore;
  const x = isHeld ? Math.min(Math.max(point.x, PERSON / 2), model.width - PERSON / 2) : point.x;
  const left = bubble && (isHeld ? Math.min(bubble.left, model.width - x - bubble.width) : bubble.left);
  // Beside a very low point the name of the card stands, so the badge is over it, too
  const isRaised = score < 3 || score > 7 || (look.isRiskScore && !bellChart);
  const aside = isRaised
    ? Math.min(Math.max(x, BADGE.width / 2), model.width - BADGE.width / 2) - x
    : percentOfWidth(score > 5 ? 5 : -5);

  return (
    <View style={[styles.point, { left: x, top: point.y }]} pointerEvents="none" testID="score">
      <View style={disc(isSmall ? 14 : look.isRiskScore ? 17 : 50, `${colour}4d`)} />
      <View style={disc(isSmall || look.isRiskScore ? 8 : PERSON, colour)} />
      {bubble ? (
        <View style={[styles.bubble, { left, top: bubble.top, width: bubble.width }]}>
          <Image
            source={bubble.picture}
            tintColor={ground}
            resizeMode="stretch"
            style={{ width: bubble.width, height: BUBBLE_HEIGHT }}
          />
          <Text
            nOfLines={1}
            style={[look.isTrait ? Fonts.text14Semi : Fonts.text16Semi, styles.number, styles.body, bubble.text]}
          >
            {score}
          </Text>
        </View>
      ) : (
        <View
          style={[
            Common.shadowAround,
            styles.badge,
            {
              left: aside - BADGE.width / 2,
              top: Math.max(-BADGE.height / 2 - (isRaised ? percentOfWidth(5) : 0), -point.y - ABOVE),
              backgroundColor: ground,
            },
          ]}
        >
          <Text style={[Fonts.text14Semi, styles.number, styles.badgeText]}>{score}</Text>
        </View>
      )}
      {isHeld && (
        <Image
          source={
            gender === Gender.MALE ? Images.IC_MAN : gender === Gender.FEMALE ? Images.IC_GIRL : Images.IC_UNDEFINED
          }
          style={styles.person}
        />
      )}
    </View>
  );
}

const PERSON = 30;
/** Higher up the card has its edge. */
const ABOVE = 8;
const BADGE = { width: percentOfWidth(8.5), height: percentOfWidth(5.4) };

const styles = StyleSheet.create({
  point: { position: 'absolute', width: 0, height: 0, overflow: 'visible' },
  bubble: { position: 'absolute', height: BUBBLE_HEIGHT },
  body: { position: 'absolute', ...BODY, lineHeight: BODY.height },
  number: { color: Colors.white, textAlign: 'center' },
  badge: { position: 'absolute', ...BADGE, borderRadius: 3, alignItems: 'center', justifyContent: 'center' },
  badgeText: { lineHeight: BADGE.height },
  person: { position: 'absolute', left: -PERSON / 2, top: -PERSON / 2, width: PERSON, height: PERSON },
});
