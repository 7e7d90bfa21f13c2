import { useState } from 'react';
import Button from '../../src/components/elements/Button';
import type { TestedPerson } from '../../src/core/profiles/records';
import { typeView } from '../../src/foundation/constants/persons';
import { Values } from '../../src/foundation/constants/reports';
import CardNotifySendSample from '../../src/profiles/pickUp/CardNotifySendSample';
import ModalSendSample from '../../src/profiles/pickUp/ModalSendSample';
import ProfileItem from '../../src/profiles/testedPersons/ProfileItem';
import { State, States } from '../States';

const person: TestedPerson = {
  id: 1,
  name: 'Nguyễn Hoàng Phương Thảo Vy Trần Lê Thị Ánh Tuyết',
  tessaron_id: 'TS10031',
  gender: 2,
  test_reports: [
    { id: 1, service: { name: 'Khả năng thích ứng với chế độ ăn' }, state: { slug: Values.STATE_REPORT_ISSUANCE } },
    { id: 2, service: { name: 'Sleep' }, time_until_report_issuance: 3 },
  ],
};
const kits = [{ id: 1, tessaron_id: 'TS10031', customer_data: { name: 'Trần Gia Bin' } }];
const nowhere = { id: '', name: '' };
const stay = () => undefined;

export default function TestedPersonsPage() {
  const [isAsking, setAsking] = useState(false);
  return (
    <States>
      <State isWide name="Cards">
        <ProfileItem item={person} typeView={typeView.reportView} />
      </State>
      <State isWide name="Rows">
        <ProfileItem item={person} typeView={typeView.listView} />
      </State>
      <State isWide name="CardNotifySendSample">
        <CardNotifySendSample onPress={() => setAsking(true)} access_new_homepage />
      </State>
      <Button title="ModalSendSample" onPress={() => setAsking(true)} />
      <ModalSendSample
        isOpen={isAsking}
        kitsCollect={kits}
        listKitSelect={kits}
        division={{ province: nowhere, district: nowhere, ward: nowhere }}
        customerAddress=""
        note=""
        setNote={stay}
        loading={false}
        canSend={false}
        onClose={() => setAsking(false)}
        onEditKit={stay}
        showAddressModal={stay}
        submitRequest={stay}
      />
    </States>
  );
}
