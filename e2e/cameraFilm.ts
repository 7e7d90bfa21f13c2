import { readFile, writeFile } from 'node:fs/promises';
import { chromium, type Page, test } from '@playwright/test';
import { prepareZXingModule, type WriteInputBarcodeFormat, writeBarcode } from 'zxing-wasm/writer';

const WIDTH = 640;
const HEIGHT = 480;
/** Brightness in films, and what stands there for "no colour". */
const [BLACK, WHITE, GREY] = [16, 235, 128];

/** Writes a film of a code, held still in the picture's middle. */
async function filmCode(file: string, code: string, format: WriteInputBarcodeFormat): Promise<void> {
  const { buffer, byteOffset, length } = await readFile(require.resolve('zxing-wasm/writer/zxing_writer.wasm'));
  prepareZXingModule({ overrides: { wasmBinary: buffer.slice(byteOffset, byteOffset + length) as ArrayBuffer } });
  const { symbol } = await writeBarcode(code, { format });
  const size = Math.floor((WIDTH * 0.6) / Math.max(symbol.width, symbol.height));
  const left = Math.floor((WIDTH - symbol.width * size) / 2);
  const top = Math.floor((HEIGHT - symbol.height * size) / 2);

  const light = Buffer.alloc(WIDTH * HEIGHT, WHITE);
  for (let y = 0; y < symbol.height * size; y += 1) {
    for (let x = 0; x < symbol.width * size; x += 1) {
      const isDark = symbol.data[Math.floor(y / size) * symbol.width + Math.floor(x / size)] === 0;
      if (isDark) light[(top + y) * WIDTH + left + x] = BLACK;
    }
  }
  const frame = Buffer.concat([Buffer.from('FRAME\n'), light, Buffer.alloc((WIDTH * HEIGHT) / 2, GREY)]);
  const head = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\n`);
  await writeFile(file, Buffer.concat([head, frame, frame]));
}

/** Runs a flow in a browser whose camera sees the given code. */
export async function withCodeBeforeCamera(
  code: string,
  format: WriteInputBarcodeFormat,
  flow: (page: Page) => Promise<void>,
): Promise<void> {
  const film = test.info().outputPath(`${format}.y4m`);
  await filmCode(film, code, format);
  const { launchOptions, viewport } = test.info().project.use;
  const browser = await chromium.launch({
    ...launchOptions,
    args: [
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      `--use-file-for-fake-video-capture=${film}`,
    ],
  });
  try {
    await flow(await browser.newPage({ viewport }));
  } finally {
    await browser.close();
  }
}
