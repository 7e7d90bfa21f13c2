import { escapeHtml } from './escapeHtml';
import { plainText } from './parseHtml';

test('a typed text stays what it is inside markup', () => {
  const typed = `An <b>&amp; "Bình's" < 5`;
  expect(plainText(`<p title="${escapeHtml(typed)}">${escapeHtml(typed)}</p>`)).toBe(typed);
  expect(escapeHtml(undefined)).toBe('');
});

test('a headline is read without its markup', () => {
  expect(plainText('Can&#8217;t <em>wait</em> &amp; see<script>x()</script>')).toBe('Can’t wait & see');
  expect(plainText(null)).toBe('');
});
