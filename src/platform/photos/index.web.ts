import type { ChoosePhoto } from './types';

/** Phone browsers offer their camera for such a field, others a file. */
export const choosePhoto: ChoosePhoto = (source, fileName) =>
  new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    if (source === 'camera') input.capture = 'user';
    input.onchange = () => {
      const file = input.files?.[0];
      resolve(file ? { photo: new File([file], fileName, { type: file.type }) } : 'none');
    };
    input.oncancel = () => resolve('none');
    input.click();
  });
