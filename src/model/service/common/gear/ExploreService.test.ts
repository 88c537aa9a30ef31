import { beforeEach, describe, expect, it, vi } from 'vitest';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { playGame } from '../../../../../world/playGame';
import { ExploreService } from './ExploreService';

const { itemData } = GameData;
const service = () => Facade.getService(ExploreService);
const play = () => playGame('player', ItemService, ExploreService);
beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

describe('exploring', () => {
  it('asks for nothing special when the player has enough, and shows its finds when the screen is there', async () => {
    const game = await play();
    const stamina = GameData.profile.getCd(CounterId.STAMINA);
    service().equipExplore(10, 1, 33600001, 10);
    expect(game.calls.at(-1)).toEqual(['itemRO', 'equipExplore', 1, 10, 33600001, 0]);
    await game.settle();
    expect([stamina.getValue(), itemData.equipExplore.hasNum]).toEqual([60, 50]);
    expect(game.opened.at(-1)).toEqual(['EquipExploreResultCmd', 1]);
    const results = () => game.notices.filter(([name]) => name === 'EQUIP_EXPLORE_RESULT').length;
    expect(results()).toBe(0);
    Facade.notify('EQUIP_EXPLORE_RESULT_CHANGE');
    Facade.notify('EQUIP_EXPLORE_RESULT_CHANGE');
    expect(results()).toBe(1);

    itemData.equipExplore.showResult = true;
    service().equipExplore(1, 1, 33600001, 10);
    await game.settle();
    expect([results(), game.opened.length]).toEqual([2, 4]);
  });

  it('buys stamina up to its limit', async () => {
    const game = await play();
    service().buyCdCount();
    await game.settle();
    expect(GameData.profile.getCd(CounterId.STAMINA).getValue()).toBe(180);
    GameData.profile.setCd([{ templateId: 2000, value: 500 }]);
    game.calls.length = 0;
    service().buyCdCount();
    expect([game.calls, game.shown('AlertView.alert').length]).toEqual([[], 1]);
  });
});
