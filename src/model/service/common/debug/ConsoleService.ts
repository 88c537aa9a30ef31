import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Facade, Service } from '@/core/mvc';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { page } from '@/platform/page';
import { Console } from '@/utils/Console';
import { DateUtil } from '@/utils/DateUtil';
import { ModelUtil } from './ModelUtil';
import { faultData, plainData } from './plainData';

interface ConsoleRequest {
  clientMethod?: unknown;
  /** 0: nobody waits for an answer. */
  requestId?: number;
  code?: unknown;
  path?: unknown;
  newValue?: unknown;
}

/** What the game's page offers without an argument. */
const PAGE_FUNCTIONS = [
  'onPause',
  'onResume',
  'sdkAgreeMent',
  'sdkPrivacy',
  'sdkLogout',
  'doLogout',
  'getReloadGameVersion',
  'hideNativeLoading',
  'showNativeLoading',
  'hideImg',
  'getSdk',
];

declare module '@/core/mvc' {
  interface Answers {
    201: ConsoleRequest | null;
  }
}

/** Lets an operator look into this client through the server, with four operations and no other. */
export class ConsoleService extends Service {
  private readonly operations = new Map<unknown, (request: ConsoleRequest) => void>([
    ['exec', (request) => this.exec(request)],
    ['getModel', (request) => this.answerPath(request, ModelUtil.parseModel(request.path))],
    ['editModel', (request) => this.answerPath(request, ModelUtil.editModel(request.path, request.newValue))],
    ['reload', reload],
  ]);

  override onRegister() {
    super.onRegister();
    this.onRpc(201, this.setConsoleRequest);
    ModelUtil.MODEL_DATA_MAP.set('model', GameData)
      .set('facade', Facade)
      .set('clientConfig', ClientConfig)
      .set('gameConfig', GameConfig)
      .set('assetsUtil', AssetsUtil)
      .set('dateUtil', DateUtil);
  }

  private setConsoleRequest(request: ConsoleRequest | null) {
    // Who watches a linked fight has not logged in: that server has no say on his device.
    if (ClientConfig.recordData || !request) return;
    Console.info(`远程请求：${JSON.stringify(plainData(request))}`);
    try {
      const operation = this.operations.get(request.clientMethod);
      if (!operation) throw new Error(`no such operation: ${request.clientMethod}`);
      operation(request);
    } catch (fault) {
      this.answer(request, faultData(fault));
    }
  }

  /** The text names a function, and is never run itself. */
  private exec(request: ConsoleRequest) {
    const name = String(request.code).trim();
    if (name === 'reload') {
      this.answer(request, 'success');
      reload();
    } else if (PAGE_FUNCTIONS.includes(name) && typeof Reflect.get(page, name) === 'function') {
      this.answer(request, Reflect.get(page, name).call(page) ?? 'success');
    } else throw new Error(`no such function: ${name}`);
  }

  private answerPath(request: ConsoleRequest, value: unknown) {
    this.answer(request, value === undefined ? {} : value);
  }

  private answer({ requestId = 0 }: ConsoleRequest, result: unknown) {
    if (requestId > 0) this.rpc('profileRO', 'responseToGM', [requestId, plainData(result)]);
  }
}

function reload() {
  if (typeof page.reload === 'function') page.reload();
  else page.location?.reload();
}
