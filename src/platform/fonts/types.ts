type Weight = 'Thin' | 'Light' | 'LightItalic' | 'Italic' | 'Medium' | 'MediumItalic' | 'Bold';

/** The name of one of the faces of the client's family. */
export type Face = 'TessaronSans' | `TessaronSans-${Weight}`;
