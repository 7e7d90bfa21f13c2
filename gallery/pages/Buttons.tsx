/*
 * Shows the button in its kinds and conditions: disabled, loading, with a title too long for one
 * line, and in the bar at the bottom of a page. Nothing here keeps state, so the looks depend on
 * the props alone.
 */
import BottomBar from '../../src/components/elements/BottomBar';
import Button from '../../src/components/elements/Button';
import { State, States } from '../States';

/**
 * Does nothing; a loading button stays that way because its prop is fixed. Pressing is there to
 * see the feedback of the button itself.
 */
const press = () => undefined;

export default function ButtonsPage() {
  return (
    <States>
      <State name="Main">
        <Button title="Book a consultation" onPress={press} />
      </State>
      <State name="Outline">
        <Button title="Để sau" kind="outline" onPress={press} />
      </State>
      <State name="Danger: gives up or deletes">
        <Button title="Hủy thanh toán" kind="danger" onPress={press} />
      </State>
      <State name="Link">
        <Button title="View receipt details" kind="link" onPress={press} />
      </State>
      <State name="Not possible yet">
        <Button title="Tiếp tục" onPress={press} disabled />
      </State>
      <State name="Loading">
        <Button title="Gửi" onPress={press} loading />
        <Button title="Gửi" kind="outline" onPress={press} loading style={{ marginTop: 12 }} />
      </State>
      <State name="More words than a line holds">
        <Button title="Xác nhận thông tin người được xét nghiệm và tiếp tục đến thanh toán" onPress={press} />
      </State>
      <State name="At the bottom of a page" isWide>
        <BottomBar>
          <Button title="Check out" onPress={press} />
        </BottomBar>
      </State>
    </States>
  );
}
