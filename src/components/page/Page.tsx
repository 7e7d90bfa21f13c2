import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import BottomBar from '../elements/BottomBar';
import PageScroll from '../lists/PageScroll';
import RefreshControl from '../lists/RefreshControl';
import LoadingComponent from '../loading/LoadingComponent';
import { ConnectionStrip } from '../loading/Wrapper';
import NavBar, { type NavBarProps } from '../navBar/NavBar';
import PageTitle from '../titles/PageTitle';

export interface PageProps {
  /** Stands in the bar and names the browser's window. A page without one begins with a `PageTitle`. */
  title?: string;
  /** The bar holds something else, a search for example: only screen readers and the window are told the title. */
  isHidden?: boolean;
  /** What else the bar has. */
  bar?: Omit<NavBarProps, 'title' | 'isBusy'>;
  /** Stands in the place of the bar. */
  head?: ReactNode;
  /** The head floats over the content, which begins with a picture at the window's top. */
  isUnderHead?: boolean;
  /** Something is sent: a veil lies over the page, and nobody leaves it. */
  busy?: boolean;
  /** What that is, where it may take long. */
  busyText?: string;
  /** The next step, in a bar that stands still below the page. */
  footer?: ReactNode;
  /** White, unless cards lie on it. */
  ground?: string;
  /** The content scrolls by itself, as a `PagedList` or tabs do, and keeps its own distance from the edges. */
  hasList?: boolean;
  /** Of what is drawn to the window's edges: the content keeps its own distance from them. */
  toEdge?: boolean;
  /** The page can be pulled down. */
  onRefresh?: () => void;
  refreshing?: boolean;
  /** Of what scrolls. */
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  testID?: string;
}

/** The frame of a page: bar, heading, the strip for a lost connection, margins, what scrolls, and the next step. */
export default function Page(props: PageProps) {
  const {
    title,
    isHidden = false,
    bar,
    head,
    busy = false,
    busyText,
    footer,
    ground = Colors.white,
    hasList = false,
  } = props;
  const { isUnderHead = false, toEdge = false, onRefresh, refreshing = false, contentStyle, children, testID } = props;

  const scrolled: ScrollViewProps = {
    contentContainerStyle: [!toEdge && styles.inset, styles.content, contentStyle],
    showsVerticalScrollIndicator: false,
    keyboardShouldPersistTaps: 'handled',
    refreshControl: onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />,
    testID,
  };
  return (
    <View style={[styles.page, { backgroundColor: ground }]}>
      {isHidden && title && <PageTitle isHidden title={title} />}
      {head || (
        // A title stands on white, whatever the ground
        <NavBar barTintColor={title && Colors.white} {...bar} title={isHidden ? undefined : title} isBusy={busy} />
      )}
      {!isUnderHead && <ConnectionStrip isInFlow />}
      <View style={styles.page}>
        {hasList ? (
          children
        ) : // Beside a bar at the foot there are no floating buttons that need room
        footer ? (
          <ScrollView {...scrolled}>{children}</ScrollView>
        ) : (
          <PageScroll {...scrolled}>{children}</PageScroll>
        )}
      </View>
      {footer && <BottomBar>{footer}</BottomBar>}
      {isUnderHead && <ConnectionStrip paddingHeader />}
      {busy && <LoadingComponent text={busyText} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  inset: { paddingHorizontal: percentOfWidth(5) },
  content: { paddingBottom: scale(28) },
});
