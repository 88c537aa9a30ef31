// The operator's access log: queued lines, one request at a time, in order. The game never waits for it.

/** A request that gives no answer by then counts as failed. */
const PATIENCE = 10_000;

export interface LogLine {
  sysinfo: string;
  type: string;
  data: string;
  sid: string;
  uid: string;
}

export function logAddress(base: string, { sysinfo, type, data, sid, uid }: LogLine): string {
  const values = [
    ['sysinfo', encodeURIComponent(sysinfo)],
    ['debug', 'false'],
    ['logtype', type],
    ['logdata', encodeURIComponent(data)],
    ['sid', sid],
    ['uid', encodeURIComponent(uid)],
    ['platformid', '1001'],
    ['usetime', '0'],
  ];
  return `${base}?${values.map(([name, value]) => `${name}=${value}`).join('&')}`;
}

export class AccessLog {
  private queue: string[] = [];
  private waiting = false;

  post(address: string): void {
    this.queue.push(address);
    this.next();
  }

  private next(): void {
    if (this.waiting) return;
    const address = this.queue.shift();
    if (!address) return;
    this.waiting = true;
    let ended = false;
    const end = () => {
      if (ended) return;
      ended = true;
      clearTimeout(patience);
      this.waiting = false;
      this.next();
    };
    const patience = setTimeout(end, PATIENCE);
    try {
      if (typeof fetch === 'function') {
        fetch(`${address}&requestType=fetch`, { mode: 'no-cors' }).then(end, end);
      } else {
        const request = new XMLHttpRequest();
        request.open('GET', `${address}&requestType=httprequest`);
        request.onloadend = end;
        request.send();
      }
    } catch {
      end();
    }
  }
}
