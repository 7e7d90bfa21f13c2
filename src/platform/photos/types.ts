export type PhotoSource = 'camera' | 'library';

/** The user chose one, chose none, or the camera is forbidden to this client. */
type PhotoChoice = { photo: Blob } | 'none' | 'forbidden';

/** Lets the user take or choose one photo. As part of a form it bears the given name, and the ending of its format. */
export type ChoosePhoto = (source: PhotoSource, name: string) => Promise<PhotoChoice>;
