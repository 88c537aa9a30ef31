/*
 * Shows the world map and sends the hero from one place to the next, without end. The sheets and
 * the information on the map are loaded first, then the places are entered in the game data, and
 * only then is the view built. From there on the frame callback just starts a new walk when the
 * last is over.
 */
import '@/model/meta/areas';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { addLayouts, loader } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { PvePlace } from '@/model/meta/pve/PvePlace';
import { WORLD_MAP } from '@/modules/pve/commands';
import { WorldView } from '@/modules/pve/world/WorldView';
import layout from '@/modules/pve/world/WorldView.layout';
import { sheetsAsJson } from '../../world/sheets';
import type { Scene } from './Scene';

/** The world map, on which the hero walks from place to place while its pictures come and go. */
export async function worldMap(): Promise<Scene> {
  ClientConfig.assets = '/assets/';
  AssetsUtil.init();
  addLayouts({ WorldView: layout });
  GameConfig.load(JSON.parse(sheetsAsJson()));
  const url = AssetsUtil.getMapInfoUrl(WORLD_MAP);
  await new Promise((done) => loader.load(url, done));

  const { profile, pveData, demonData } = GameData;
  profile.setData({ id: 1, name: '行人', level: 5 });
  for (const { id } of GameConfig.getSheetList('pvePlace', 'id')) pveData.placeDic[id] = new PvePlace(id);
  // Read after the loop above has entered a place for each row of the sheet.
  const places = pveData.placeList;
  demonData.setData({ bossList: [{ templateId: 1, alive: true, killId: 0, nextRefreshTime: 0, kills: [] }] });

  const view = new WorldView();
  view.createChildren();
  view.layout();
  let walks = 0;
  return {
    root: view,
    frame() {
      // Counts up before it picks, so the first walk goes to the second place, and the remainder
      // leads back to the start: five places give 1, 2, 3, 4, 0.
      if (!view.roleData.path) view.walkTo(view.placeOf(places[++walks % places.length].getTemplate()));
    },
  };
}
