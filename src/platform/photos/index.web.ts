import { endingOf } from './endingOf';
import type { ChoosePhoto } from './types';

/** Phone browsers offer their camera for such a field, others a file. */
export const choosePhoto: ChoosePhoto = (source, name) =>
  new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    if (source === 'camera') input.capture = 'user';
    input.onchange = () => {
      const file = input.files?.[0];
      resolve(file ? { photo: new File([file], name + endingOf(file.type), { type: file.type }) } : 'none');
    };
    input.oncancel = () => resolve('none');
    input.click();
  });
