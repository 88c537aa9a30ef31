import { beforeEach, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import { sheetsAsJson } from '../../../../../world/sheets';
import { FollowerService } from './FollowerService';
import { QuestsService } from './QuestsService';

const [FERRY, REEDS] = [1001, 1005];
const [WEAVER, MILLER] = [10010003, 10080002];
/** The drama with which the weaver joins, and the quest with which she leaves. */
const OIL = 10000050;
const LAMP = 10000110;
const DONE = 6;

const { pveData, dramaData } = GameData;
beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

function enter(id: number): RoleData {
  const scene = Object.assign(pveData.getScene(id)!, { templateId: id });
  scene.setPlayerList([{ id: 7, x: 300, y: 400 }], 7);
  pveData.currScene = scene;
  Facade.getService(FollowerService).refreshFollowAssets();
  return scene.role!;
}

it('lets people join and leave with one notice each, and walk behind the player in their order', () => {
  const game = testGame(QuestsService);
  GameConfig.load(JSON.parse(sheetsAsJson()));
  const behind = (front: RoleData) => {
    const ids: number[] = [];
    for (let role = front.followRole; role; role = role.followRole) ids.push(role.id);
    return ids;
  };
  const present = () => pveData.currScene!.playerList.map(({ id }) => id);

  let own = enter(FERRY);
  [dramaData.drama] = dramaData.getDramaList(FERRY);
  game.answer(1048, [[WEAVER, MILLER, WEAVER, 5], OIL]);
  expect(behind(own)).toEqual([WEAVER, MILLER]);
  expect(present()).toEqual([7, WEAVER, MILLER]);
  expect(own.followRole).toMatchObject({ name: '阿蒲', x: 300, y: 400, parentRole: own });
  expect([TipsView.followAlert, game.shown('TipsView.showFollowAlert')]).toEqual(['<#b>阿蒲<#n>加入隊伍', []]);

  own = enter(REEDS);
  expect([behind(own), present()]).toEqual([
    [WEAVER, MILLER],
    [7, WEAVER, MILLER],
  ]);

  dramaData.drama = null;
  game.answer(1043, [[MILLER], LAMP, DONE]);
  expect([behind(own), present()]).toEqual([[MILLER], [7, MILLER]]);
  expect(game.shown('TipsView.showFollowAlert')).toEqual([['<#b>阿蒲<#n>離開隊伍']]);
});
