import { NavigationContext } from '@react-navigation/native';
import { type ComponentProps, type ReactNode, useContext, useState } from 'react';
import {
  Animated,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { EventParams } from '../../foundation/logEvent';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useBack } from '../../platform/back/useBack';
import Text from '../elements/Text';
import { LayerLevel } from '../layers/floating';
import BackButton from './BackButton';
import { LeftItem, type LeftItemRecord, RightItem, type RightItemRecord } from './barItems';
import { titleRoom } from './titleRoom';
import { useNoSwipe } from './useNoSwipe';
import { useWindowTitle } from './useWindowTitle';

export interface NavBarProps {
  title?: string;
  /** Stands small below the title, or in its place: the person whom the page is about. */
  subtitle?: string;
  /** Colours the title, the items and the arrow. */
  titleColor?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Laid over the box that holds the title. */
  titleTextView?: StyleProp<ViewStyle>;
  /** Stands after the title, or in its place. */
  children?: ReactNode;
  barTintColor?: string;
  /** May hold animated values. */
  style?: ComponentProps<typeof Animated.View>['style'];
  barShadow?: boolean;
  /** Take the place of the back button, an empty list too. */
  leftItems?: readonly LeftItemRecord[];
  hideBackButton?: boolean;
  leftIcon?: ImageSourcePropType;
  extraPadding?: number;
  /** What the arrow and the Back key do instead of going back. */
  customBackAction?: () => void;
  /** While something is sent nobody leaves, or would miss what has become of it. */
  isBusy?: boolean;
  /** Called after going back. */
  onCallBack?: () => void;
  eventParams?: EventParams;
  rightItems?: readonly RightItemRecord[];
  /** Takes the place of `rightItems`. */
  rightItemComponent?: () => ReactNode;
}

/** The header of a screen. While its screen is in front it also answers the Back key, with or without an arrow. */
export default function NavBar(props: NavBarProps) {
  const { title, titleColor, barTintColor, leftItems, hideBackButton, rightItems = [], rightItemComponent } = props;
  // Absent where a bar stands in a popup
  const screen = useContext(NavigationContext);

  const color = titleColor || Colors.textBlack;

  const [rightWidth, setRightWidth] = useState(0);
  const room = title ? titleRoom(title, rightWidth) : undefined;

  useWindowTitle(title);
  useNoSwipe(Boolean(props.isBusy));

  const goBack = () => {
    if (props.isBusy) return undefined;
    if (props.customBackAction) return props.customBackAction();
    NavigationHelper.goBack();
    props.onCallBack?.();
  };

  useBack(
    () => {
      if (screen && !screen.isFocused()) return false;
      goBack();
      return true;
    },
    true,
    useContext(LayerLevel),
  );

  return (
    <Animated.View
      style={[
        styles.bar,
        { backgroundColor: barTintColor || Colors.transparent },
        props.style,
        props.barShadow === true && GlobalStyles.shadow,
      ]}
    >
      <View style={styles.content}>
        <View style={[styles.titleBox, room?.box, props.titleTextView]}>
          {Boolean(title || props.subtitle) && (
            <View style={styles.titles}>
              {Boolean(title) && (
                <Text
                  nOfLines={1}
                  accessibilityRole="header"
                  style={[GlobalStyles.text18Semi, styles.title, { color, fontSize: room?.fontSize }, props.titleStyle]}
                >
                  {title}
                </Text>
              )}
              {Boolean(props.subtitle) && (
                <Text nOfLines={1} style={[GlobalStyles.text14Semi, styles.subtitle, { color }]}>
                  {props.subtitle}
                </Text>
              )}
            </View>
          )}
          {props.children}
        </View>
        <View style={[styles.left, { paddingLeft: props.extraPadding || 6 }]}>
          {leftItems
            ? leftItems.map((item) => <LeftItem key={item.key} item={item} color={titleColor} />)
            : !hideBackButton && (
                <BackButton
                  icon={props.leftIcon}
                  color={titleColor}
                  eventParams={props.eventParams ?? { route: title }}
                  onPress={goBack}
                />
              )}
        </View>
        <View style={styles.right} onLayout={({ nativeEvent }) => setRightWidth(nativeEvent.layout.width)}>
          {rightItemComponent
            ? rightItemComponent()
            : rightItems.map((item, position) => (
                <RightItem key={item.key} item={item} color={titleColor} testID={`right_item_${position}`} />
              ))}
        </View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: Dimens.navBarHeight,
    paddingTop: Dimens.navBarPaddingTop,
    width: Dimens.screenWidth,
    justifyContent: 'center',
  },
  content: { flex: 1, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  titleBox: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: percentOfWidth(20),
    width: percentOfWidth(60),
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
  },
  titles: { flexShrink: 1 },
  title: { textAlign: 'center' },
  subtitle: { textAlign: 'center', lineHeight: scale(18) },
  left: { flexDirection: 'row', alignItems: 'center' },
  right: { flexDirection: 'row', alignItems: 'center', paddingRight: 20 },
});
