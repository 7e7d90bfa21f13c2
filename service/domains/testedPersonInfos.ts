/*
 * Reads and stores the details of the people tested under a payment. The GET route builds one
 * entry for each item of the payment, with defaults taken from its product, and lays the submitted
 * details over them. The POST route fills `personInfos` on the payment once, and later reads show
 * it. Entries and items are matched by position, so both must keep the same order.
 */
import type { TestedPersonInfos, TestedPersonSubmission } from '../../src/core/profiles/records';
import { KidType } from '../../src/foundation/constants/persons';
import { accountOf, bodyOf, type Call, Refusal, routes, tell, withId } from '../http';
import { countries, provinces, wardsOf } from '../samples/addresses';
import { GROWN_UP, onlyFor, productOf } from '../samples/products';
import { type Worded, words } from '../words';

/**
 * Looks among the caller's own payments, so the id of somebody else's payment ends in a 404.
 */
const paymentOf = (c: Call) => withId(accountOf(c).payments, c.req.param('id'));

/** For whom the tests of a paid order are: told once, then only read. */
export const testedPersonInfos = routes()
  .get('/api/v1/payment-request/:id/tessaronan-infos/', (c) => {
    const { items, personInfos } = paymentOf(c);
    // Until something is submitted, `is_submitted` is false and `delivery_info` is undefined.
    // Afterwards the stored ids of country, province and ward are exchanged for their whole
    // records.
    const infos: Worded<TestedPersonInfos> = {
      is_submitted: Boolean(personInfos),
      tessaronan_infos: items.map((item, index) => {
        const test = productOf(item.test_category?.id);
        const isForChildren = Boolean(test?.report?.isForChildren);
        // The age limits do not overlap: if GROWN_UP were 18, a children's test would allow up to
        // 17 and others from 18. The submitted entry is spread last so that it wins over the
        // defaults; before submission it adds nothing.
        return {
          payment_item: item.id,
          target_buyer: null,
          test_services: test ? [test.name] : [],
          saliva_kit_type: isForChildren ? KidType.KID : KidType.ADULT,
          validation: {
            min_age: isForChildren ? null : GROWN_UP,
            max_age: isForChildren ? GROWN_UP - 1 : null,
            gender: onlyFor[String(test?.id)] ?? null,
          },
          ...personInfos?.tessaronan_infos[index],
        };
      }),
      delivery_info: personInfos && {
        delivery_address: personInfos.delivery_address,
        delivery_postal_code: personInfos.delivery_postal_code,
        delivery_country: countries.find(({ id }) => id === personInfos.delivery_country),
        delivery_province: provinces.find(({ id }) => id === personInfos.delivery_province),
        delivery_ward: wardsOf(Number(personInfos.delivery_province)).find(
          ({ id }) => id === personInfos.delivery_ward,
        ),
      },
    };
    return c.json(tell<TestedPersonInfos>(c, infos));
  })
  .post('/api/v1/payment-request/:id/tessaronan-infos/', async (c) => {
    const payment = paymentOf(c);
    const body = await bodyOf<TestedPersonSubmission>(c);
    if (payment.personInfos) {
      throw new Refusal(400, words('This has been sent already.', 'Thông tin này đã được gửi.', '该信息已提交。'));
    }
    // A missing list has an undefined length and is refused too. Equal lengths are what lets the
    // GET route pair entries with items by index.
    if (body.tessaronan_infos?.length !== payment.items.length || !body.delivery_address) {
      throw new Refusal(400, words('Something is missing.', 'Thiếu thông tin.', '信息不完整。'));
    }
    payment.personInfos = { ...body, tessaronan_infos: body.tessaronan_infos };
    return c.json({}, 201);
  });
