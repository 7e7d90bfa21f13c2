/*
 * Puts the navigation bar through its variants: long title, colours, icons, texts, a menu and an
 * empty left side. The bars don't navigate here; their handlers write a name into one shared
 * state, and the line at the bottom shows which was pressed last.
 */
import { useState } from 'react';
import Text from '../../src/components/elements/Text';
import NavBar from '../../src/components/navBar/NavBar';
import { Colors } from '../../src/foundation/theme/Colors';
import { Images } from '../../src/foundation/theme/Images';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

export default function NavBarPage() {
  const { Fonts } = useTheme();
  // One value for all bars, so a press in one overwrites what another left.
  const [pressed, setPressed] = useState('nothing yet');
  // Returns a handler instead of acting at once: answer('back') is evaluated while rendering, and
  // the name is stored only when the bar calls the result.
  const answer = (name: string) => () => setPressed(name);

  // Keys need to differ only within one list of items, which is why 1 is used for left and right
  // alike. Save has no onPress as its touch is turned off. An empty leftItems differs from leaving
  // it out: it is given to leave the left side bare.
  return (
    <States>
      <State isWide name="Title and arrow">
        <NavBar title="Báo cáo của tôi" customBackAction={answer('back')} />
      </State>
      <State isWide name="Long title, shadow">
        <NavBar
          title="Kết quả xét nghiệm gen của Nguyễn Thị Hồng Phượng"
          barShadow
          barTintColor={Colors.white}
          customBackAction={answer('back')}
        />
      </State>
      <State isWide name="Coloured, with items">
        <NavBar
          title="Wallet"
          titleColor={Colors.white}
          barTintColor={Colors.lightBlue}
          customBackAction={answer('back')}
          rightItems={[{ key: 1, icon: Images.IC_SHARE_2, label: 'Share', onPress: answer('right icon') }]}
        />
      </State>
      <State isWide name="Texts as items, one disabled">
        <NavBar
          title="Edit"
          leftItems={[{ key: 1, title: 'Cancel', onPress: answer('cancel') }]}
          rightItems={[{ key: 1, title: 'Save', enableTouch: false }]}
        />
      </State>
      <State isWide name="Menu">
        <NavBar
          title="Report"
          customBackAction={answer('back')}
          rightItems={[
            {
              key: 1,
              icon: Images.IC_MORE,
              hasTootip: true,
              label: 'More',
              itemsTooltip: [{ label: 'Report information', onPress: answer('menu row') }],
            },
          ]}
        />
      </State>
      <State isWide name="Nothing on the left">
        <NavBar title="Home" leftItems={[]} rightItemComponent={() => <Text style={Fonts.text14}>Any element</Text>} />
      </State>
      <Text style={Fonts.text14}>Pressed: {pressed}</Text>
    </States>
  );
}
