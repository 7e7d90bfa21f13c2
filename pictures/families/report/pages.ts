/*
 * Draws two pictures and a logo for the report and maps them to their names. Each is a Drawing
 * that joins markup from back to front, so the order of the terms decides what covers what. The
 * places inside are fixed numbers; hiddenHighlight alone reads the frame, to fill its white
 * ground.
 */
import { colour } from '../../parts/colours';
import { envelope, groundShadow, scoreCurve, sheet } from '../../parts/papers';
import { resultSign } from '../../parts/signs';
import { at, box, circle, clipped, type Drawing, ellipse, type Family, shape, stroke } from '../../parts/svg';
import { backdrop, sparkles } from '../../parts/things';
import { words } from '../../parts/words';

/** The report slips into an envelope, which is on its way. */
const requested: Drawing = () => {
  // The envelope comes in two layers so that something can be drawn between them.
  const { behind, before } = envelope(true);
  // The sheet must stay between behind and before, or it no longer looks tucked in. Both layers
  // need the same place and scale to meet. The red label and its words come after them and so lie
  // on top.
  return (
    backdrop(100, 82, 184, 132) +
    at(100, 146, groundShadow(56)) +
    stroke('M18 96H34M10 110H30M22 124H38', '#a9c7fb', 3.4) +
    at(104, 106, behind, { scale: 1.24 }) +
    at(104, 70, sheet({ width: 74, height: 94, content: 'report' })) +
    at(104, 106, before, { scale: 1.24 }) +
    box(118, 50, 36, 18, colour.softRed, 5) +
    words('PDF', 136, 63.4, { size: 12, colour: colour.white, weight: 800, from: 'middle' }) +
    at(154, 128, resultSign('done', 19)) +
    sparkles(
      [
        [44, 40],
        [166, 40],
        [152, 20],
      ],
      '#ffcf6b',
      8,
    )
  );
};

/** What a locked highlight card hides, in plain shapes: the client blurs it. */
const hiddenHighlight: Drawing = (frame) =>
  box(0, 0, frame.width, frame.height, colour.white) +
  circle(28, 30, 16, colour.paleBlue) +
  circle(28, 30, 8, colour.blue) +
  box(54, 20, 92, 8, '#9db9ee', 4) +
  box(54, 34, 62, 7, colour.paleBlue, 3.5) +
  at(12, 98, scoreCurve(colour.blue, colour.paleBlue), { scale: 1.4 });

/**
 * Shared by the cheeks and both words of the logo, so they change together.
 */
const babyPink = '#E63F80';

const nestlingPlus: Drawing = () => {
  // Serves as the filled face and as the clip for the hair, which reaches out to 18 and is cut
  // back to the face's edge at 17.
  const face = 'M-17 1C-17-11-9-17 0-17S17-11 17 1C17 11 9 17 0 17S-17 11-17 1Z';
  // The ears are circles round x = -17 and 17, right on the face's edge; drawn first, they lose
  // their inner halves under the face.
  return (
    at(
      23,
      26,
      circle(-17, 2, 4, '#fbc9b0') +
        circle(17, 2, 4, '#fbc9b0') +
        shape(face, '#fddcc8') +
        clipped(face, shape('M-18-8C-12-18 12-18 18-8C10-13-6-13-18-8Z', '#8a553a', { opacity: 0.85 })) +
        stroke('M0-17C-1-23 6-23 4-18', '#8a553a', 2.4) +
        circle(-6.4, 2, 1.9, '#33364d') +
        circle(6.4, 2, 1.9, '#33364d') +
        ellipse(-10, 6.6, 3, 2, babyPink, { opacity: 0.35 }) +
        ellipse(10, 6.6, 3, 2, babyPink, { opacity: 0.35 }) +
        stroke('M-3.4 7.4Q0 11 3.4 7.4', '#b5534f', 1.7),
    ) +
    words('Nestling', 48, 33.6, { size: 23, colour: babyPink, weight: 800, spacing: -0.6 }) +
    words('Plus', 146, 33.6, { size: 15, colour: babyPink, weight: 700 })
  );
};

export const pages: Family = {
  'pdf_request_successful.png': requested,
  'trait_background.png': hiddenHighlight,
  'logo_nestling_plus.png': nestlingPlus,
};
