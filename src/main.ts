import '@/model/meta/areas';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade, type Service } from '@/core/mvc';
import { addLayouts, Font, type LayoutNode, loader, reportFault, Stage, sound } from '@/engine';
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
    // Messages and questions of all screens may open from now on.
    loadLayouts('common')
      .catch((fault) => reportFault(fault, 'start'))
      .then(() => Facade.getService(AccountService).doLogin());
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

async function loadModule(module: string, attempt: number): Promise<void> {
  await Promise.all([loadScript(module, attempt), loadLayouts(module)]);
}

/** What the screens of a module are built from. */
function loadLayouts(module: string): Promise<void> {
  return new Promise((resolve, reject) => {
    loader.load(`${ClientConfig.version}/ui/${module}.json`, (layouts: Record<string, LayoutNode> | null) => {
      if (!layouts) return reject(new Error(`the layouts of ${module} did not come`));
      addLayouts(layouts);
      resolve();
    });
  });
}

/** Modules lie beside the game script: in the app's package, or where the operator keeps the version. */
function loadScript(module: string, attempt: number): Promise<void> {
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
