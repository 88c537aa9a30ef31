import { describe, expect, it, vi } from 'vitest';
import { PROPS } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { uiCalls } from '@/core/ui';
import { forestOf } from '@/model/meta/clan/ClanForest';
import { ClanGuard } from '@/model/meta/clan/ClanGuard';
import { guardsOf } from '@/model/meta/clan/ClanGuards';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { DAY } from '@/utils/spans';
import { playGame } from '../../../../../world/playGame';
import { ClanService } from './ClanService';

const GRAIN = 34100103;
const [BAIZE, BIRD] = [4, 2];

const guards = () => guardsOf(GameData.clanData.clan!);
const forest = () => forestOf(GameData.clanData.clan!);
const grain = () => GameData.itemData.getItemPack(PROPS).getItemByTemplateId(GRAIN)!;
const service = () => Facade.getService(ClanService);
const lastTip = () => uiCalls.filter(({ entry }) => entry === 'TipsView.showAlert').at(-1)?.args[0];

async function play() {
  const game = await playGame('player', ItemService, FightService, PveService, ClanService);
  const act = async (run: (service: ClanService) => void) => {
    run(service());
    await game.settle();
    await game.settle();
  };
  const flip = async (name: string, value = '') => {
    await game.press('clan', name, value);
    await game.settle();
  };
  return { ...game, act, flip };
}

describe('the beasts', () => {
  it('feeds the lowest that shows, whose level rises', async () => {
    const game = await play();
    const bird = guards().shown.find(({ templateId }) => templateId === BIRD)!;
    await game.act((own) => own.getGuardFeedList());
    await game.act((own) => own.clanGuardFeed(grain()));
    expect([bird.level, bird.showUpgrade, guards().feedList?.at(-1)?.exp]).toEqual([5, true, 20]);
  });

  it('feeds once for a double tap, and faster than the server answers when it feeds by itself', async () => {
    const game = await play();
    const held = () => GameData.itemData.getItemNum(GRAIN);
    const before = held();
    const feedTwice = (isAuto: boolean) =>
      game.act((own) => {
        own.clanGuardFeed(grain(), isAuto);
        own.clanGuardFeed(grain(), isAuto);
      });
    await feedTwice(false);
    expect(held()).toBe(before - 1);
    await feedTwice(true);
    expect(held()).toBe(before - 3);
    await game.act((own) => own.clanGuardFeed(grain()));
    expect(held()).toBe(before - 4);
    GameData.reconnect = true;
    await feedTwice(true);
    expect(held()).toBe(before - 4);
  });

  it('takes hidden copies for a star, the lowest first', async () => {
    const game = await play();
    const beast = guards().shown.find(({ templateId }) => templateId === BAIZE)!;
    const [lowest, next] = guards().getCopies(beast);
    expect(beast.hasFlag(ClanGuard.FLAG_READY)).toBe(true);
    await game.act((own) => own.clanGuardUpgradeStar(beast.id));
    expect([beast.star, guards().getGuard(lowest.id), guards().getGuard(next.id)]).toEqual([4, null, next]);
  });

  it('shows no more than there are beds, and keeps an unsaved choice to the player', async () => {
    const game = await play();
    const [first, second] = guards().guardList.filter(({ show }) => !show);
    service().toggleGuardShow(first);
    expect(service().toggleGuardShow(second)).toBe(false);
    expect([lastTip(), first.show, guards().checkNeedSave()]).toEqual(['展示數量已達上限', false, true]);
    await game.act((own) => own.saveGuardShow());
    expect([first.show, guards().checkNeedSave()]).toEqual([true, false]);
    game.answer(51904, { profileId: GameData.profile.id }); // nobody shows any more
    expect(guards().shown).toEqual([]);
  });

  it('lets two change their levels, and is free for another try after a refusal', async () => {
    const game = await play();
    const [one, other] = guards().guardList;
    const levels = [one.level, other.level];
    await game.act((own) => own.clanGuardSwapLevel(one.id, one.id));
    expect(service().isAsked('clanGuardSwapLevel')).toBe(false);
    await game.act((own) => own.clanGuardSwapLevel(one.id, other.id));
    expect([other.level, one.level]).toEqual(levels);
  });
});

describe('the forest', () => {
  it('opens one for nothing, and none that is beyond the clan', async () => {
    const game = await play();
    await game.act((own) => own.refreshForest(3));
    expect([lastTip(), forest().isOpen()]).toEqual(['仙盟等級達到5級開啟', false]);
    await game.act((own) => own.refreshForest(2));
    expect([forest().templateId, GameData.clanData.clan!.freeNum]).toEqual([2, 0]);
  });

  it('can be opened again in a new week by who had opened as many as a week allows', async () => {
    const game = await play();
    Object.assign(GameData.clanData.clan!, { freeNum: 0, forestNum: 99 });
    await game.act((own) => own.refreshForest(1));
    expect([lastTip(), forest().isOpen()]).toEqual(['本週刷新次數已達上限', false]);
    await game.act(() => game.world.advance(7 * DAY));
    await game.act((own) => own.refreshForest(1));
    expect(forest().isOpen()).toBe(true);
  });

  it('tells its screens after a lost line that it has opened meanwhile', async () => {
    const game = await play();
    const draw = vi.fn(() => forest().isOpen());
    forest().onUpdate(game, draw);
    game.world.faults.aim('loseAnswer', 'refreshForest');
    await game.act((own) => own.refreshForest(2));
    await game.reconnect();
    expect(draw).toHaveLastReturnedWith(true);
  });

  it('calls the boss on the third day, ends on the fifth, and closes on the sixth', async () => {
    const game = await play();
    await game.act((own) => own.refreshForest(1));
    await game.act((own) => own.enterForest());
    await game.flip('盟友攻擊小怪');
    const seen: unknown[] = [];
    for (let day = 1; day <= 5; day++) {
      await game.act(() => game.world.advance(DAY));
      seen.push([forest().checkBossStatus(), forest().forestStatus, forest().isOpen()]);
    }
    expect(seen).toEqual([
      [false, 0, true],
      [true, 0, true],
      [true, 0, true],
      [true, 1, true],
      [false, 0, false],
    ]);
  });

  it('stands as the server says once it has closed, and may have no records', async () => {
    const game = await play();
    await game.act((own) => own.refreshForest(1));
    const dots = () => GameData.featureData.getFeature(70010404).displayTipNum;
    expect(dots()).toBeGreaterThan(0);
    game.answer(51917, null);
    await game.act(() => game.answer(51915, { templateId: 1, forestStatus: 1, forestScore: 0, openTime: 1 }));
    service().enterForest();
    expect([lastTip(), forest().recordList, dots()]).toEqual(['本次秘境已結束，請找長老開啟秘境', [], 0]);
  });

  it('gives a box once, and its beast to the clan when the boss falls', async () => {
    const game = await play();
    const count = guards().guardList.length;
    await game.act((own) => own.refreshForest(1));
    await game.act((own) => own.enterForest());
    await game.flip('盟友攻擊小怪');
    const box = forest().getBoxes()[0];
    const [{ templateId }] = forest().pointList;
    game.answer(51913, { rankPlayerList: [], pointVO: { templateId, hp: 0, maxHp: 1, gone: false }, playerId: 1 });
    expect(forest().getBoxState(box)).toBe('due');
    await game.act((own) => own.receiveForestAward(box.id));
    expect(forest().getBoxState(box)).toBe('taken');
    await game.flip('盟友擊殺首領');
    expect([forest().isOpen(), guards().guardList.length]).toEqual([false, count + 1]);
  });
});
