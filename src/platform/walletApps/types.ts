/** An order for the MoMo application, with the names that its maker has given. */
export interface MomoRequest {
  /** "0" is the maker's test system. */
  enviroment: '0' | '1';
  isDev?: true;
  action?: string;
  partner?: string;
  appScheme?: string;
  description?: string;
  amount?: number;
  merchantname?: string;
  merchantcode?: string;
  orderId?: string;
}

export interface MomoResult {
  /** 0: paid. 6: given up. */
  status?: number | string | null;
  message?: string;
  phonenumber?: string;
  /** The proof for our server, and for nobody else: it is never logged. */
  data?: string;
  /** That of the request. */
  orderId?: string;
}

export interface WalletAppListeners {
  /** The same on each phone; the application may report one payment twice. */
  onMomoResult: (result: MomoResult) => void;
  onMomoStatus: (status: number | string) => void;
  onZaloResult: (result: { returnCode?: number | string }) => void;
}

export interface WalletApps {
  /** Hands the order over. Fails when the application can't be reached; what becomes of the order the listeners tell. */
  requestMomo: (request: MomoRequest) => Promise<void>;
  payZalo: (orderToken: string) => Promise<void>;
  /** Ends the listening. */
  close: () => void;
}

/**
 * Runs what leads to a wallet application. Called with the press itself: browsers open a window for the test page only
 * then, and it is closed again if the payment comes to nothing.
 */
export type WithWalletApp = <Result>(pay: () => Promise<Result>, testPage?: string) => Promise<Result>;

/**
 * Connects a screen with the two wallet applications. `testPage` is an address that plays their part where they are
 * missing: in browsers and on a developer's phone. Without it, payments fail there.
 */
export type ConnectWalletApps = (listeners: WalletAppListeners, testPage?: string) => WalletApps;
