import { connect } from './connect.ts';

// The program's modules read `api` as they load, so they are loaded once it exists.
await connect();
await import('#renderer/main.tsx');
