/** A message as the push service delivers it. */
export interface PushMessage {
  messageId?: string;
  notification?: { title?: string; body?: string };
  /** All values are texts. */
  data?: Record<string, unknown>;
}

export interface PushListeners {
  /** The service gave this device a new token. */
  onToken: (token: string) => void;
  /** A message arrived while the client is open. The system doesn't show it. */
  onMessage: (message: PushMessage) => void;
  /** The user tapped a notification. Phones may tell one tap twice. */
  onTap: (message: PushMessage) => void;
}

export interface PushTransport {
  /** False when the user refuses. */
  requestPermission: () => Promise<boolean>;
  getToken: () => Promise<string | null>;
  /** Nothing that is sent to the token so far reaches this device any more. Fails without a connection. */
  deleteToken: () => Promise<void>;
  /** Returns the function that ends it. */
  listen: (listeners: PushListeners) => () => void;
  /** The notification whose tap started the client. */
  launchMessage: () => Promise<PushMessage | null>;
  /** Shows a message as a notification, once. Phones have their own way to close it, browsers need a word for it. */
  show: (message: PushMessage, closeLabel: string) => Promise<void>;
  /** Takes away all shown notifications and the badge. */
  removeShown: () => Promise<void>;
}

/** Nothing when no message can reach this build. Browsers hear the service itself, at the given address. */
export type LoadPush = (serviceAddress: string) => Promise<PushTransport | undefined>;
