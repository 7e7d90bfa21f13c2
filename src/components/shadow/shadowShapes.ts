import { hexToHsl, hslToHex } from '../../foundation/formats/colors';

export interface ShadowBox {
  /** Of the box that casts the shadow. */
  width?: number;
  height?: number;
  borderRadius?: number;
  offsetX?: number;
  offsetY?: number;
  /** Width of the band over which the shadow fades out: half of it lies inside the box's edge, half outside. */
  blur?: number;
  /** Grows the shadow on every side. */
  spread?: number;
}

/** Reads #rgb and #rrggbb, the # may be missing. */
export function hexToRgb(text: string): { r: number; g: number; b: number } | undefined {
  const digits = /^#?([\da-f]{3}|[\da-f]{6})$/i.exec(text)?.[1];
  if (!digits) return undefined;
  const value = Number.parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits, 16);
  return { r: value >> 16, g: (value >> 8) & 255, b: value & 255 };
}

/** The tones into which light from the upper left turns a base colour. */
export function tonesOf(color: string) {
  const { h, s, l } = hexToHsl(color);
  return {
    light: hslToHex(Math.max(h - 2, 0), s, Math.min(l + 5, 100)),
    mid: hslToHex(h, s, Math.max(l - 5, 0)),
    dark: hslToHex(h, s, Math.max(l - 20, 0)),
  };
}

const positive = (size: number) => Math.max(size, 0);

/**
 * A solid middle, four strips and four quarter rings around it that fade outwards, and where all that lies
 * against the box. Nothing for a box that has no size yet.
 */
export function shapesOf(box: ShadowBox) {
  const { width = 0, height = 0, borderRadius = 0, offsetX = 0, offsetY = 0, blur = 3, spread = 0 } = box;
  if (width <= 0 || height <= 0) return undefined;

  const band = positive(blur);
  const solid = { width: positive(width + 2 * spread - band), height: positive(height + 2 * spread - band) };
  const corner = Math.min(borderRadius, width / 2, height / 2);
  const inner = corner > 0 ? positive(corner + spread - band / 2) : 0;
  const outer = inner + band;
  const right = solid.width + 2 * band;
  const bottom = solid.height + 2 * band;
  const across = positive(solid.width - 2 * inner);
  const down = positive(solid.height - 2 * inner);
  const arcOut = `A${outer} ${outer} 0 0 1`;
  const arcIn = `A${inner} ${inner} 0 0 0`;

  return {
    left: (width - right) / 2 + offsetX,
    top: (height - bottom) / 2 + offsetY,
    width: right,
    height: bottom,
    /** How far from a corner's centre the fading begins, as a share of its radius. */
    fadeStart: outer > 0 ? inner / outer : 0,
    solid: { x: band, y: band, rx: inner, ...solid },
    corners: {
      leftTop: `M0 ${outer}${arcOut} ${outer} 0v${band}${arcIn} ${band} ${outer}Z`,
      rightTop: `M${right - outer} 0${arcOut} ${right} ${outer}h${-band}${arcIn} ${right - outer} ${band}Z`,
      rightBottom: `M${right} ${bottom - outer}${arcOut} ${right - outer} ${bottom}v${-band}${arcIn} ${right - band} ${bottom - outer}Z`,
      leftBottom: `M${outer} ${bottom}${arcOut} 0 ${bottom - outer}h${band}${arcIn} ${outer} ${bottom - band}Z`,
    },
    edges: {
      top: { x: outer, y: 0, width: across, height: band },
      right: { x: right - band, y: outer, width: band, height: down },
      bottom: { x: outer, y: bottom - band, width: across, height: band },
      left: { x: 0, y: outer, width: band, height: down },
    },
  };
}
