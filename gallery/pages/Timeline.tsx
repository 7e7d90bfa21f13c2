import { StyleSheet, View } from 'react-native';
import Text from '../../src/components/elements/Text';
import Timeline from '../../src/components/lists/Timeline';
import { Colors } from '../../src/foundation/theme/Colors';
import { State, States } from '../States';

const dot = (
  <View style={{ width: 8, height: 8, borderRadius: 4, marginVertical: 8, backgroundColor: Colors.lightBlue }} />
);
const words = ['Đã nhận mẫu nước bọt của bạn tại phòng xét nghiệm', 'Reading the DNA', 'Your report'];

export default function TimelinePage() {
  return (
    <States>
      <State name="Timeline">
        <Timeline rows={words.map((text) => ({ circle: dot, content: <Text style={styles.text}>{text}</Text> }))} />
      </State>
      <State name="of one row">
        <Timeline rows={[{ circle: dot, content: <Text>{words[2]}</Text> }]} />
      </State>
    </States>
  );
}

const styles = StyleSheet.create({ text: { paddingBottom: 24 } });
