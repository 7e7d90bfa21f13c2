/**
 * Describes the encoder of gifenc to the type checker: write the frames in order, then call
 * finish, then take the bytes.
 */
declare module 'gifenc' {
  type FrameOptions = {
    palette?: readonly (readonly number[])[];
    /** In milliseconds. */
    delay?: number;
    /** -1 plays once, 0 for ever. */
    repeat?: number;
    transparent?: boolean;
    transparentIndex?: number;
    dispose?: number;
  };
  export function GIFEncoder(): {
    writeFrame(pixels: Uint8Array, width: number, height: number, options: FrameOptions): void;
    finish(): void;
    bytes(): Uint8Array;
  };
}
