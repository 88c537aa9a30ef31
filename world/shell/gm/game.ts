// How the operators' page speaks to the game around it.

interface Waiting {
  done(result: any): void;
  fail(fault: Error): void;
}

const origin = document.referrer ? new URL(document.referrer).origin : location.origin;
const waiting = new Map<number, Waiting>();
/** The game may still answer what the page before this one has asked. */
let lastId = Date.now();

addEventListener('message', (message) => {
  if (message.source !== parent || message.origin !== origin || parent === window) return;
  const { requestId, result, success } = JSON.parse(message.data);
  const request = waiting.get(requestId);
  waiting.delete(requestId);
  if (success) request?.done(result);
  else request?.fail(new Error(result.msg));
});

/** Calls a magic method by its name. */
export function call(...params: unknown[]): Promise<any> {
  if (parent === window) return Promise.reject(new Error('請從遊戲裡的「試」按鈕打開這一頁'));
  const requestId = ++lastId;
  parent.postMessage(JSON.stringify({ requestMethod: 'callMagicMethod', requestId, params }), origin);
  return new Promise((done, fail) => waiting.set(requestId, { done, fail }));
}

let isStale = false;

/** The role has changed behind the game's back: it must log in again before anybody plays on. */
export function markStale() {
  isStale = true;
}

export const close = () => call(isStale ? 'relogin' : 'hideDebugFrame');
