import '@/model/meta/areas';
import { skinUrl } from '@/component/layout/skins';
import { StartPicture } from '@/component/loading/StartPicture';
import { installPopups } from '@/component/popups';
import { ClientConfig } from '@/conf/ClientConfig';
import { Command, Facade, type Service } from '@/core/mvc';
import { loader, sound, titleFont } from '@/engine';
import { AccountService } from '@/model/service/common/account/AccountService';
import * as services from '@/model/service/services';
import { ReconnectCmd } from '@/modules/login/commands';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { DateUtil } from '@/utils/DateUtil';
import { WmMiniGameUtil } from '@/utils/WmMiniGameUtil';
import { ZkBdGameUtil } from '@/utils/ZkBdGameUtil';
import { GameApp } from '@/view';
import { installScripts } from './scripts';

/** Starts the game, and lets it rest while the player is away. */
const instance = {
  start(): void {
    AssetsUtil.init();
    installScripts();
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
  const command = new ReconnectCmd();
  loader.loadScript(command.script, null);
  const pictures = command.initRes();
  for (const url of pictures) AssetsUtil.commonPool.putItem(url);
  loader.load(pictures, null, null, 'image', 4);
}

/** The start page fills the settings and starts the game through this. */
Object.assign(globalThis, { zem: { ClientConfig, instance } });
