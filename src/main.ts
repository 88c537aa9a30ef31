import '@/model/meta/areas';
import { skinUrl } from '@/component/layout/skins';
import { StartPicture } from '@/component/loading/StartPicture';
import { installPopups } from '@/component/popups';
import { ClientConfig } from '@/conf/ClientConfig';
import { Command, Facade } from '@/core/mvc';
import { sound, titleFont } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SoundUtil } from '@/media/SoundUtil';
import { beginServices } from '@/model/service/begin';
import { AccountService } from '@/model/service/common/account/AccountService';
import { WmMiniGameUtil } from '@/platform/WmMiniGameUtil';
import { ZkBdGameUtil } from '@/platform/ZkBdGameUtil';
import { DateUtil } from '@/utils/DateUtil';
import { GameApp } from '@/view';
import { loadAhead } from './ahead';
import { installScripts } from './scripts';

/** Starts the game, and lets it rest while the player is away. */
const instance = {
  start(): void {
    AssetsUtil.init();
    SoundUtil.recall();
    installScripts();
    Command.commonRes = [skinUrl('panel')];
    titleFont.start();
    GameApp.open();
    installPopups();
    StartPicture.open();
    beginServices();
    Facade.getService(AccountService).doLogin();
    loadAhead();
    WmMiniGameUtil.requirePrivacyAuthorize();
    ZkBdGameUtil.offerShare();
  },

  pause(): void {
    sound.pause();
    Facade.notify('ON_HIDE');
  },

  resume(): void {
    sound.resume();
    DateUtil.tick();
    Facade.notify('ON_SHOW');
  },
};

/** The start page fills the settings and starts the game through this. */
Object.assign(globalThis, { zem: { ClientConfig, instance } });
