/*
 * Shows the zoomable picture with a wide and a high image in frames of the same height. The sizes
 * are passed beside the source, as numbers.
 */
import ImageZoom from '../../src/components/imageZoom/ImageZoom';
import { Images } from '../../src/foundation/theme/Images';
import { State, States } from '../States';

/**
 * At a width of 375 the first picture is 280 high and fits into 320; the second is 670 high and
 * must shrink or be cut.
 */
const look = { height: 320, backgroundColor: '#f1f3f7' };

export default function ImageZoomPage() {
  return (
    <States>
      <State isWide name="Wide picture">
        <ImageZoom
          imageWidth={375}
          imageHeight={280}
          source={Images.ONBOARDING_DEFAULT}
          label="A greeting"
          style={look}
        />
      </State>
      <State isWide name="High picture">
        <ImageZoom
          imageWidth={375}
          imageHeight={670}
          source={Images.banner_birthday_vi}
          label="A birthday banner"
          style={look}
        />
      </State>
    </States>
  );
}
