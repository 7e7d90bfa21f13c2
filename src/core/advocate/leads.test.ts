import { editedLeadBody, interestsBody, type LeadValues, newLeadBody, newRelativeBody, valuesOf } from './leads';

const empty: LeadValues = {
  name: 'An',
  phone: '',
  dialCode: '+84',
  cif: '',
  address: '',
  email: '',
  age: '',
  gender: '',
  birthday: '',
  tier: null,
  marriage: '',
  children: '',
  note: '',
  relationship: null,
};

const full: LeadValues = {
  name: 'An',
  phone: '0090111',
  dialCode: '+65',
  cif: '77',
  address: '1 Road',
  email: 'an@example.com',
  age: '036',
  gender: 2,
  birthday: '07/03/1990',
  tier: { id: 6, name: 'Gold' },
  marriage: 1,
  children: '2',
  note: 'Calls back',
  relationship: { id: 4, name: 'Wife' },
};

/** What goes over the line: members without a value are left out. */
const sent = (body: object) => JSON.parse(JSON.stringify(body));

test('a new lead goes out as numbers; what nobody knows is left out, empty or null, by its member', () => {
  expect(sent(newLeadBody({ ...empty, phone: '0901' }, []))).toEqual({
    test_category_ids: [],
    customer_name: 'An',
    customer_phone: '+84901',
    customer_address: '',
    customer_email: '',
    customer_age: null,
    customer_gender: null,
    note: '',
    customer_cif: '',
  });
  expect(sent(newLeadBody(full, [3, 1]))).toEqual({
    test_category_ids: [3, 1],
    customer_name: 'An',
    customer_phone: '+6590111',
    customer_address: '1 Road',
    customer_email: 'an@example.com',
    customer_age: 36,
    customer_gender: 2,
    note: 'Calls back',
    customer_dob: '07/03/1990',
    customer_marriage: 1,
    customer_number_children: 2,
    customer_type: 'Gold',
    customer_cif: '77',
  });
  expect(sent(newLeadBody({ ...empty, age: '0', marriage: 0, children: '0' }, []))).toMatchObject({
    customer_age: null,
    customer_marriage: 0,
    customer_number_children: 0,
  });
  expect(sent(newLeadBody({ ...empty, children: '00' }, []))).not.toHaveProperty('customer_number_children');
});

test('a relative may have no number, and is single unless married', () => {
  expect(sent(newRelativeBody(empty, 5))).toEqual({
    lead: 5,
    contact_name: 'An',
    contact_phone: null,
    contact_address: null,
    contact_email: null,
    age: null,
    gender: null,
    note: null,
    dob: null,
    has_married: false,
    number_of_children: null,
    customer_type: null,
    relationship_to_lead: null,
    cif: '',
  });
  expect(sent(newRelativeBody(full, 5))).toMatchObject({
    contact_phone: '+6590111',
    has_married: true,
    number_of_children: 2,
    relationship_to_lead: 4,
  });
});

describe('a changed lead', () => {
  const lead = {
    id: 9,
    contact_name: 'An',
    userprofile: { phone: '+84901', address: null, gender: 3 },
    age: 0,
    number_children: 0,
    marital_status: 0,
    test_categories: [{ id: 201 }],
    note: null,
  };

  it('goes back as it came where nothing was typed, numbers as texts', () => {
    expect(sent(editedLeadBody(valuesOf(lead), lead))).toEqual({
      test_category_ids: [201],
      customer_name: 'An',
      customer_phone: '+84901',
      customer_address: null,
      customer_email: '',
      customer_age: null,
      customer_gender: null,
      note: null,
      customer_type: null,
      marriage_status: 0,
      number_children: '0',
      customer_cif: '',
      customer_marriage: 0,
      customer_number_children: '0',
    });
  });

  it('loses what was emptied', () => {
    const former = { ...lead, cif: '77', number_children: 2, note: 'Old' };
    const body = sent(editedLeadBody({ ...valuesOf(former), cif: '', children: '', note: '' }, former));
    expect(body).toMatchObject({ customer_cif: '', customer_number_children: null, number_children: null, note: '' });
  });

  it('keeps all else when only its services of interest change', () => {
    expect(sent(interestsBody({ ...lead, age: 40 }, []))).toEqual({
      test_category_ids: [],
      customer_name: 'An',
      customer_phone: '+84901',
      customer_address: null,
      customer_email: '',
      customer_age: '40',
      customer_gender: 3,
      note: null,
    });
  });
});
