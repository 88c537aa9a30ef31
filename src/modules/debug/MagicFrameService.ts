import { ClientConfig } from '@/conf/ClientConfig';
import { Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { faultData, plainData } from '@/model/service/common/debug/plainData';
import { Console } from '@/utils/Console';
import { DebugFrame } from './DebugFrame';

const REMOTE = 'magicCodeRO';
/** Whole lists would flood the log. */
const LONGEST_LINE = 300;

declare module '@/core/mvc' {
  interface Answers {
    90000: number; // the page's request that the next answer belongs to
    90001: unknown; // what the page has asked for
    90002: string; // why it was refused
  }
}

/** Gives the result; nothing where the server's answer brings it. */
type CallMagicMethod = (params: unknown[], requestId: number) => unknown;

/** The way of a request: from the operators' page to a magic method, on to the server, and back with its answer. */
export class MagicFrameService extends Service {
  /** The request to which the server's next answer belongs; 0: none. */
  nextDataRequestId = 0;

  private frame: DebugFrame | null = null;
  /** Requests that have their answer. */
  private readonly magicMethodResponseMap = new Set<number>();
  /** What the server is still to answer, the oldest first. */
  private underWay: { method: string; requestId: number }[] = [];

  override onRegister() {
    super.onRegister();
    this.onRpc(90000, this.setRequestId);
    this.onRpc(90001, this.setRequestCommonData);
    this.onRpc(90002, this.setRequestCommonError);
    this.onNotify('REQUEST_REFUSED', ({ data }) => this.onRefused(data));
    this.onNotify('LOGOUT', this.hideDebugFrame);
  }

  override onRemove() {
    this.hideDebugFrame();
    super.onRemove();
  }

  showDebugFrame(url: string, call: CallMagicMethod): void {
    if (this.frame || !ClientConfig.debug) return;
    this.frame = new DebugFrame(url, (text) => this.onFrameMessage(text, call));
  }

  hideDebugFrame(): void {
    this.frame?.close();
    this.frame = null;
    this.magicMethodResponseMap.clear();
    this.underWay = [];
  }

  /** Answers a request of the page, once. */
  postDebugFrameMessage(requestId: number, result?: unknown, success = true): void {
    if (!this.frame || requestId <= 0 || this.magicMethodResponseMap.has(requestId)) return;
    const text = JSON.stringify({ requestId, result: plainData(result), success });
    Console.debug(`debug frame response: ${text.slice(0, LONGEST_LINE)}`);
    this.magicMethodResponseMap.add(requestId);
    this.underWay = this.underWay.filter((request) => request.requestId !== requestId);
    this.frame.post(text);
  }

  /** Answers the request that the server has named. False when no page waits for it. */
  responseMagicMethod(result?: unknown, success = true): boolean {
    const requestId = this.nextDataRequestId;
    this.nextDataRequestId = 0;
    this.postDebugFrameMessage(requestId, result, success);
    return requestId > 0 && !!this.frame;
  }

  /** The id of the page's request goes last; the game's own screens have none. */
  askServer(method: string, args: unknown[], requestId = 0): void {
    if (requestId > 0) this.underWay.push({ method, requestId });
    this.rpc(REMOTE, method, requestId > 0 ? [...args, requestId] : args);
  }

  private onFrameMessage(text: unknown, call: CallMagicMethod) {
    const { requestMethod, requestId, params } = readRequest(text);
    if (requestMethod !== 'callMagicMethod' || !Number.isSafeInteger(requestId)) return;
    this.magicMethodResponseMap.delete(requestId);
    try {
      const result = call(Array.isArray(params) ? params : [], requestId);
      if (result !== undefined) this.postDebugFrameMessage(requestId, result);
    } catch (fault) {
      this.postDebugFrameMessage(requestId, faultData(fault), false);
    }
  }

  private setRequestId(requestId: number) {
    this.nextDataRequestId = requestId;
  }

  private setRequestCommonData(data: unknown) {
    this.responseMagicMethod(data);
  }

  private setRequestCommonError(msg: string) {
    if (!this.responseMagicMethod({ msg }, false)) TipsView.showAlert(msg);
  }

  /** The server knows no such request, or the connection is gone. */
  private onRefused({ object, method, text }: { object: string; method: string; text: string }) {
    const refused = object === REMOTE && this.underWay.find((request) => request.method === method);
    if (refused) this.postDebugFrameMessage(refused.requestId, { msg: text || '網路未連接' }, false);
  }
}

function readRequest(text: unknown): Record<string, any> {
  Console.debug(`debug frame request: ${String(text).slice(0, LONGEST_LINE)}`);
  try {
    return Object(JSON.parse(String(text)));
  } catch (fault) {
    Console.error(`debug frame request dropped: ${fault}`);
    return {};
  }
}
