import { type ReactNode, useId } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Button, { type ButtonProps } from '../elements/Button';
import Text from '../elements/Text';
import CardLayer from '../layers/CardLayer';
import LayerScroll from '../layers/LayerScroll';
import LayerTitle from '../layers/LayerTitle';

export interface DialogProps {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  text?: string;
  /** Mounted all the time, it fades away when this becomes false. Otherwise it is open as long as it is mounted. */
  isOpen?: boolean;
  /** A press beside the card, and Back. Without it only the buttons close the dialog. */
  onClose?: () => void;
  /** Side by side where they fit, otherwise one above the other; the way out comes first. */
  buttons?: readonly ButtonProps[];
  /** The sign of a success or failure above the title. */
  sign?: ImageSourcePropType;
  /** A drawing in its place. */
  drawing?: ImageSourcePropType;
  /** As wide as the card, at its top. */
  cover?: ReactNode;
  /** Title and text begin at the left, over a form as a rule. */
  isForm?: boolean;
  /** Between text and buttons. It scrolls with them where the window is too low. */
  children?: ReactNode;
  testID?: string;
}

/** A card in the middle of the window that has to be answered before anything else. */
export default function Dialog(props: DialogProps) {
  const { title, text, isOpen, onClose, buttons = [], sign, drawing, cover, isForm, children } = props;
  const { Fonts } = useTheme();
  const side = isForm ? undefined : Fonts.textCenter;
  const isQuestion = Boolean(text) && !children;
  const textId = useId();
  const areLinks = buttons.every(({ kind }) => kind === 'link');

  return (
    <CardLayer
      isOpen={isOpen}
      onClose={onClose}
      role={isQuestion ? 'alertdialog' : 'dialog'}
      // Read after the title as soon as the card has the focus
      {...(isQuestion && { 'aria-describedby': textId })}
      style={styles.card}
      testID={props.testID}
    >
      <LayerScroll
        style={styles.scroll}
        contentContainerStyle={[styles.content, Boolean(cover) && styles.covered]}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {cover}
        {sign && <Image source={sign} style={styles.sign} resizeMode="contain" alt="" />}
        {drawing && <Image source={drawing} style={styles.drawing} resizeMode="contain" alt="" />}
        <LayerTitle style={[Fonts.text20Semi, side, props.titleStyle]}>{title}</LayerTitle>
        {Boolean(text) && (
          <Text nativeID={textId} style={[Fonts.text16, Fonts.textDavyGrey, styles.text, side]}>
            {text}
          </Text>
        )}
        {children && <View style={styles.children}>{children}</View>}
      </LayerScroll>
      {buttons.length > 0 && (
        <View style={[styles.buttons, areLinks && styles.links]}>
          {buttons.map((button, index) => (
            <Button
              key={index}
              {...button}
              style={[button.kind === 'link' ? styles.wide : styles.button, areLinks && styles.linkRow, button.style]}
            />
          ))}
        </View>
      )}
    </CardLayer>
  );
}

const SIDE = scale(20);

const styles = StyleSheet.create({
  card: { paddingBottom: SIDE },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { paddingTop: scale(28), paddingHorizontal: SIDE },
  covered: { paddingTop: 0 },
  sign: { alignSelf: 'center', width: scale(72), height: scale(72), marginBottom: scale(20) },
  drawing: { alignSelf: 'center', width: scale(200), height: scale(160), marginBottom: scale(20) },
  text: { marginTop: scale(12), lineHeight: scale(24) },
  children: { marginTop: scale(12) },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: scale(12),
    columnGap: '4%',
    marginTop: scale(24),
    marginHorizontal: SIDE,
  },
  // Halves, but for what is lost by rounding. Whatever needs more has a row of its own
  button: { flexGrow: 1, minWidth: '47.9%' },
  wide: { width: '100%' },
  links: { gap: 0, marginBottom: -scale(12) },
  linkRow: { minHeight: scale(52), borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
});
