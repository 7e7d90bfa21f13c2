/*
 * Tries both pie charts: the ready-made plate of nutrients, and the general one with orders as
 * slices. The same order figures feed the rings, the text for screen readers and the legend, so
 * these can't drift apart. Pressing a slice or its legend row stores the key, which the title of
 * the state then shows.
 */
import { useState } from 'react';
import { Circle, G } from 'react-native-svg';
import PieChart from '../../src/components/charts/PieChart';
import PieChartV1, { type PieDecoration, type PieSlice } from '../../src/components/charts/PieChartV1';
import Text from '../../src/components/elements/Text';
import Touchable from '../../src/components/elements/Touchable';
import { Colors } from '../../src/foundation/theme/Colors';
import { scale } from '../../src/foundation/theme/sizes';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

const slice = (key: string, value: number, fill: string): PieSlice => ({
  key,
  value,
  svg: { fill },
  arc: { cornerRadius: 3 },
});
/**
 * The values add up to 100 (12 + 61 + 20 + 7), which is why they can be printed as percentages
 * without any division. Keep that sum when changing them.
 */
const ORDERS = [
  slice('pending', 12, Colors.riskColor),
  slice('successful', 61, Colors.greenApple),
  slice('failed', 20, Colors.pathogenicColor),
  slice('cancelled', 7, Colors.gray66),
];

/**
 * Gives "12% pending, 61% successful, 20% failed, 7% cancelled", one label for the chart as a
 * whole.
 */
const words = ORDERS.map(({ key, value }) => `${value}% ${key}`).join(', ');

/**
 * Placed inside the chart without props, so the slices must come from the chart itself; the empty
 * default lets it render nothing until then. Each mark is a white dot at the slice's label point,
 * outlined in the slice's own colour.
 */
function Marks({ slices = [] }: Partial<PieDecoration<PieSlice>>) {
  return (
    <G>
      {slices.map(({ data, labelCentroid: [x, y] }) => (
        <Circle key={data.key} cx={x} cy={y} r={6} fill={Colors.white} stroke={data.svg?.fill} strokeWidth={2} />
      ))}
    </G>
  );
}

export default function PieChartPage() {
  const { Fonts } = useTheme();
  const [pressed, setPressed] = useState<PieSlice['key']>('nothing yet');
  // Adds the handler to copies, leaving ORDERS without one for the rings that aren't meant to be
  // pressed. The legend calls the same onPress as the slice.
  const orders = ORDERS.map((order) => ({ ...order, onPress: () => setPressed(order.key) }));

  // Without orders the chart still gets one slice of 100 in the disabled colour, since an empty
  // list would leave no ring around the 0. The ring with outside labels sets labelRadius at 70%,
  // beyond its outer 55%, and is kept small to leave room for them. The last one is turned by a
  // start angle of -100 and parted by a padAngle.
  return (
    <States>
      <State name="The nutrients of a plate, and the same as a disc">
        <PieChart size={{ width: 200, height: 200 }} label={words} />
        <PieChart size={{ width: 200, height: 200 }} label={words} innerRadius={0} padAngle={0} strokeWidth={4} />
      </State>
      <State name={`Orders, pressed: ${pressed}`}>
        <PieChartV1
          size={scale(120)}
          label={words}
          outerRadius="85%"
          innerRadius="65%"
          data={orders}
          centerComponent={
            <>
              <Text style={Fonts.text24Bold}>128</Text>
              <Text style={Fonts.text10Semi}>Đơn hàng</Text>
            </>
          }
        />
        {orders.map(({ key, value, onPress }) => (
          <Touchable key={key} onPress={onPress}>
            <Text style={Fonts.text14}>{`${value}% ${key}`}</Text>
          </Touchable>
        ))}
      </State>
      <State name="Without any">
        <PieChartV1
          size={scale(100)}
          label="No orders"
          outerRadius="97%"
          innerRadius="75%"
          data={[slice('none', 100, Colors.disable)]}
          centerComponent={<Text style={Fonts.text24Bold}>0</Text>}
        />
      </State>
      <State name="Labels outside the ring">
        <PieChartV1
          size={scale(170)}
          label={words}
          outerRadius="55%"
          innerRadius="40%"
          labelRadius="70%"
          showLabel
          data={ORDERS}
        />
      </State>
      <State name="Turned, with gaps and decorators">
        <PieChartV1
          size={scale(170)}
          label={words}
          outerRadius="85%"
          innerRadius="50%"
          labelRadius="90%"
          startAngle={-100}
          padAngle={0.03}
          data={ORDERS}
        >
          <Marks />
        </PieChartV1>
      </State>
    </States>
  );
}
