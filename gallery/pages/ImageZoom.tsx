import ImageZoom from '../../src/components/imageZoom/ImageZoom';
import { Images } from '../../src/foundation/theme/Images';
import { State, States } from '../States';

const look = { height: 300, backgroundColor: '#f1f3f7' };

export default function ImageZoomPage() {
  return (
    <States isWide>
      <State name="Wide picture">
        <ImageZoom imageWidth={600} imageHeight={400} source={Images.BG_IMG_LOADING} style={look} />
      </State>
      <State name="High picture">
        <ImageZoom imageWidth={300} imageHeight={500} source={Images.BG_IMG_LOADING} style={look} />
      </State>
    </States>
  );
}
