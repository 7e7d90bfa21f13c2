/*
 * Draws short markup through `HtmlParagraph` and checks the outcome: which style a text ends up
 * with, where a link leads, whether a long text is complete, and what becomes of numbers and
 * missing content. Styles are read from the drawn element, so the tests hold for the result and
 * not for the way it was merged.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, StyleSheet } from 'react-native';
import { Fonts } from '../../foundation/theme/Fonts';
import { scale } from '../../foundation/theme/sizes';
import HtmlParagraph from './HtmlParagraph';

/**
 * `getByText` throws unless exactly one text matches, so the style can't come from the wrong
 * element.
 */
const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

test('the base text is the one that the page asks for', () => {
  const markup = '<p>Plain</p><p><span class="semiBold">Half</span> bold</p>';
  const { rerender } = render(<HtmlParagraph htmlContent={markup} FontStyle={{ fontSize: 60, color: 'red' }} />);
  expect(styleOf('Plain')).toMatchObject({
    fontFamily: Fonts.REGULAR_FONT,
    fontSize: 60,
    lineHeight: 82,
    color: 'red',
  });

  rerender(<HtmlParagraph htmlContent={markup} FontStyle={{ fontSize: 60, color: 'red' }} newFont justifyAlign />);
  expect(styleOf('Plain')).toMatchObject({
    fontSize: scale(14),
    lineHeight: scale(24),
    color: '#242424',
    textAlign: 'justify',
  });
  // The base text has changed to `scale(14)`, but the class "semiBold" still follows `FontStyle`.
  // Size and colour show up on this run because they now differ from its paragraph.
  expect(styleOf('Half')).toMatchObject({ fontFamily: Fonts.SEMI_BOLD_FONT, fontSize: 60, color: 'red' });
});

test("a page's record for a tag takes the place of the usual one", () => {
  const { rerender } = render(<HtmlParagraph htmlContent="<h2>Title</h2>" />);
  expect(styleOf('Title')).toMatchObject({ fontFamily: Fonts.BOLD_FONT, paddingTop: 20 });
  // The usual record has to go as a whole: merged with this one, its padding of 20 would add to
  // the margin of 25 and give 45.
  rerender(<HtmlParagraph htmlContent="<h2>Title</h2>" tagsStyles={{ h2: { marginTop: 25 } }} />);
  const { fontFamily, marginTop, paddingTop } = styleOf('Title');
  // Accents get room inside the box, and nothing around it moves
  expect([fontFamily, Number(marginTop) + Number(paddingTop)]).toEqual([Fonts.BOLD_FONT, 25]);
});

test('a press on a link opens its address outside', () => {
  // Rejects, as it does where no app takes the address; the test asks only which address was
  // passed on.
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('nothing can open it'));
  render(<HtmlParagraph htmlContent='Call <a href="tel:19001234">1900 1234</a>' />);
  fireEvent.press(screen.getByRole('link', { name: '1900 1234' }));
  expect(openURL).toHaveBeenCalledWith('tel:19001234');
});

test('a long text is drawn to its end, and anew when it changes', () => {
  // Sixty paragraphs exceed the 20 boxes drawn at first, so the last one appears only when the
  // deferred rest has followed.
  const article = (name: string) => Array.from({ length: 60 }, (_, index) => `<p>${name} ${index}</p>`).join('');
  const { rerender } = render(<HtmlParagraph htmlContent={article('An')} />);
  expect(screen.getByText('An 59')).toBeVisible();
  rerender(<HtmlParagraph htmlContent={article('Bình')} />);
  // Nothing of the former text may stay, neither from its beginning nor from its deferred rest.
  expect(screen.queryByText(/An/)).toBeNull();
  expect(screen.getByText('Bình 59')).toBeVisible();
});

test('a bare number is a text, zero too', () => {
  const { rerender } = render(<HtmlParagraph htmlContent={12.5} />);
  expect(screen.getByText('12.5')).toBeVisible();
  // Zero is falsy, so a check by truth in place of `??` would lose it.
  rerender(<HtmlParagraph htmlContent={0} />);
  expect(screen.getByText('0')).toBeVisible();
});

test.each([undefined, null, ''])('nothing is drawn for %p', (htmlContent) => {
  render(<HtmlParagraph htmlContent={htmlContent} />);
  expect(screen.queryByText(/./)).toBeNull();
});
