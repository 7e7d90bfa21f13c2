import { startClient } from '../../../testing/startClient';
import { loads } from '../request/loads';
import { personConfirmed } from './confirmed';

const an = { id: 9901, name: 'An', dob: '01/02/1990' };
const report = { id: 1, customer: an };

it.each([
  ['an open report', ['report', 'sections', '1'], report, { customer: { name: 'Ân', dob: '07/03/1990' } }],
  ['one told trait by trait', ['report', 'traits', '1'], report, { customer: { name: 'Ân' } }],
  ['the report cards', ['reportCards'], [report], [{ customer: { name: 'Ân' } }]],
  ['the previews', ['reportPreviews'], { reports: [report] }, { reports: [{ customer: { name: 'Ân' } }] }],
  ['the persons', ['persons', 'all'], [an, { id: 2, name: 'Bảo' }], [{ name: 'Ân' }, { name: 'Bảo' }]],
  ['the genetic profile', ['persons', 'genes', '9901'], an, { name: 'Ân' }],
  ['a report of somebody else', ['report', 'sections', '2'], { id: 2, customer: { id: 2 } }, { customer: { id: 2 } }],
])('a confirmed person has the new name at once on %s', async (_, key, told, known) => {
  await startClient();
  loads.setQueryData(key, told);
  personConfirmed({ customer_id: 9901, name: 'Ân', email: '', gender: 2, dob: '1990-03-07', phone: '', user_id: 1 });
  expect(loads.getQueryData(key)).toMatchObject(known);
});
