import { vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { testGame } from '@/core/mvc/testing';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { sheetsAsJson } from '../world/sheets';

export const FERRY = 1001;
export const sheets = JSON.parse(sheetsAsJson());

/** A player of the first chapter who stands at the ferry, without a server. */
export function startAtFerry() {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = testGame(QuestsService);
  const { pveData, profile, questsData, dramaData } = GameData;
  GameConfig.load(sheets);
  Object.assign(profile, { sceneType: 1, level: 20, name: '信差' });
  for (const { id } of GameConfig.getSheetList('pveScene', 'id'))
    Object.assign(pveData.getScene(id)!, { templateId: id, open: true });
  pveData.currScene = pveData.getScene(FERRY)!;
  pveData.currScene.role = new RoleData();
  questsData.setData({ quests: [], finished: [] });
  dramaData.init([]);
  return game;
}
