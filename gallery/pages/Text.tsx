import { View } from 'react-native';
import Text from '../../src/components/elements/Text';
import { Colors } from '../../src/foundation/theme/Colors';
import { readable } from '../../src/foundation/theme/readable';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

const PALE = [Colors.medium3, Colors.riskColor, Colors.greenApple, Colors.noMutation, Colors.medium, Colors.gray66];

const SENTENCE = {
  en: 'Your result shows a variant that many people carry.',
  vi: 'Kết quả của bạn cho thấy một biến thể mà nhiều người mang.',
};

export default function TextPage() {
  const { Fonts } = useTheme();
  return (
    <States>
      <State name="Base, English and Vietnamese">
        <Text>{SENTENCE.en}</Text>
        <Text>{SENTENCE.vi}</Text>
      </State>
      <State name="Cut to one line">
        <Text nOfLines={1}>{SENTENCE.vi + SENTENCE.vi}</Text>
      </State>
      <State name="Faces">
        <Text style={Fonts.text16Thin}>Thin · Mỏng</Text>
        <Text style={Fonts.text16Light}>Light · Nhẹ</Text>
        <Text style={Fonts.text16}>Regular · Thường</Text>
        <Text style={Fonts.textItalic}>Italic · Nghiêng</Text>
        <Text style={Fonts.text16Semi}>Medium · Vừa</Text>
        <Text style={Fonts.text16Bold}>Bold · Đậm</Text>
      </State>
      <State name="Accents and tails in tight lines: phones show them whole">
        <Text style={Fonts.text10Bold}>ẲNG THỂ ẬP, nguyên vẹn gạch</Text>
        <Text style={Fonts.text16Semi}>ẲNG THỂ ẬP, nguyên vẹn gạch</Text>
        <Text style={Fonts.text40}>Ẳ Ể Ậ g</Text>
      </State>
      <State name="Pale colours, written so that they can be read">
        {PALE.map((colour) => (
          <View key={colour} style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
            <View style={{ width: 16, height: 16, borderRadius: 8, backgroundColor: colour }} />
            <Text style={[Fonts.text14, { color: readable(colour) }]}>Higher than 80% of people</Text>
          </View>
        ))}
      </State>
      <State name="Sizes">
        <Text style={Fonts.text10}>10 Kết quả xét nghiệm</Text>
        <Text style={Fonts.text12}>12 Kết quả xét nghiệm</Text>
        <Text style={Fonts.text14}>14 Kết quả xét nghiệm</Text>
        <Text style={Fonts.text18Semi}>18 Kết quả xét nghiệm</Text>
        <Text style={Fonts.text24Semi}>24 Kết quả xét nghiệm</Text>
        <Text style={Fonts.text30Bold}>30 Kết quả</Text>
      </State>
    </States>
  );
}
