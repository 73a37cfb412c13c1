// Runs in the page, ahead of its code.
localStorage.setItem('vl-eula-accepted:v2', '1');

/** The weather comes from the web, so a view is not held to it. */
const STILL_LOADING = '[aria-label^="Loading"]:not([aria-label$="weather"]), .leaflet-tile:not(.leaflet-tile-loaded)';

const awaited = new Set();
let changes = 0;

const { send } = WebSocket.prototype;
WebSocket.prototype.send = function (text) {
  const { id, channel } = JSON.parse(text);
  if (!channel.startsWith('weather:')) awaited.add(id);
  this.addEventListener('message', noteAnswer);
  send.call(this, text);
};

function noteAnswer({ data }) {
  if (awaited.delete(Number(/^\{"kind":"\w+","id":(\d+)/.exec(data)?.[1]))) changes++;
}

new MutationObserver(() => changes++).observe(document, { childList: true, subtree: true });

let clickedAt = 0;
addEventListener(
  'click',
  ({ timeStamp }) => {
    clickedAt = timeStamp;
  },
  { capture: true },
);

/**
 * A message posted from an animation frame arrives once that frame has been laid out and painted. The page is judged
 * in the frame: by the time of the message it may hold more than was painted.
 */
function nextPaint(view) {
  const { port1, port2 } = new MessageChannel();
  requestAnimationFrame(() => port1.postMessage({ complete: isComplete(view), changes }));
  return new Promise((resolve) => {
    port2.onmessage = ({ data }) => resolve({ ...data, paintedAt: performance.now() });
  });
}

function isComplete(view) {
  const page = document.querySelector(`[data-view="${view}"]`);
  return page !== null && awaited.size === 0 && page.querySelector(STILL_LOADING) === null;
}

/** A view is drawn at the first paint at which it waits for nothing, and to which the next paint adds nothing. */
window.whenDrawn = async (view) => {
  let candidate = null;
  for (;;) {
    const paint = await nextPaint(view);
    if (!paint.complete) candidate = null;
    else if (candidate?.changes !== paint.changes) candidate = paint;
    else return { at: performance.timeOrigin + candidate.paintedAt, sinceClickMs: candidate.paintedAt - clickedAt };
  }
};
