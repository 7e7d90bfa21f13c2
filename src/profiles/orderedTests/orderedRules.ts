/*
 * Turns what the service holds about ordered tests into form values, judges those values and
 * shapes them for sending. orderedValues fills the gaps with defaults, orderedFaults joins the
 * address faults with one mark for the persons, and submissionOf strips the values down to what is
 * sent. personFaults gives the detailed messages of a person, and orderedFaults relies on the same
 * function, so the mark and the messages rest on the same rules. Nothing here keeps state.
 */
import { type AddressValues, addressFaults } from '../../checkout/deliveryAddress/addressRules';
import type { Faults } from '../../components/inputs/useForm';
import type { Country } from '../../core/account/records';
import type { TestedPersonInfo, TestedPersonInfos, TestedPersonSubmission } from '../../core/profiles/records';
import { ageOf } from '../../core/reports/persons';
import { gender } from '../../foundation/constants/persons';
import type { TextKey } from '../../foundation/texts/keys';

interface OrderedValues extends AddressValues {
  items: TestedPersonInfo[];
}

/**
 * A text key with the number its text needs, not yet translated.
 */
type Fault = [key: TextKey, values?: { value: number }];

type PersonFaults = { [Field in 'name' | 'dob' | 'gender']?: Fault };

/**
 * 0 is a number and so a real limit; null and undefined aren't.
 */
const isLimit = (age: number | null | undefined): age is number => typeof age === 'number';

/** No bound means no limit. */
function ageFault({ dob, validation = {}, test_services = [] }: TestedPersonInfo, now: Date): Fault | undefined {
  if (!dob) return ['please_enter_birthday'];
  const { min_age: least, max_age: most } = validation;
  const isOne = test_services.length === 1;
  const age = ageOf(dob, now);
  // A birth date after today ends here, before a limit is compared.
  if (age === undefined) return ['profile.service_not_applicable_age'];
  // Both limits are inclusive: with a highest age of 12, somebody of 12 passes and somebody of 13
  // gets the message with 12.
  if (isLimit(most) && age > most) {
    return [isOne ? 'profile.service_available_under' : 'profile.services_available_under', { value: most }];
  }
  if (isLimit(least) && age < least) {
    return [isOne ? 'profile.service_available_over' : 'profile.services_available_over', { value: least }];
  }
  return undefined;
}

function genderFault({ gender: chosen, validation, test_services = [] }: TestedPersonInfo): Fault | undefined {
  // A choice is needed even where the tests ask for no particular one.
  if (chosen !== gender.MALE && chosen !== gender.FEMALE) return ['please_select_gender'];
  const wanted = validation?.gender;
  if (!wanted || wanted === chosen) return undefined;
  const isOne = test_services.length === 1;
  if (wanted === gender.MALE) return [isOne ? 'profile.service_available_male' : 'profile.services_available_male'];
  return [isOne ? 'profile.service_available_female' : 'profile.services_available_female'];
}

/** What is missing or doesn't go with the tests of one item. */
export const personFaults = (item: TestedPersonInfo, now = new Date()): PersonFaults => ({
  name: item.name?.trim() ? undefined : ['full_name_is_required'],
  dob: ageFault(item, now),
  gender: genderFault(item),
});

/**
 * Takes the item alone: handed straight to every(), personFaults would get the index as its now.
 */
const isComplete = (item: TestedPersonInfo): boolean => !Object.values(personFaults(item)).some(Boolean);

/** The messages of the persons stand with their fields: here it only counts that something is wrong. */
export const orderedFaults = ({ items, ...address }: OrderedValues): Faults<OrderedValues> => ({
  ...addressFaults(address),
  items: items.every(isComplete) ? undefined : 'require',
});

/** What the form begins with. */
export function orderedValues(infos: TestedPersonInfos | undefined, home: Country | undefined): OrderedValues {
  const { delivery_info: delivery } = infos ?? {};
  const postalCode = delivery?.delivery_postal_code ?? '';
  // A postal code without its country is from abroad
  const usual: Country = { name: 'Vietnam', code: postalCode ? '' : 'VNM', is_deliverable: true };
  // The country comes from the stored delivery, else from home if there is no postal code, else
  // from the default above. With the code 018956 and no country, home is passed over and the
  // country code stays empty.
  return {
    items: infos?.tessaronan_infos ?? [],
    delivery_country: delivery?.delivery_country ?? ((!postalCode && home) || usual),
    delivery_province: delivery?.delivery_province ?? null,
    delivery_district: delivery?.delivery_district ?? null,
    delivery_ward: delivery?.delivery_ward ?? null,
    delivery_postal_code: postalCode,
    address: delivery?.delivery_address ?? '',
  };
}

/**
 * Divisions and country shrink to their ids, and the limits and test names of a person aren't sent
 * back.
 */
export const submissionOf = ({ items, address, ...delivery }: OrderedValues): TestedPersonSubmission => ({
  tessaronan_infos: items.map(({ name, dob, gender: sex, payment_item, target_buyer }) => ({
    name: name?.trim(),
    dob,
    gender: sex,
    payment_item,
    target_buyer,
  })),
  delivery_address: address,
  delivery_province: delivery.delivery_province?.id,
  delivery_district: delivery.delivery_district?.id,
  delivery_country: delivery.delivery_country?.id,
  delivery_ward: delivery.delivery_ward?.id,
  delivery_postal_code: delivery.delivery_postal_code,
});
