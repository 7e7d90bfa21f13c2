/*
 * Measures how long a large article takes to draw. A press notes the time and flips the flag, the
 * article is rendered, and a layout effect takes the difference and shows it above the text.
 * Closing removes the article, so the next press draws it from nothing.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import Text from '../../src/components/elements/Text';
import Touchable from '../../src/components/elements/Touchable';
import HtmlParagraph from '../../src/components/richText/HtmlParagraph';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { States } from '../States';

/**
 * Mixes headings, links, lists, colours and an element of the app's own, so the measured text is
 * not merely plain paragraphs.
 */
const SECTION = `<h2>Biến thể di truyền và nguy cơ ung thư</h2>
<p>Một số <b>biến thể di truyền</b> làm tăng khả năng mắc bệnh, nhưng <a href="https://tessaron.example">không phải ai mang biến thể</a> cũng sẽ mắc bệnh. Lối sống, môi trường và <em>tiền sử gia đình</em> cũng có vai trò quan trọng.</p>
<ul><li>Khám sàng lọc <strong>định kỳ</strong> theo khuyến nghị của bác sĩ;</li><li>trao đổi với người thân cùng huyết thống;</li><li>giữ lối sống lành mạnh.</li></ul>
<div class="row-view"><diot></diot>Kết quả này <span style="color:#fc1553">không phải là chẩn đoán</span>.</div>`;
/**
 * Counts UTF-8 bytes and not characters, because many Vietnamese letters take two or three.
 * Rounding up keeps the article from falling below 50,000: a section of 900 bytes would be
 * repeated 56 times and give 50,400.
 */
const ARTICLE = SECTION.repeat(Math.ceil(50_000 / new TextEncoder().encode(SECTION).length));

/** A press draws an article of 50 KB and tells how long that kept the phone busy. */
export default function HtmlParagraphLongPage() {
  const { Common, Fonts } = useTheme();
  const [isOpen, setOpen] = useState(false);
  const [time, setTime] = useState<number>();
  // A ref, since noting the time must not cause a render of its own.
  const pressed = useRef(0);

  // Runs when the article is in the page but before the browser paints, so the figure covers
  // rendering and committing, not painting. With `isOpen` as the dependency, the render that
  // `setTime` causes does not measure again, and closing leaves the figure alone.
  useLayoutEffect(() => {
    if (isOpen) setTime(Math.round(performance.now() - pressed.current));
  }, [isOpen]);

  const toggle = () => {
    // Has to come before the flag is flipped, so that the whole render falls within the measured
    // time.
    pressed.current = performance.now();
    setOpen(!isOpen);
  };
  return (
    <States>
      <Touchable style={Common.button.buttonOutline} onPress={toggle} testID="draw">
        <Text style={Fonts.textlightBlue}>{isOpen ? 'Close' : 'Draw'}</Text>
      </Touchable>
      {isOpen && <Text testID="time">{`${time} ms`}</Text>}
      {isOpen && <HtmlParagraph htmlContent={ARTICLE} />}
    </States>
  );
}
