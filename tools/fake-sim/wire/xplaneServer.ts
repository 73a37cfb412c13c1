/*
 * Keeps a table of datarefs and offers it in two ways: HTTP turns names into ids, and a WebSocket
 * takes subscriptions to those ids and pushes their values. A client therefore looks up its names
 * before it subscribes. Frames and directly published datarefs take the same path through
 * `publish`, which updates the table and then sends each client what has changed for it.
 */
import { createServer } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import { z } from 'zod';
import { LOOPBACK, listenOnLoopback, type WireServer } from './loopback.ts';
import { type Datarefs, xplaneDatarefs } from './xplaneDatarefs.ts';

const CAPABILITIES = { api: { versions: ['v1', 'v2'] }, 'x-plane': { version: '12.2.0' } };
/** Real ids do not fit in 32 bits. */
export const FIRST_ID = 5_000_000_000;

const subscription = z.object({
  req_id: z.number(),
  type: z.literal('dataref_subscribe_values'),
  params: z.object({ datarefs: z.array(z.object({ id: z.number() })) }),
});

interface XPlaneServer extends WireServer {
  /** Publishes datarefs directly, an add-on's own among them. */
  publish(datarefs: Datarefs): void;
}

interface Dataref {
  id: number;
  name: string;
  value_type: string;
  value: number | number[] | string;
}

/** For each id that a client subscribed to, the value it was last sent, as JSON. */
type Sent = Map<number, string | null>;

/**
 * X-Plane's web API: capabilities, dataref lookup and value subscriptions. Until a frame comes it sits in the main
 * menu, where it knows no dataref at all.
 */
export async function startXPlaneServer(port = 0): Promise<XPlaneServer> {
  const table = new Map<string, Dataref>();
  const clients = new Map<WebSocket, Sent>();

  function publish(datarefs: Datarefs): void {
    for (const [name, value] of Object.entries(datarefs)) {
      // A known name keeps its id, since clients hold on to it. A new one takes the next: the
      // first is 5,000,000,000 and the third 5,000,000,002. Names are never removed, so the
      // table's size cannot give an id twice.
      table.set(name, { id: table.get(name)?.id ?? FIRST_ID + table.size, name, ...encode(value) });
    }
    for (const [client, sent] of clients) sendChanges(client, sent, table);
  }

  const server = createServer((request, response) => {
    const body = restAnswer(new URL(request.url ?? '/', `http://${LOOPBACK}`), table);
    response.writeHead('error_code' in body ? 404 : 200, { 'content-type': 'application/json', connection: 'close' });
    response.end(JSON.stringify(body));
  });
  const listening = await listenOnLoopback(server, port);
  new WebSocketServer({ server, path: '/api/v2' }).on('connection', (client) => {
    const sent: Sent = new Map();
    clients.set(client, sent);
    client.on('message', (raw) => {
      // The result goes out before the first values, so a client learns that its subscription
      // stands before data arrives for it.
      client.send(JSON.stringify(subscribe(raw.toString(), sent, table)));
      sendChanges(client, sent, table);
    });
    client.on('error', () => client.terminate());
    client.on('close', () => clients.delete(client));
  });
  return {
    ...listening,
    publish,
    send: (frame) => publish(xplaneDatarefs(frame)),
    sendRaw(bytes) {
      for (const [client, sent] of clients) {
        client.send(bytes);
        // The client may now hold anything, so the next frame goes out whole.
        for (const id of sent.keys()) sent.set(id, null);
      }
    },
  };
}

function encode(value: Datarefs[string]): Pick<Dataref, 'value_type' | 'value'> {
  // Text travels as base64 of its bytes and two closing zeros: "A" becomes "QQAA".
  if (typeof value === 'string') return { value_type: 'data', value: Buffer.from(`${value}\0\0`).toString('base64') };
  return { value_type: Array.isArray(value) ? 'float_array' : 'double', value };
}

function restAnswer({ pathname, searchParams }: URL, table: Map<string, Dataref>): object {
  if (pathname === '/api/capabilities') return CAPABILITIES;
  if (pathname === '/api/v2/datarefs/count') return { data: table.size };
  if (pathname !== '/api/v2/datarefs') return { error_code: 'not_found' };
  const names = searchParams.getAll('filter[name]');
  // Unknown names drop out here, which leaves fewer finds than names for the check below.
  const found = names.flatMap((name) => table.get(name) ?? []);
  // One unknown name fails its whole batch.
  if (found.length < names.length) return { error_code: 'invalid_dataref_name' };
  // The value is left out, as it goes only to subscribers.
  return { data: found.map(({ id, name, value_type }) => ({ id, name, value_type })) };
}

function subscribe(raw: string, sent: Sent, table: Map<string, Dataref>): object {
  const { req_id, params } = subscription.parse(JSON.parse(raw));
  const known = new Set([...table.values()].map(({ id }) => id));
  // Checked before anything is recorded, so one unknown id leaves the client's subscriptions as
  // they were.
  const unknown = params.datarefs.find(({ id }) => !known.has(id));
  if (unknown) return { type: 'result', req_id, success: false, error_message: `No dataref has the id ${unknown.id}.` };
  // Null equals no JSON text, so the current value is sent at once, even to a client that
  // subscribes again.
  for (const { id } of params.datarefs) sent.set(id, null);
  return { type: 'result', req_id, success: true };
}

function sendChanges(client: WebSocket, sent: Sent, table: Map<string, Dataref>): void {
  // Comparing JSON text compares arrays by content: a fresh array with the same numbers counts as
  // unchanged.
  const changed = [...table.values()].filter(({ id, value }) => sent.has(id) && sent.get(id) !== JSON.stringify(value));
  if (changed.length === 0) return;
  for (const { id, value } of changed) sent.set(id, JSON.stringify(value));
  const data = Object.fromEntries(changed.map(({ id, value }) => [id, value]));
  client.send(JSON.stringify({ type: 'dataref_update_values', data }));
}
