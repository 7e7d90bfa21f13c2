import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextProps, type TextStyle, View } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import { laidOut } from '../laidOut';
import Text from './Text';
import Touchable from './Touchable';

interface TextViewMoreProps extends Pick<TextProps, 'onTextLayout'> {
  /** The most lines shown before it is expanded. */
  numberOfLines: number;
  textStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
  /** Draw the labels in place of "Read more" and "Read less"; each gets what a press on it does. */
  renderViewMore?: (expand: () => void) => ReactNode;
  renderViewLess?: (collapse: () => void) => ReactNode;
  afterExpand?: () => void;
  afterCollapse?: () => void;
}

/** A text cut to some lines; only one that is longer has a label that shows the rest. */
export default function TextViewMore(props: TextViewMoreProps) {
  const { numberOfLines, textStyle, children, onTextLayout, afterExpand, afterCollapse } = props;
  const { t } = useTexts();
  const [isExpanded, setExpanded] = useState(false);
  const [clippedHeight, setClippedHeight] = useState<number>();
  const [fullHeight, setFullHeight] = useState<number>();
  const isMeasured = clippedHeight !== undefined && fullHeight !== undefined;
  // Browsers measure in fractions
  const isLonger = isMeasured && fullHeight - clippedHeight > 1;

  const expand = () => {
    setExpanded(true);
    afterExpand?.();
  };
  const collapse = () => {
    setExpanded(false);
    afterCollapse?.();
  };
  const measureClipped = laidOut(({ height }) => {
    if (!isExpanded) setClippedHeight(height);
  });

  const toggle = isExpanded ? collapse : expand;
  const render = isExpanded ? props.renderViewLess : props.renderViewMore;
  const label = render ? (
    render(toggle)
  ) : (
    <Touchable onPress={toggle} style={styles.label}>
      <Text style={[styles.labelText, textStyle]}>{t(isExpanded ? 'read_less' : 'read_more')}</Text>
    </Touchable>
  );

  return (
    <View style={!isMeasured && styles.invisible}>
      <Text
        nOfLines={isExpanded ? undefined : numberOfLines}
        style={textStyle}
        onLayout={measureClipped}
        onTextLayout={onTextLayout}
      >
        {children}
      </Text>
      <View style={styles.hidden} aria-hidden>
        {/* Phones measure nothing higher than the box around it, unless it is placed by itself */}
        <Text style={[textStyle, styles.whole]} onLayout={laidOut(({ height }) => setFullHeight(height))}>
          {children}
        </Text>
      </View>
      {isLonger && label}
    </View>
  );
}

const styles = StyleSheet.create({
  invisible: { opacity: 0 },
  hidden: { height: 0, overflow: 'hidden' },
  whole: { position: 'absolute', left: 0, right: 0 },
  label: { alignSelf: 'flex-start' },
  labelText: { color: 'blue' },
});
