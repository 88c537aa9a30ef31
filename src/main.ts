import '@/model/meta/areas';
import { skinUrl } from '@/component/layout/skins';
import { StartPicture } from '@/component/loading/StartPicture';
import { installPopups } from '@/component/popups';
import { ClientConfig } from '@/conf/ClientConfig';
import { Command, Facade, type ModuleName, type Service } from '@/core/mvc';
import { addLayouts, loader, sound, titleFont } from '@/engine';
import { AccountService } from '@/model/service/common/account/AccountService';
import * as services from '@/model/service/services';
import { ReconnectCmd } from '@/modules/login/commands';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { DateUtil } from '@/utils/DateUtil';
import { WmMiniGameUtil } from '@/utils/WmMiniGameUtil';
import { ZkBdGameUtil } from '@/utils/ZkBdGameUtil';
import { GameApp } from '@/view';

/** Starts the game, and lets it rest while the player is away. */
const instance = {
  start(): void {
    AssetsUtil.init();
    loader.importModule = loadModule;
    Command.commonRes = [skinUrl('panel')];
    titleFont.start();
    GameApp.open();
    installPopups();
    StartPicture.open();
    // Every code has its handler before the first message comes.
    for (const service of Object.values(services)) Facade.getService<Service>(service);
    Facade.getService(AccountService).doLogin();
    keepReconnect();
    WmMiniGameUtil.requirePrivacyAuthorize();
    ZkBdGameUtil.offerShare();
  },

  pause(): void {
    sound.pause();
  },

  resume(): void {
    sound.resume();
    DateUtil.tick();
    Facade.notify('ON_SHOW');
  },
};

/** Without a network nothing can be loaded: the screen that tells of its loss has to be here before. */
function keepReconnect(): void {
  loader.loadScript(ReconnectCmd.module, null);
  const pictures = new ReconnectCmd().initRes();
  for (const url of pictures) AssetsUtil.commonPool.putItem(url);
  loader.load(pictures, null, null, 'image', 4);
}

/** A module is ready when its script has run and the layouts of its screens are known. */
async function loadModule(module: string, attempt: number): Promise<void> {
  await Promise.all([loadLayouts(module), runModule(module, attempt)]);
}

function loadLayouts(module: string): Promise<void> {
  const url = `${ClientConfig.version}/ui/${module}.json`;
  return new Promise((resolve, reject) => {
    loader.load(url, (layouts) => {
      if (!layouts) return reject(new Error('the layouts did not come'));
      addLayouts(layouts);
      loader.clearRes(url);
      resolve();
    });
  });
}

/** The script lies beside that of the game: in the app's package, or where the operator keeps the version. */
function runModule(module: string, attempt: number): Promise<void> {
  const { version, assets, timesign, nativeAssetsVersionMap } = ClientConfig;
  const path = `${version}/modules/${module}.js`;
  // When only its layouts failed, the script must not run a second time: all classes would exist twice.
  if (Command.getModule(module as ModuleName)) return Promise.resolve();
  const shipped = Object.hasOwn(nativeAssetsVersionMap, version);
  const again = attempt ? `&${attempt}` : '';
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = shipped ? `../${path}` : `${assets}${path}?${encodeURIComponent(timesign)}${again}`;
    script.onload = () => resolve();
    script.onerror = () => {
      script.remove();
      reject(new Error('the script did not come'));
    };
    document.head.appendChild(script);
  });
}

/** The start page fills the settings and starts the game through this. */
(globalThis as any).zem = { ClientConfig, instance };
