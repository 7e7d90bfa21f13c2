import TextViewMore from '../../src/components/elements/TextViewMore';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

const SHORT = 'Gọi trước khi giao.';
const LONG =
  'Vitamin B12 cần thiết cho hệ thần kinh và sự hình thành tế bào máu. Cơ thể không tự tạo ra vitamin này, vì vậy bạn cần bổ sung từ thịt, cá, trứng và sữa. Người ăn chay trường nên trao đổi với bác sĩ về việc dùng thêm thực phẩm bổ sung.';

export default function TextViewMorePage() {
  const { Fonts } = useTheme();
  return (
    <States>
      <State name="Longer than two lines">
        <TextViewMore numberOfLines={2} textStyle={Fonts.text14}>
          {LONG}
        </TextViewMore>
      </State>
      <State name="Fits">
        <TextViewMore numberOfLines={3} textStyle={Fonts.text14}>
          {SHORT}
        </TextViewMore>
      </State>
    </States>
  );
}
