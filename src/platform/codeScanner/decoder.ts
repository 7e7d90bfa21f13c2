import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill';
import { Asset } from 'expo-asset';

const file = Asset.fromModule(require('zxing-wasm/reader/zxing_reader.wasm')).uri;

/** Few browsers read codes themselves. By default this decoder would be fetched from a foreign server. */
export async function loadDecoder(): Promise<BarcodeDetector> {
  await prepareZXingModule({ overrides: { locateFile: () => file }, fireImmediately: true });
  return new BarcodeDetector({ formats: ['qr_code', 'data_matrix', 'ean_13', 'code_39', 'code_93', 'code_128'] });
}
