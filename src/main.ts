import '@/model/meta/areas';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade, type Service } from '@/core/mvc';
import { Font, loader, Stage, sound } from '@/engine';
import { AccountService } from '@/model/service/common/AccountService';
import * as services from '@/model/service/services';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { DateUtil } from '@/utils/DateUtil';

/** Starts the game, and lets it rest while the player is away. */
const instance = {
  start(): void {
    AssetsUtil.init();
    loader.importModule = loadModule;
    Font.load('title', `${ClientConfig.assets}font/title.woff2`);
    Stage.root.on('resize', null, resize);
    resize();
    // Every code has its handler before the first message comes.
    for (const service of Object.values(services)) Facade.getService<Service>(service);
    Facade.getService(AccountService).doLogin();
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

function resize(): void {
  ClientConfig.width = Stage.width;
  ClientConfig.height = Stage.height;
  Facade.notify('RESIZE');
}

/** Modules lie beside the game script: in the app's package, or where the operator keeps the version. */
function loadModule(module: string, attempt: number): Promise<void> {
  const { version, assets, timesign, nativeAssetsVersionMap } = ClientConfig;
  const path = `${version}/modules/${module}.js`;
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
