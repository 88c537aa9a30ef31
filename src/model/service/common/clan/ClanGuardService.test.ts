import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { PROPS } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { ClanGuard } from '@/model/meta/clan/ClanGuard';
import { guardsOf } from '@/model/meta/clan/ClanGuards';
import { GameData } from '@/model/meta/GameData';
import { clan, dotOf, lastTip, playClan } from '../../../../../test/clan';
import { ClanGuardService } from './ClanGuardService';

const GRAIN = 34100103;
const [BAIZE, BIRD] = [4, 2];

const guards = () => guardsOf(clan());
const grain = () => GameData.itemData.getItemPack(PROPS).getItemByTemplateId(GRAIN)!;

it('feeds the lowest that shows, whose level rises', async () => {
  const game = await playClan(ClanGuardService);
  const bird = guards().shown.find(({ templateId }) => templateId === BIRD)!;
  await game.act((own) => own.getGuardFeedList());
  await game.act((own) => own.clanGuardFeed(grain()));
  expect([bird.level, bird.showUpgrade, guards().feedList?.at(-1)?.exp]).toEqual([5, true, 20]);
});

it('feeds once for a double tap, and faster than the server answers when it feeds by itself', async () => {
  const game = await playClan(ClanGuardService);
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
  const game = await playClan(ClanGuardService);
  const beast = guards().shown.find(({ templateId }) => templateId === BAIZE)!;
  const [lowest, next] = guards().getCopies(beast);
  expect(beast.hasFlag(ClanGuard.FLAG_READY)).toBe(true);
  await game.act((own) => own.clanGuardUpgradeStar(beast.id));
  expect([beast.star, guards().getGuard(lowest.id), guards().getGuard(next.id)]).toEqual([4, null, next]);
});

it('can gain a star while just enough hidden copies are left', async () => {
  const game = await playClan(ClanGuardService);
  const beast = guards().shown.find(({ templateId }) => templateId === BAIZE)!;
  expect([guards().getCopies(beast).length, beast.getStarTemplate()!.consumeSelfNum]).toEqual([2, 1]);
  const showList = [beast.id];
  // The copy that shows could gain one, too.
  const ready = [2, 0];
  for (const [i, copy] of guards().getCopies(beast).entries()) {
    showList.push(copy.id);
    game.answer(51904, { showList, profileId: GameData.profile.id });
    await game.settle();
    expect(dotOf(FeatureId.CLAN_GUARD_STAR)).toBe(ready[i]);
  }
});

it('shows no more than there are beds, and keeps an unsaved choice to the player', async () => {
  const game = await playClan(ClanGuardService);
  const [first, second] = guards().guardList.filter(({ show }) => !show);
  Facade.getService(ClanGuardService).toggleGuardShow(first);
  expect(Facade.getService(ClanGuardService).toggleGuardShow(second)).toBe(false);
  expect([lastTip(), first.show, guards().checkNeedSave()]).toEqual(['展示數量已達上限', false, true]);
  // Whoever changes his mind before the answer has something to save again.
  const unsaved: boolean[] = [];
  await game.act((own) => {
    own.saveGuardShow();
    for (let i = 0; i < 2; i++) {
      unsaved.push(own.isShowUnsaved);
      own.toggleGuardShow(first);
    }
  });
  expect([unsaved, first.show, guards().checkNeedSave()]).toEqual([[false, true], true, false]);
  game.answer(51904, { profileId: GameData.profile.id }); // nobody shows any more
  expect(guards().shown).toEqual([]);
});

it('lets two change their levels, and is free for another try after a refusal', async () => {
  const game = await playClan(ClanGuardService);
  const [one, other] = guards().guardList;
  const levels = [one.level, other.level];
  await game.act((own) => own.clanGuardSwapLevel(one.id, one.id));
  expect(Facade.getService(ClanGuardService).isAsked('clanGuardSwapLevel')).toBe(false);
  await game.act((own) => own.clanGuardSwapLevel(one.id, other.id));
  expect([other.level, one.level]).toEqual(levels);
});
