import { beforeEach, describe, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { AreaActivityService } from '@/model/service/activity/AreaActivityService';
import { DAY } from '@/utils/spans';
import { lettersOf } from '../../../../../world/features/mail/letters';
import { playGame } from '../../../../../world/playGame';
import { ShopService } from '../../common/shop/ShopService';
import { FightService } from '../fight/FightService';
import { YamaTierService } from './YamaTierService';

const LEAF = 10100053;
const { yamaTierData: data, featureData, profile, fightData, promptData } = GameData;

let game: Awaited<ReturnType<typeof playGame>>;
const yama = () => Facade.getService(YamaTierService);
const dots = () =>
  [FeatureId.YAMA_TIERS, FeatureId.YAMA_HURT_AWARDS].map((id) => featureData.getFeature(id).displayTipNum);
const raised = (name: string) => game.notices.filter(([notice]) => notice === name).length;
const told = () => game.shown('TipsView.showAlert').map(([text]) => text);

async function ask(request: () => void) {
  request();
  await game.settle();
}

/** Fights the open fight to its end. */
async function fight() {
  const record = fightData.fight!;
  if (record.status === 1) await ask(() => yama().rpc('fightRO', 'startFight', [record.id]));
  Facade.getService(FightService).playEnd(record);
  await game.settle();
  return record;
}

beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGame('player', FightService, AreaActivityService, ShopService, YamaTierService);
  await ask(() => yama().getYamaInfo());
});

it('climbs tier by tier, and stops at the end of the segment and at the top', async () => {
  expect([data.yamaTier, data.yamaList.length, data.yamaMap[20]?.tier, data.canAllAttack()]).toEqual([
    17,
    20,
    20,
    false,
  ]);
  for (const [tier, first] of [
    [18, true],
    [19, false],
  ] as const) {
    await ask(() => yama().attackPoint(false, first));
    expect(fightData.fight?.status).toBe(first ? 1 : 2);
    expect((await fight()).isWin()).toBe(true);
    expect(data.yamaTier).toBe(tier);
  }
  await game.press('trial', '神樹 (通關到第幾層)', '20');
  yama().attackPoint(false, true);
  await ask(() => yama().getNextStageInfo());
  expect([data.yamaStage, data.yamaList.at(-1)?.tier]).toEqual([2, 21]);
  await game.press('trial', '神樹 (通關到第幾層)', '40');
  yama().attackPoint(false, true);
  expect([told(), fightData.fight]).toEqual([['請先進入下一階段', '已全部通關'], null]);
});

it('passes all guards at one tap that are no match for the player', async () => {
  await game.press('trial', '神樹 (通關到第幾層)', '0');
  expect(data.canAllAttack()).toBe(true);
  const leaves = game.player.bag.count(LEAF);
  yama().allAttack();
  await ask(() => yama().allAttack());
  const { yamaTier: passed } = data;
  expect(passed).toBeGreaterThanOrEqual(5);
  // A tier gives ten leaves, and two more than the one below.
  expect([data.canAllAttack(), game.player.bag.count(LEAF) - leaves]).toEqual([false, passed * (passed + 11)]);
});

describe('an owner', () => {
  it('needs no prompt of a lost tier once he has looked at the tree', async () => {
    const prompts = () => promptData.getListByType(1).length;
    const lose = async () => {
      await game.press('trial', '成為層主 (層)', '17');
      await game.press('trial', '奪走層主');
      return prompts();
    };
    expect([await lose(), await ask(() => yama().getYamaInfo()), prompts()]).toEqual([1, undefined, 0]);
    // The server knows that he has seen it, and the answer went down with the line.
    expect(await lose()).toBe(1);
    yama().getYamaInfo();
    await game.reconnect();
    expect(prompts()).toBe(0);
  });

  it('holds one tier, and learns who has taken it', async () => {
    await ask(() => yama().onAttackOwner(18));
    expect([data.myYama?.tier, fightData.fight]).toEqual([18, null]);
    await ask(() => yama().onAttackOwner(17));
    expect((await fight()).isWin()).toBe(true);
    expect([data.myYama?.tier, data.yamaMap[18]?.ownerId, profile.getCd(CounterId.YAMA).getValue()]).toEqual([
      17, 0, 1,
    ]);

    const before = raised('YAMA_OWNER_REFRESH');
    await game.press('trial', '奪走層主');
    expect([data.myYama, raised('YAMA_OWNER_REFRESH') > before]).toEqual([null, true]);
    const [prompt] = promptData.getListByType(1).filter(({ id }) => id === 1013);
    (prompt.callBack as () => void)();
    const [[question]] = game.shown('AlertView.confirm') as [[{ content: string; no(silence: boolean): void }]];
    expect(question.content).toContain('失去了<#r>17層<#n>');
    await ask(() => yama().toBattlePrompt(false, true));
    expect([game.player.profile.simpleData.yamaPrompInfo, promptData.getListByType(1)]).toEqual(['', []]);
  });

  it('gets what his tier pays a day when he takes it, with or without a fight, and once', async () => {
    const leaves = () => game.player.bag.count(LEAF);
    const before = leaves();
    await ask(() => yama().onAttackOwner(18));
    expect(leaves() - before).toBe(130);
    const take = async (tier: number) => {
      yama().onAttackOwner(tier);
      await game.settle();
      const { reliableList = [] } = (await fight()).getResultAction() ?? {};
      return reliableList.find(({ id }) => id === LEAF)?.num ?? 0;
    };
    expect(await take(17)).toBe(125);
    await game.press('trial', '奪走層主');
    await ask(() => yama().getYamaRecordList());
    expect([18, 17, 16].map((tier) => data.isPaidToday(tier))).toEqual([true, true, false]);
    expect(await take(17)).toBe(0);
  });

  it('begins each day with all of its time, and with the award of his tier', async () => {
    await game.press('trial', '成為層主 (層)', '17');
    await ask(() => game.world.advance(60 * 60_000));
    const rest = data.restOwnerTime;
    await game.press('trial', '神樹 (通關到第幾層)', '19');
    expect(data.lastTier).toBe(17);
    yama().checkDailyAward();
    expect([data.lastTier, data.restOwnerTime > rest, raised('YAMA_AWARD_REFRESH')]).toEqual([19, true, 1]);
    await game.press('trial', '神樹階段 (1-6)', '1');
    yama().checkDailyAward();
    expect(raised('YAMA_AWARD_REFRESH')).toBe(1);
  });

  it('can be challenged by one player at a time', async () => {
    const other = await game.world.client('mate');
    await game.press('trial', '神樹 (通關到第幾層)', '17');
    await other.call('yamaRO', 'attackOwner', 17);
    await ask(() => yama().onAttackOwner(17));
    expect([told().at(-1), fightData.fight]).toEqual(['第17層層主正在迎戰他人，請稍後再來', null]);
  });
});

it('begins at the foot of the tree with each run', async () => {
  await game.press('trial', '神樹階段 (1-6)', '6');
  await ask(() => game.world.advance(DAY + 1000));
  // The news has come, and what the client asks for then.
  await game.settle();
  expect([data.yamaTier, data.lastTier, data.yamaList.at(-1)?.tier]).toEqual([0, 1, 1]);
});

it('tells of the goods that a tier has opened', async () => {
  const shops = GameData.shopData.shopGroupMap[17];
  await game.press('trial', '神樹 (通關到第幾層)', '0');
  Facade.getService(ShopService).checkShopLimitTip();
  await game.settle();
  expect(shops.selfTipNum).toBe(0);
  await ask(() => yama().allAttack());
  expect(shops.selfTipNum).toBe(1);
});

it('gives the award of the day once', async () => {
  const leaves = game.player.bag.count(LEAF);
  expect(dots()).toEqual([2, 0]);
  yama().receiveDayAward();
  await ask(() => yama().receiveDayAward());
  expect([game.player.bag.count(LEAF) - leaves, dots()]).toEqual([125, [1, 0]]);
});

it('counts the best damage to the boss, and pays each of its awards once', async () => {
  await game.press('trial', '神樹階段 (1-6)', '3');
  expect([data.bossMaxHurt, dots()]).toEqual([0, [1, 0]]);
  await ask(() => yama().attackBoss());
  const record = await fight();
  expect([record.isWin(), record.getResultAction()?.defendLoss]).toEqual([false, data.bossMaxHurt]);
  expect(dots()).toEqual([1, 1]);
  const leaves = game.player.bag.count(LEAF);
  yama().receiveHurtAward(1);
  await ask(() => yama().receiveHurtAward(1));
  expect([data.yamaBossReceiveId, game.player.bag.count(LEAF) - leaves]).toEqual([[1], 60]);
  // The second boss has awards of his own, and the place against the first is paid.
  await game.press('trial', '神樹階段 (1-6)', '5');
  expect([data.bossStage, data.bossMaxHurt, data.yamaBossReceiveId]).toEqual([2, 0, []]);
  expect(lettersOf(game.player).filter(({ title }) => title === '神樹首領排名獎勵')).toHaveLength(1);
  // When he has gone, too, his awards can still be taken.
  await ask(() => yama().attackBoss());
  await fight();
  await game.press('trial', '神樹階段 (1-6)', '6');
  expect(dots()).toEqual([1, 1]);
  await ask(() => [1, 2, 3, 4, 5].forEach((power) => void yama().receiveHurtAward(power)));
  expect(dots()).toEqual([0, 0]);
});

it('takes lists that are missing for empty ones', () => {
  game.answer(21223, null);
  game.answer(21216, { bossStage: 1, bossMaxHurt: 500, yamaBossReceiveId: null });
  expect([data.recordList, data.yamaBossReceiveId]).toEqual([[], []]);
});
