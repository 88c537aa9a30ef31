import { ClientConfig } from '@/conf/ClientConfig';
import { notBuilt } from '@/core/mvc';
import { type Callback, runCallback } from '@/engine';
import { Console } from './Console';
import { callPlatform } from './callPlatform';
import { UrlUtil } from './UrlUtil';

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

  static navigateToMiniProgram(): void {
    notBuilt('WmMiniGameUtil.navigateToMiniProgram');
  }
}
