/*
 * Shows the success popup over an otherwise empty page, open from the start. The popup is given
 * its button as content, and that button closes it by clearing the state here.
 */
import { useState } from 'react';
import Text from '../../src/components/elements/Text';
import Touchable from '../../src/components/elements/Touchable';
import ModalSuccess from '../../src/components/popup/ModalSuccess';
import { Images } from '../../src/foundation/theme/Images';
import { useTheme } from '../../src/foundation/theme/useTheme';

export default function ModalSuccessPage() {
  const { Common, Fonts, Gutters, Layout } = useTheme();
  // Nothing on the page sets this back to true, so after OK the popup returns only when the page
  // is mounted again.
  const [isVisible, setVisible] = useState(true);
  return (
    <ModalSuccess
      title="Thanh toán"
      visible={isVisible}
      image={Images.icon_doru_withdrawal_success}
      sizeImage={100}
      text="Đặt lịch thành công"
      subTitle="Chuyên gia sẽ gọi cho bạn đúng giờ đã hẹn."
      content={
        <Touchable
          style={[Common.button.buttonBottom, Layout.fullWidth, Gutters.size30TMargin]}
          onPress={() => setVisible(false)}
        >
          <Text style={[Fonts.text16Semi, Fonts.textWhite]}>OK</Text>
        </Touchable>
      }
    />
  );
}
