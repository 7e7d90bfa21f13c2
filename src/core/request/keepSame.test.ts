import { keepParts, keepSame } from './keepSame';

const former = { results: [{ id: 1, prices: [5] }, { id: 2, name: 'A' }, { id: 3 }], links: { next: null } };

it('keeps the parts that have not changed, and no others', () => {
  const next = {
    results: [
      { id: 1, prices: [5] },
      { id: 2, name: 'B' },
      { id: 3, name: undefined },
    ],
    links: {},
  };
  const kept = keepParts(former, next);
  expect(kept).toStrictEqual(next);
  expect(kept.results.map((row, place) => row === former.results[place])).toEqual([true, false, false]);

  expect(keepSame({ name: 'A', phone: '1' }, { name: 'A', email: undefined })).toStrictEqual({
    name: 'A',
    email: undefined,
  });

  const copy = JSON.parse(JSON.stringify(former));
  expect(keepSame(former, copy)).toBe(former);
  expect(keepParts(former, copy)).not.toBe(former);
  expect(keepParts(former, copy).results).toBe(former.results);
});

it('leaves alone what is no plain record or list', () => {
  const date = new Date(5);
  expect(keepSame({ date: new Date(4) }, { date }).date).toBe(date);
  expect(keepSame([1, 2], { 0: 1, 1: 2 })).toStrictEqual({ 0: 1, 1: 2 });
});
