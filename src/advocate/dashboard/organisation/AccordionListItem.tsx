/*
 * Draws one node of the tree: its title, an arrow if something can be below it, the names of its
 * people and the nested rows it is given. Whether it is open is decided by the parent: the arrow
 * only calls `onToggle`, and the new `collapsed` then turns the arrow, shows the names and opens
 * the box around `children`. The lines that join siblings are thin views placed at the left edge,
 * outside the flow of the row.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, View } from 'react-native';
import FoldingBox from '../../../components/choices/FoldingBox';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { nativeDriver, useDuration } from '../../../components/motion';
import type { Branch } from '../../../core/advocate/records';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { namesOf } from './tree';

interface Props {
  node: Branch;
  /** 0 is the root. */
  level: number;
  /**
   * Set by the parent, which can thus close this node when a sibling is opened.
   */
  collapsed: boolean;
  /** The last of its siblings. */
  endNode: boolean;
  /**
   * Called by the title alone; opening and closing goes through `onToggle`.
   */
  onPress: () => void;
  onToggle: () => void;
  /** The nodes below, once they have been opened; nothing where there are none. */
  children?: ReactNode;
}

/** A unit or an advocate in the tree: the row chooses it, the arrow opens what is below. */
export default function AccordionListItem(props: Props) {
  const { node, level, collapsed, endNode, onPress, onToggle, children } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const duration = useDuration(300);
  // Made once, already at its final position, so a row that is mounted open shows its arrow turned
  // without any motion.
  const [turn] = useState(() => new Animated.Value(collapsed ? 0 : 1));
  useEffect(() => {
    const motion = Animated.timing(turn, {
      toValue: collapsed ? 0 : 1,
      duration,
      easing: Easing.bezier(0.4, 0, 0.2, 1),
      useNativeDriver: nativeDriver,
    });
    motion.start();
    // Stops a motion that a quick second press overtakes; the next one sets out from the angle
    // reached so far.
    return () => motion.stop();
  }, [collapsed, duration, turn]);
  // 0 is no turn and 1 a half turn, so the arrow that points down when closed points up when open.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0rad', `${Math.PI}rad`] });

  // The root has no lines, its direct children only if they are branches, and everything from
  // level 2 down has them.
  const hasLines = level > 1 || (level === 1 && Boolean(node.is_branch));
  const admins = namesOf(node.admins);
  const supporters = namesOf(node.supporters);
  // Offsets add up, as each level sits inside the box of the one above, itself moved by 18 or 15.
  // Before scaling, titles start at 25 on level 1, at 18 + 22 = 40 on level 2 and at 18 + 15 + 22
  // = 55 on level 3.
  const indent = level > 0 && { marginLeft: scale(level === 1 ? 25 : 22) };
  // Bold for the root, semibold for level 1; deeper levels run past the array and fall back to the
  // plain font.
  const name = [Fonts.text16Bold, Fonts.text16Semi][level] ?? Fonts.text16;

  // `undefined` and `null` differ for `children`: `undefined` means nothing is below, so arrow and
  // box are left out, while `null` keeps both for nodes that aren't drawn yet.
  return (
    <View>
      {hasLines && (
        <>
          <View style={[styles.upright, endNode && styles.untilTitle]} />
          <View style={styles.tick} />
        </>
      )}
      <View style={[styles.row, indent, level === 0 && styles.root]}>
        <Touchable style={styles.title} onPress={onPress} testID={`unit-${node.id}`}>
          <Text nOfLines={2} style={name}>
            {node.name}
          </Text>
        </Touchable>
        {children !== undefined && (
          <Touchable
            style={styles.toggle}
            onPress={onToggle}
            aria-expanded={!collapsed}
            accessibilityLabel={`${t('affiliate.details')}: ${node.name ?? ''}`}
            testID={`open-unit-${node.id}`}
          >
            <Animated.View style={{ transform: [{ rotate }] }}>
              <Image source={Images.IC_COLLAPSE_DOWN_TXT} style={styles.arrow} alt="" />
            </Animated.View>
          </Touchable>
        )}
      </View>
      {!collapsed && (
        <View style={[styles.people, indent]}>
          {admins !== '' && (
            <Text style={[Fonts.text12, Fonts.textDimGray]}>{`${t('affiliate.admin')}: ${admins}`}</Text>
          )}
          {supporters !== '' && (
            <Text style={[Fonts.text12, Fonts.textDimGray]}>{`${t('affiliate.supporter')}: ${supporters}`}</Text>
          )}
        </View>
      )}
      {children !== undefined && (
        <View style={level > 0 && { marginLeft: scale(level === 1 ? 18 : 15) }}>
          <FoldingBox isOpen={!collapsed}>{children}</FoldingBox>
        </View>
      )}
    </View>
  );
}

/**
 * Shared by the row, the arrow's press area and the lines, which meet the title at half of it. A
 * change here moves them together.
 */
const HEIGHT = scale(44);
const LINE = 1.5;
const GREY = '#8a8a8a';

/**
 * `untilTitle` has to undo `bottom: 0`, or the line would go on through the whole item. Its height
 * of half a row plus the line's width ends it at the lower edge of `tick`.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: HEIGHT },
  root: {
    marginHorizontal: -scale(8),
    paddingHorizontal: scale(8),
    borderRadius: scale(8),
    backgroundColor: Colors.azure,
  },
  title: { flex: 1, justifyContent: 'center', minHeight: HEIGHT },
  toggle: { width: HEIGHT, height: HEIGHT, alignItems: 'flex-end', justifyContent: 'center' },
  arrow: { width: scale(20), height: scale(20) },
  people: { marginTop: -scale(6), marginBottom: scale(4) },
  upright: { position: 'absolute', top: 0, bottom: 0, left: 0, width: LINE, backgroundColor: GREY },
  // Ends where the last title stands
  untilTitle: { bottom: undefined, height: HEIGHT / 2 + LINE },
  tick: {
    position: 'absolute',
    top: HEIGHT / 2,
    left: 0,
    width: scale(17),
    height: LINE,
    backgroundColor: GREY,
  },
});
