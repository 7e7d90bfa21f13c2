/*
 * Shows pictures and article rows in their loaded, missing and failed forms. The pictures are data
 * addresses built in place, so no network is involved. A button swaps a broken address for a good
 * one, to see the view recover from its failure.
 */
import { useState } from 'react';
import Text from '../../src/components/elements/Text';
import Touchable from '../../src/components/elements/Touchable';
import ImageView from '../../src/components/pictures/ImageView';
import ArticleItem from '../../src/components/rows/ArticleItem';
import { State, States } from '../States';

/**
 * Encoding is required: a bare # in the colour would begin the fragment of the address and cut the
 * picture off. '#a2e273' becomes '%23a2e273'.
 */
const drawn = (width: number, height: number, colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${colour}"/></svg>`,
  )}`;

const BROKEN = 'data:image/png;base64,AAAA';

/**
 * From full to bare: a long title with HTML entities and a picture, a short title without a
 * picture, and a record with nothing but its id.
 */
const articles = [
  {
    id: 1,
    title:
      'Genetic testing &#8211; what it can tell &amp; what it can&#8217;t &#8211; a guide for families and doctors',
    created_at: '2026-03-05T08:00:00Z',
    featured_image: { data: { url: drawn(300, 200, '#7ca7f4') } },
  },
  { id: 2, title: 'Ung thư vú', created_at: '2026-11-25T08:00:00Z' },
  { id: 3 },
];

export default function PicturesPage() {
  // Begins with the address that fails; the button replaces it while the same view stays mounted.
  const [source, setSource] = useState(BROKEN);
  return (
    <States>
      <State name="ImageView: loaded, without an address">
        <ImageView source={{ uri: drawn(400, 300, '#a2e273') }} width={160} style={{ borderRadius: 8 }} />
        <ImageView source={{}} width={160} />
      </State>
      <State name="Failed, until the next address">
        <ImageView source={{ uri: source }} width={160} />
        <Touchable onPress={() => setSource(drawn(400, 100, '#feeb38'))} testID="next">
          <Text>Next address</Text>
        </Touchable>
      </State>
      <State name="ArticleItem: long, short, empty">
        {articles.map((article) => (
          <ArticleItem key={article.id} item={article} onClickItem={() => undefined} />
        ))}
      </State>
    </States>
  );
}
