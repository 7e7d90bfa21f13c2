/*
 * Lines up the ways the app tells that something is loading, could not be loaded, or that the
 * device is offline. Most states are static; the modal alone needs state, opened by a button and
 * closed through its own callback.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Text from '../../src/components/elements/Text';
import Touchable from '../../src/components/elements/Touchable';
import LoadingComponent from '../../src/components/loading/LoadingComponent';
import LoadingModal from '../../src/components/loading/LoadingModal';
import TryAgain from '../../src/components/loading/TryAgain';
import Wrapper from '../../src/components/loading/Wrapper';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

export default function LoadingPage() {
  const { Common, Fonts } = useTheme();
  // Starts closed, since an open modal lies over the whole window and would hide the other states.
  const [isOpen, setOpen] = useState(false);
  // The loaders sit in boxes of fixed height because they are laid over what surrounds them; the
  // box gives them an area to fill. The one with the splash picture also clips its overflow, so
  // that the picture can't spill into the next state. The last box needs a real loss of connection
  // to change.
  return (
    <States>
      <State name="Over content">
        <View style={{ height: 160 }}>
          <Text style={Fonts.text14}>What lies under it shows through and can't be pressed.</Text>
          <LoadingComponent />
        </View>
      </State>
      <State name="On white">
        <View style={{ height: 160 }}>
          <LoadingComponent style={Common.backgroundWhite} />
        </View>
      </State>
      <State name="With the splash picture">
        <View style={{ height: 160, overflow: 'hidden' }}>
          <LoadingComponent haveLogo />
        </View>
      </State>
      <State name="Over the whole window, until Back is pressed">
        <Touchable style={Common.button.buttonOutline} onPress={() => setOpen(true)} testID="open-modal">
          <Text style={Fonts.textlightBlue}>Open</Text>
        </Touchable>
        <LoadingModal showModal={isOpen} closeModal={() => setOpen(false)} />
      </State>
      <State name="In place of what could not be loaded">
        <TryAgain onPress={() => undefined} />
      </State>
      <State name="Screen that tells when the device is offline">
        <View style={{ height: 120 }}>
          <Wrapper>
            <Text style={Fonts.text14}>Switch the connection off</Text>
          </Wrapper>
        </View>
      </State>
    </States>
  );
}
