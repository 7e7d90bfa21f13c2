/*
 * Shows a draggable contact button whose tap unfolds two round channel buttons and whose next tap
 * folds them away. The open state and the last known top edge live here: the first decides whether
 * the channels are attached and which picture shows, the second whether they unfold upwards or
 * downwards. Choosing a channel folds them before its address is opened.
 */
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { operator } from '../../foundation/operator';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale, verticleSale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { openExternal } from '../../platform/openExternal';
import SvgIcon from '../elements/SvgIcon';
import Touchable from '../elements/Touchable';
import { CONTACT_BUTTON as BUTTON, BUTTON_BOUNDS, CONTACT_START } from './buttonBounds';
import FloatingButton from './FloatingButton';
import LeaningSign from './LeaningSign';

const CHANNEL = scale(60);
const GAP = scale(10);
/** From the button's far edge to the channels. */
const DISTANCE = 80;
/**
 * How far the channels reach above the button's top edge. If scaling left the numbers as they are,
 * that would be 80 + 2 × 60 + 10 - 75 = 135.
 */
const HEIGHT_ABOVE = DISTANCE + 2 * CHANNEL + GAP - BUTTON;

interface ChannelProps {
  name: string;
  address: string;
  onOpen: () => void;
  children: ReactNode;
}

function Channel({ name, address, onOpen, children }: ChannelProps) {
  const { Common } = useTheme();
  // Folding comes first, so the channels are already closing when the other app or page takes
  // over.
  const open = () => {
    onOpen();
    openExternal(address);
  };
  return (
    <Touchable style={[styles.channel, Common.shadowAround]} onPress={open} accessibilityLabel={name}>
      {children}
    </Touchable>
  );
}

/** Floats over all screens of a customer: a tap offers the channels on which people of the company answer. */
export default function FloatingContactGene() {
  const { t } = useTexts();
  const [isOpen, setOpen] = useState(false);
  // Starts where the button starts and then follows what onMoved reports, after a drag or when a
  // smaller window pushes the button up.
  const [top, setTop] = useState(CONTACT_START.y);
  const close = () => setOpen(false);
  // With a reach of 135 and an upper bound of 44, a top edge at 179 still unfolds upwards, while
  // 178 unfolds downwards.
  const hasRoomAbove = top - HEIGHT_ABOVE >= BUTTON_BOUNDS.minY;

  // Positioned absolutely, so the channels add nothing to the height of the view that holds the
  // button, and DISTANCE counts from the button's own edge.
  const channels = (
    <View style={[styles.channels, hasRoomAbove ? { bottom: DISTANCE } : { top: DISTANCE }]}>
      <Channel name="Messenger" address={operator.messengerPage} onOpen={close}>
        <SvgIcon name="icon_messenger" width={verticleSale(36)} />
      </Channel>
      <Channel name="Zalo" address={operator.zaloAccount} onOpen={close}>
        <Image source={Images.icon_zalo} style={styles.picture} />
      </Channel>
    </View>
  );

  // While attached holds the channels, the floating button neither moves aside nor leans, so an
  // open choice does not vanish when the page is scrolled. Closed, it is false and the usual
  // behaviour returns.
  return (
    <FloatingButton
      {...CONTACT_START}
      onShortPressRelease={() => setOpen(!isOpen)}
      onMoved={setTop}
      accessibilityLabel={t('contact_tessaron')}
      testID="button-contact"
      leaning={<LeaningSign />}
      attached={isOpen && channels}
    >
      <Image source={isOpen ? Images.icon_call_close : Images.icon_call} style={styles.button} />
    </FloatingButton>
  );
}

const styles = StyleSheet.create({
  button: { width: BUTTON, height: BUTTON },
  channels: { position: 'absolute', right: 15, gap: GAP },
  channel: {
    width: CHANNEL,
    height: CHANNEL,
    borderRadius: CHANNEL / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  picture: { width: scale(36), height: scale(36) },
});
