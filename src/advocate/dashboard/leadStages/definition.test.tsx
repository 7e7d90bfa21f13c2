/*
 * Closes the dialog in three ways and checks that each asks the caller to close exactly once, and
 * which events are logged on the way.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import LayerHost from '../../../components/layers/LayerHost';
import { provideLogEvent } from '../../../foundation/logEvent';
import { pressBack } from '../../../platform/back/listeners';
import ModalDefinitionLead from './ModalDefinitionLead';

/**
 * Finds an element even where it is hidden from accessibility, which the query would skip by
 * default.
 */
const press = (id: string) => fireEvent.press(screen.getByTestId(id, { includeHiddenElements: true }));
const closed = ['V1_CLOSE_MODAL_DEFINITION_LEAD'];

it.each([
  ['its button', () => press('close-definition'), closed],
  ['a press beside it', () => press('dialog-backdrop'), closed],
  ['Back, which nobody counts', () => act(() => void pressBack()), []],
])('what leads are is closed by %s', (_, close, events) => {
  const [log, closeModal] = [jest.fn(), jest.fn()];
  provideLogEvent(log);
  render(
    <LayerHost>
      <ModalDefinitionLead visible closeModal={closeModal} />
    </LayerHost>,
  );
  close();
  // `closeModal` is a mock, so `visible` stays true: what is counted is the request to close, not
  // the disappearance.
  expect(closeModal).toHaveBeenCalledTimes(1);
  expect(log.mock.calls.map(([name]) => name)).toEqual(events);
});
