import { openExternal } from '../platform/openExternal';
import { showAlert } from './popup';

/** The same in every language. */
const CANNOT_CALL = 'Không gọi điện được từ thiết bị này';

/** Hands the number to the phone's dialler, and says so where there is none. */
export async function callPhone(number: string): Promise<void> {
  if (!(await openExternal(`tel:${number}`))) showAlert('', CANNOT_CALL);
}
