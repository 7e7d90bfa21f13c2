import Text from '../../src/components/elements/Text';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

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
