import { hasFirebase } from '../firebase';
import type { LoadPush } from './types';

export const loadPush: LoadPush = async () => (hasFirebase ? (await import('./firebasePush')).firebasePush : undefined);
