import type { IncomingMessage } from 'node:http';

const loopbackAddress = /^(::ffff:)?127\.|^::1$/;
const loopbackNames = new Set(['localhost', '127.0.0.1', '[::1]']);

function isLoopbackUrl(url: string): boolean {
  return URL.canParse(url) && loopbackNames.has(new URL(url).hostname);
}

/**
 * Only this machine drives the sandbox, and no web page from elsewhere that is open on it. Such a page names itself
 * in `Origin`, or, when its own host name has been pointed at this machine, in `Host`.
 */
export function mayControl({ socket, headers }: IncomingMessage): boolean {
  return (
    loopbackAddress.test(socket.remoteAddress ?? '') &&
    isLoopbackUrl(`http://${headers.host}`) &&
    (headers.origin === undefined || isLoopbackUrl(headers.origin))
  );
}
