import { ClientConfig } from '@/conf/ClientConfig';
import { type Callback, clock, runCallback } from '@/engine';
import { Console } from '@/utils/Console';
import { UrlUtil } from '@/utils/UrlUtil';
import { callPlatform } from './callPlatform';

const QUERY_MS = 2000;

let askAboutOrder: (() => void) | null = null;

/** What one partner's mini-game build offers beyond the SDK. */
export class WmMiniGameUtil {
  /** Asks an address. `complete` gets the response, `progress` the share that has come, `error` what went wrong. */
  static send(
    url: string,
    data: XMLHttpRequestBodyInit | null = null,
    method = 'get',
    responseType: XMLHttpRequestResponseType = 'text',
    complete: Callback = null,
    progress: Callback = null,
    error: Callback = null,
  ): void {
    if (!ClientConfig.isWmWxGame() && !ClientConfig.isZkMiniGame()) return;
    // Query and data may hold the player's token.
    Console.info(`send ${method} ${UrlUtil.clearParam(url)} ${responseType}`);
    const request = new XMLHttpRequest();
    request.open(method, url);
    request.responseType = responseType;
    request.onprogress = ({ loaded, total }) => {
      if (total > 0) runCallback(progress, loaded / total);
    };
    request.onloadend = () => {
      const { status, response } = request;
      if (status >= 200 && status < 300) runCallback(complete, response);
      else runCallback(error, status ? `status ${status}` : 'no answer');
    };
    request.send(data);
  }

  /** WeChat wants the player's consent before it tells his name and picture. The game goes on whatever he says. */
  static requirePrivacyAuthorize(): void {
    if (!ClientConfig.isWmWxGame() && !ClientConfig.isZkWxGame()) return;
    callPlatform('wx', 'requirePrivacyAuthorize', {
      success() {
        Console.info('privacy: granted');
        callPlatform('wx', 'getUserProfile', {
          lang: 'zh_CN',
          desc: '更新用户头像与昵称',
          success: () => Console.info('user profile: given'),
          fail: () => Console.info('user profile: refused'),
        });
      },
      fail: () => Console.info('privacy: refused'),
    });
  }

  /** Asks the platform again and again whether the code has been paid, until it has or `clearPayTime` is called. */
  static queryOrder(paid: () => void): void {
    WmMiniGameUtil.clearPayTime();
    const success = (order: { paid?: boolean }) => {
      // An answer may come after the player has given up.
      if (!order.paid || askAboutOrder !== ask) return;
      WmMiniGameUtil.clearPayTime();
      paid();
    };
    const ask = (): void => callPlatform('wx', 'queryOrder', { success });
    askAboutOrder = ask;
    clock.loop(null, QUERY_MS, null, ask);
  }

  static clearPayTime(): void {
    if (askAboutOrder) clock.clear(null, null, askAboutOrder);
    askAboutOrder = null;
  }

  /** Leads to the partner's other program. The build knows which. */
  static navigateToMiniProgram(): void {
    callPlatform('wx', 'navigateToMiniProgram');
  }
}
