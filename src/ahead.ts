// What loads before anybody asks for it, in the pauses that the start leaves on the line.
import { skinUrl } from '@/component/layout/skins';
import { RESULT_SCENE, restOfKit } from '@/conf/addresses';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Command, Facade } from '@/core/mvc';
import { bringRest } from '@/core/mvc/scripts';
import { loader, titleFont, whenQuiet } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { GameAppService } from '@/model/service/common/account/GameAppService';
import { MainCmd, SurfaceCmd } from '@/modules/common/commands';
import { ReconnectCmd } from '@/modules/login/commands';
import { PveSceneCmd } from '@/modules/pve/commands';

/** Any icon of the main screen brings them all, and any that mostly folds behind 更多 all of those. */
const MAIN_ICONS = AssetsUtil.getFeatureIconUrl('more');
const FOLDED_ICONS = AssetsUtil.getFeatureIconUrl(FeatureId.FIRST_RECHARGE);

/** The light over their titles, the stars and the seals. */
const RESULT_PARTS = ['ui/customother.json', 'ui/custom.json'];

/** What the screens that players open most stand before: each waits for its own. */
const GROUNDS = [
  'showcase_land.png',
  'bag_top_bg.jpg',
  'inn_info_bg.jpg',
  'collection_bg.jpg',
  'vip/day.jpg',
  'vip/recharge.jpg',
  'head/permit.jpg',
];

/** After such a pause the first scene has all that it shows, and its music has begun. */
const SETTLED_MS = 2500;

export function loadAhead(): void {
  if (!ClientConfig.recordData) titleFont.holdBack();
  // The first screen waits for the kit alone. While the player reads it, the line is free.
  loader.load(skinUrl('panel'), () => {
    Facade.getService(GameAppService).preloadConfig();
    keepReconnect();
    if (!ClientConfig.recordData) loadSceneParts();
  });
  Facade.addNotify('DATA_INIT', loadAhead, loadLastScene);
  Facade.addNotify('DATA_INIT', loadAhead, onPlayer);
}

/** Without a network nothing can be loaded: the screen that tells of its loss has to be here before. */
function keepReconnect(): void {
  const command = new ReconnectCmd();
  loader.loadScript(command.script, null);
  const pictures = command.initRes();
  for (const url of pictures) AssetsUtil.commonPool.putItem(url);
  loader.load(pictures, null, null, 'image', 4);
}

/** What every scene needs. Which one it will be is known only after the login. */
function loadSceneParts(): void {
  for (const command of [new MainCmd(), new SurfaceCmd(), new PveSceneCmd()]) loader.loadScript(command.script, null);
  AssetsUtil.featurePool.putItem(MAIN_ICONS);
  loader.load(MAIN_ICONS, null, null, 'image', 4);
}

/** The server will put the player where he was. Its ground comes while he is let in. */
function loadLastScene(): void {
  const id = GameData.profile.getSceneTemplate()?.id;
  const scene = id && GameData.pveData.getScene(id);
  if (!scene || GameData.pveData.currScene) return;
  loader.load(scene.groundUrls);
}

/** No scene brings the rest: whoever has none yet may be waiting for it. */
function onPlayer(): void {
  Facade.notices.off('DATA_INIT', loadAhead, onPlayer);
  whenQuiet(SETTLED_MS, () => {
    bringRest();
    // Whatever the player opens from now on waits for it.
    Command.commonRes.push(restOfKit);
    loader.load([restOfKit, FOLDED_ICONS], null, null, 'image', 4);
    titleFont.loadFrequent();
    const grounds = GROUNDS.map((name) => AssetsUtil.getUIBgUrl(name));
    loader.storeAhead([...Object.values(RESULT_SCENE), ...RESULT_PARTS, ...grounds]);
  });
}
