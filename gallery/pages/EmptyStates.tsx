/*
 * Shows what takes the place of content that is empty, could not be loaded or has no connection.
 * The first four fill a wide state; the last state puts the three kinds into cards, where the two
 * with a retry get `isPart`. The page keeps no state, and the texts and drawings come in as props.
 */
import Card from '../../src/components/elements/Card';
import EmptyState from '../../src/components/loading/EmptyState';
import NoConnection from '../../src/components/loading/NoConnection';
import TryAgain from '../../src/components/loading/TryAgain';
import { Images } from '../../src/foundation/theme/Images';
import { State, States } from '../States';

/**
 * Nothing is loaded here, so trying again has no effect and the notice stays in view.
 */
const press = () => undefined;

export default function EmptyStatesPage() {
  return (
    <States>
      <State name="Nothing here" isWide>
        <EmptyState drawing={Images.IC_NO_TRANSACTION} text="Bạn chưa có giao dịch nào." />
      </State>
      <State name="With a title and a button" isWide>
        <EmptyState
          drawing={Images.IC_NO_PROFILE}
          title="You have no gene profiles"
          text="Add a profile to follow the sample and read the reports here."
          button={{ title: 'Add a profile', onPress: press }}
        />
      </State>
      <State name="Could not be loaded" isWide>
        <TryAgain onPress={press} />
      </State>
      <State name="No connection" isWide>
        <NoConnection onPress={press} />
      </State>
      <State name="In cards">
        <Card>
          <EmptyState text="Chưa có người thân nào." />
        </Card>
        <Card>
          <TryAgain onPress={press} isPart />
        </Card>
        <Card>
          <NoConnection onPress={press} isPart />
        </Card>
      </State>
    </States>
  );
}
