import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { returnOrigins } from '../../core/payments/returnOrigins';
import { phone } from '../../foundation/theme/phone';
import { device } from '../../platform/device';
import { useKeyboardHeight } from '../../platform/keyboard/useKeyboardHeight';
import { WebView } from '../../platform/webView';
import TryAgain from '../loading/TryAgain';

/** Web views of Android 8 and 9 make no room for the keyboard by themselves. */
const isCovered = phone.os === 'android' && Number.parseInt(device.systemVersion, 10) < 10;

interface Props {
  /** Of the gateway's first page. */
  address: string;
  /** What screen readers call the page. */
  label?: string;
  /** The gateway has sent the customer back, once. Only the service can tell how the payment has ended. Absent: no payment. */
  onReturn?: (address: string) => void;
  onLoading?: (isLoading: boolean) => void;
}

/** A payment gateway's page. */
export default function GatewayPage({ address, label, onReturn, onLoading }: Props) {
  const keyboard = useKeyboardHeight();
  const [run, setRun] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  // A page that is loaded again may return again
  const hasReturned = useRef(false);

  if (hasFailed) {
    return (
      <TryAgain
        onPress={() => {
          setFailed(false);
          setRun(run + 1);
        }}
      />
    );
  }
  return (
    <View style={[styles.page, { paddingBottom: isCovered ? keyboard : 0 }]}>
      <WebView
        key={run}
        address={address}
        label={label}
        // On other pages the company's own site is a site like any other
        returnOrigins={onReturn && returnOrigins()}
        opensApps={onReturn !== undefined}
        onFail={() => setFailed(true)}
        onLoading={onLoading}
        onReturn={(to) => {
          if (hasReturned.current) return;
          hasReturned.current = true;
          onReturn?.(to);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
