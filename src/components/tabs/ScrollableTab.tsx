/*
 * Draws a row of equally wide tabs from a list of labels. It keeps no state: the caller holds the
 * active place and changes it when `goToPage` is called. For each label one drawing function runs,
 * the caller's `renderTab` or else the one in here, and both get the same arguments. `TabLook` is
 * a type of its own so that `SwipeTabs` can take these options and pass them on.
 */
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { EventParams } from '../../foundation/logEvent';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Fonts } from '../../foundation/theme/Fonts';
import { phone } from '../../foundation/theme/phone';
import { scale } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';

/**
 * The place comes as text but `goToPage` wants a number, so a drawing has to convert it: the third
 * tab gets '2' and opens `Number('2')`.
 */
export type RenderTab = (
  label: string,
  /** The tab's place, as text. */
  page: string,
  isActive: boolean,
  goToPage: (page: number) => void,
  eventName?: string,
  eventParams?: EventParams,
) => ReactNode;

export interface TabLook {
  /** What a press on the tab at the same place logs. */
  eventNames?: readonly (string | undefined)[];
  /**
   * Shared by the whole bar: the same parameters go with whichever tab's event is logged.
   */
  eventParams?: EventParams;
  /**
   * Reaches only the tabs drawn in here; a `renderTab` of the caller isn't given it.
   */
  tabStyle?: StyleProp<ViewStyle>;
  /** Draws a tab in place of the bar. */
  renderTab?: RenderTab;
}

interface Props extends TabLook {
  tabs: readonly string[];
  activeTab: number;
  goToPage: (page: number) => void;
}

/** A bar in which each page has a tab of the same width. */
export default function ScrollableTab({ tabs, activeTab, goToPage, tabStyle, ...look }: Props) {
  // A press on the active tab calls `open` too. Whether that means anything is left to the caller:
  // `SwipeTabs` reports no new page then.
  const renderTab: RenderTab = (label, page, isActive, open, eventName, eventParams) => (
    <Touchable
      style={styles.tab}
      onPress={() => open(Number(page))}
      eventName={eventName}
      eventParams={eventParams}
      accessibilityLabel={label}
      accessibilityState={{ selected: isActive }}
      // To a browser no button is selected, but it may lead to what is shown
      {...{ 'aria-current': isActive && 'page' }}
    >
      <View style={[styles.content, tabStyle]}>
        <Text nOfLines={1} style={[styles.label, isActive && styles.activeLabel]}>
          {label}
        </Text>
      </View>
      <View style={[styles.line, isActive && styles.activeLine]} />
    </Touchable>
  );
  const draw = look.renderTab ?? renderTab;

  // The keys are places and not labels, so two tabs may have the same label.
  return (
    <View style={styles.bar}>
      {tabs.map((label, index) => (
        <Fragment key={index}>
          {draw(label, String(index), activeTab === index, goToPage, look.eventNames?.[index], look.eventParams)}
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The line lies outside the flow, so its growth from 1 to 3 on the active tab moves no label. It
 * hangs `scale(5)` below the bar, and `SwipeTabs` starts its pages by the same distance lower;
 * change the two together.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-around', height: scale(40), backgroundColor: Colors.white },
  tab: { flex: 1 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  label: { color: Colors.davyGrey, paddingTop: phone.os === 'ios' ? 5 : 0 },
  activeLabel: { fontFamily: Fonts.SEMI_BOLD_FONT, color: Colors.janitor },
  line: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -scale(5),
    height: scale(1),
    backgroundColor: Colors.borderColor,
  },
  activeLine: { height: scale(3), backgroundColor: Colors.lightBlue },
});
