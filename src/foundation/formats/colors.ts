interface Hsl {
  /** Degrees. */
  h: number;
  /** Per cent. */
  s: number;
  l: number;
}

/** Takes six hex digits, with or without "#". */
export function hexToHsl(hex: string): Hsl {
  const value = Number.parseInt(hex.replace('#', ''), 16);
  const red = ((value >> 16) & 255) / 255;
  const green = ((value >> 8) & 255) / 255;
  const blue = (value & 255) / 255;
  const largest = Math.max(red, green, blue);
  const chroma = largest - Math.min(red, green, blue);
  const lightness = largest - chroma / 2;

  let sector = 0;
  if (chroma > 0) {
    if (largest === red) sector = ((green - blue) / chroma + 6) % 6;
    else if (largest === green) sector = (blue - red) / chroma + 2;
    else sector = (red - green) / chroma + 4;
  }
  return {
    // A red that is nearly pure rounds up to the full circle
    h: Math.round(sector * 60) % 360,
    s: Math.round((chroma && chroma / (1 - Math.abs(2 * lightness - 1))) * 100),
    l: Math.round(lightness * 100),
  };
}

export function hslToHex(h: number, s: number, l: number): string {
  const lightness = l / 100;
  const reach = (s / 100) * Math.min(lightness, 1 - lightness);
  const channel = (offset: number) => {
    const position = (offset + h / 30) % 12;
    const value = lightness - reach * Math.max(-1, Math.min(position - 3, 9 - position, 1));
    return Math.round(value * 255)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${channel(0)}${channel(8)}${channel(4)}`;
}

/** What a colour of six hex digits becomes on white when it is so opaque: a ground whose contrast can be reckoned. */
export function onWhite(hex: string, opacity = 0.2): string {
  const value = Number.parseInt(hex.replace('#', ''), 16);
  const mixed = [16, 8, 0].map((shift) => Math.round(255 - (255 - ((value >> shift) & 255)) * opacity));
  return `#${mixed.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}
