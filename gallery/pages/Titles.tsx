import Text from '../../src/components/elements/Text';
import PageTitle from '../../src/components/titles/PageTitle';
import SectionTitle from '../../src/components/titles/SectionTitle';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

export default function TitlesPage() {
  const { Fonts } = useTheme();
  return (
    <States>
      <State name="Of a page">
        <PageTitle title="Chọn thời gian tư vấn" text="Buổi tư vấn của bạn dài 2 giờ, theo các báo cáo đã chọn." />
      </State>
      <State name="Of a page, long">
        <PageTitle title="Sức khỏe tim mạch và nguy cơ đột quỵ của người được xét nghiệm trong gia đình" />
      </State>
      <State name="Of a section">
        <SectionTitle title="Delivery information">
          <Text style={Fonts.text14Semi}>Edit</Text>
        </SectionTitle>
      </State>
      <State name="In a report">
        <SectionTitle title="Các biến thể được tìm thấy trong gen liên quan" place="report" />
      </State>
      <State name="In a card">
        <SectionTitle title="Your order" place="card" />
      </State>
    </States>
  );
}
