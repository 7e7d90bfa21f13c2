import { countOf, listIn, nextOf, rowsOf } from './paging';

const rows = [{ id: 1 }, { id: 2 }];
const next = 'https://service.example/list/?page=2';

it.each([
  ['a page', { results: rows, links: { next }, meta: { pagination: { count: 25 } } }, [rows, next, 25]],
  ['the last page', { results: rows, links: { next: null } }, [rows, undefined, 2]],
  ['a page that names the next one at its top', { results: rows, next }, [rows, next, 2]],
  [
    'a page with a link in the place of an address',
    { results: rows, next: `<a href="${next}">` },
    [rows, undefined, 2],
  ],
  ['a bare list', rows, [rows, undefined, 2]],
  ['an empty record', {}, [[], undefined, 0]],
  ['nothing', undefined, [[], undefined, 0]],
])('reads %s', (_, list, expected) => {
  expect([rowsOf(list), nextOf(list), countOf(list)]).toEqual(expected);
});

it.each([
  ['no rows', { results: [] }, true],
  ['a record in place of none', { results: {} }, true],
  ['none of that', { meta: {} }, false],
])('an answer with %s: is a list', (_, list, isList) => {
  expect(Boolean(listIn(list as never))).toBe(isList);
});
