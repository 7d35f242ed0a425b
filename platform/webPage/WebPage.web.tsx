import { useEffect, useRef, useState, type ReactNode } from 'react';

import { coverVisitedPages } from '../backButton/browserHistory';
import { device } from '../simulatedDevice';
import { pageUrl } from './pageUrl';
import type { WebPageProps } from './types';

const LOOK = 250;

/** All that a page of its own may do, but for one thing: it cannot put itself in the place of the app. */
const SANDBOX = [
  'allow-scripts',
  'allow-same-origin',
  'allow-forms',
  'allow-modals',
  'allow-downloads',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
].join(' ');

/** The page's address and its window's inside are known for pages of the app's own origin alone. */
function addressOf(frame: HTMLIFrameElement | null) {
  try {
    return frame?.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}

/** A frame does not tell that its page could not be loaded. Without a connection it cannot. */
const isOffline = () => navigator.onLine === false || device.connection === 'none';

export function WebPage({
  url,
  title,
  onNavigate,
  onLoadEnd,
  renderFailure,
  onMessage,
  script,
}: WebPageProps): ReactNode {
  const [hasFailed, setFailed] = useState(isOffline);
  const frame = useRef<HTMLIFrameElement>(null);
  const told = useRef<string>(undefined);
  const callbacks = useRef({ onNavigate, onMessage });
  useEffect(() => {
    callbacks.current = { onNavigate, onMessage };
  });

  useEffect(() => {
    const tell = () => {
      const address = addressOf(frame.current);
      if (!address || address === 'about:blank' || address === told.current) return;
      told.current = address;
      callbacks.current.onNavigate?.(address);
    };
    const receive = (event: MessageEvent) => {
      if (event.source !== frame.current?.contentWindow || event.origin !== window.location.origin) return;
      callbacks.current.onMessage?.(String(event.data));
    };
    // A page may change its address without loading anew ("#close").
    const timer = setInterval(tell, LOOK);
    window.addEventListener('message', receive);
    return () => {
      clearInterval(timer);
      window.removeEventListener('message', receive);
      coverVisitedPages();
    };
  }, []);

  const finish = () => {
    if (script && addressOf(frame.current)) {
      const code = frame.current!.contentDocument!.createElement('script');
      code.textContent = script;
      frame.current!.contentDocument!.body.append(code);
    }
    onLoadEnd?.();
  };

  useEffect(() => {
    if (hasFailed) onLoadEnd?.();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each failure
  }, [hasFailed]);

  if (hasFailed) return renderFailure(() => setFailed(isOffline()));
  return (
    <iframe
      ref={frame}
      src={pageUrl(url)}
      title={title}
      allow="payment"
      sandbox={SANDBOX}
      onLoad={finish}
      style={{ border: 0, flex: 1, width: '100%', minHeight: 0 }}
    />
  );
}
