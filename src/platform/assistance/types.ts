/** A setting of the device, which may change at any time. */
export interface DeviceSetting {
  isOn: () => boolean;
  subscribe: (listener: () => void) => () => void;
}
