import { connect } from './connect.ts';

const connected = connect();
// The first date format loads the locale data, which is slow: the page is waiting for its socket anyway.
new Intl.DateTimeFormat('en-US');

// The program's modules read `api` as they load, so they are loaded once it exists.
await connected;
await import('#renderer/main.tsx');
