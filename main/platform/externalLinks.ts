import { errorMessage } from '#shared/errorMessage.ts';

/** The parsed address when it is safe to hand to the system: a web address or one plain mail address. */
export function safeExternalUrl(address: string): URL {
  const url = parse(address);
  if (!['https:', 'http:', 'mailto:'].includes(url.protocol)) {
    throw new Error(`Refusing to open non-http(s) URL: ${url.protocol}`);
  }
  if (url.protocol === 'mailto:' && (url.search !== '' || !/^[^@\s]+@[^@\s]+$/.test(url.pathname))) {
    throw new Error('Refusing to open a mailto: with parameters');
  }
  return url;
}

function parse(address: string): URL {
  try {
    return new URL(address);
  } catch (error) {
    throw new Error(`Invalid URL: ${errorMessage(error)}`);
  }
}
