/*
 * Tests how favour and credit change when the player talks, gives gifts, plays games, takes awards
 * or gains a hero. Each test starts a new game, calls the service, lets the world answer and reads
 * the partners, red dots, notices and popups back. Several tests log in anew at the end, so that
 * what the client worked out by itself is compared with what a fresh login loads. The expected
 * numbers rest on the state in which the simulated player starts.
 */
import { beforeEach, expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { CreditData } from '@/model/meta/favor/CreditData';
import { FavorNpc } from '@/model/meta/favor/FavorNpc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { DAY } from '@/utils/spans';
import { playGameIn } from '../../../../../world/playGame';
import { FavorService } from './FavorService';

/**
 * The starting states matter below: WAITING begins at level 4 with 40 points, BEST at the top
 * level 10, SCALES and WATCHMAN at level 1 with 0.
 */
const [SHORT, WAITING, BEST, SCALES, WATCHMAN, HERON] = [12201, 12202, 12204, 12205, 12206, 12207];
const JADE_RING = 34700005;

let game: Awaited<ReturnType<typeof playGameIn>>;
beforeEach(async () => {
  game = await playGameIn({ terse: true }, 'player', FavorService, ItemService, WarriorService);
});

const service = () => Facade.getService(FavorService);
const npc = (id: number) => GameData.favorData.getFavorNpc(id)!;
/**
 * Level first, then the points within that level.
 */
const stateOf = (id: number) => [npc(id).favorLevel, npc(id).favorNum];
const dotOf = (feature: number) => GameData.featureData.getFeature(feature).displayTipNum;
const told = (name: string) => game.notices.filter(([notice]) => notice === name).map(([, data]) => data);
const gains = () => game.shown('TipsView.showFavorNumAdd').map(([, text]) => text);
/**
 * A gift names the item by its own id in the bag, not by its template id. The template must be
 * present in pack 2, or this throws.
 */
const gift = (id: number, num: number) => ({ id: GameData.itemData.getItemPack(2).getItemByTemplateId(id)!.id, num });

it('counts a talk with three partners a day, once with each', async () => {
  const ids = [SHORT, WAITING, BEST, SCALES];
  // SHORT comes twice in a row: the repeat must neither add points nor use up one of the three
  // talks, which leaves SCALES as the fourth partner and without a gain.
  for (const id of [SHORT, ...ids]) {
    service().chat(npc(id));
    await game.settle();
  }
  // A partner at the top gains nothing, but his talk counts all the same.
  expect(ids.map(stateOf)).toEqual([
    [4, 5],
    [4, 50],
    [10, 0],
    [1, 0],
  ]);
  // Two gains for three counted talks, since BEST has no next level. The single notice carries 3,
  // the level SHORT had before it rose to 4.
  expect([gains(), told('FAVOR_LEVEL_UPGRADE')]).toEqual([['+10', '+10'], [3]]);
  expect(ids.map((id) => npc(id).msgList.length > 0)).toEqual([true, true, true, false]);
  expect(npc(SCALES).hasFlag(FavorNpc.FLAG_TALK)).toBe(false);
  game.world.advance(DAY);
  await game.settle();
  await game.settle();
  // The flag returns without any talk, because the change of day has the dots checked again.
  expect(npc(SCALES).hasFlag(FavorNpc.FLAG_TALK)).toBe(true);
});

it('comes to the same level as the server with gifts over several levels, and stops at the top', async () => {
  const credit = GameData.creditData.getCreditNum();
  const { hp } = GameData.warriorData.getMajorWarrior().getForm();
  service().sendGift(npc(SCALES), [gift(JADE_RING, 3)]);
  // Sent again before the first is answered, so only one gift of three rings may go through.
  service().sendGift(npc(SCALES), [gift(JADE_RING, 3)]);
  await game.settle();
  // The 300 points carry SCALES from level 1 to level 4 with 50 left, so the three levels in
  // between take 250. There is still just one notice, with the level before the jump.
  expect([stateOf(SCALES), told('FAVOR_LEVEL_UPGRADE'), gains()]).toEqual([[4, 50], [1], ['+300']]);
  expect(GameData.creditData.getCreditNum() - credit).toBe(90);
  expect(GameData.warriorData.getMajorWarrior().getForm().hp).toBeGreaterThan(hp);
  service().sendGift(npc(SCALES), [gift(JADE_RING, 40)]);
  await game.settle();
  await game.logInAnew();
  // The surplus is dropped at the top: level 10 keeps 0 points. Reading it after a new login shows
  // that both sides agree.
  expect([stateOf(SCALES), npc(SCALES).getNextLevelTemplate()]).toEqual([[10, 0], null]);
});

it('spends one game of the day on a throw, and on an answer', async () => {
  const left = () => GameData.profile.getCd(CounterId.FAVOR_GAMES).getValue();
  await game.press('favorRO', '下一次擲骰獲勝');
  service().shakeDice(npc(WAITING), 1);
  await game.settle();
  const [{ compareResult, diceResult, addNum }] = told('FAVOR_INTERACT_COMPARE_RESULT') as any[];
  expect([compareResult, addNum, stateOf(WAITING), left()]).toEqual([1, 20, [4, 60], 4]);
  // The choice was 1, big, so a win has to come with dice that add up to at least 10.
  expect(diceResult.reduce((sum: number, face: number) => sum + face, 0)).toBeGreaterThanOrEqual(10);

  service().randomQuestion(npc(WATCHMAN));
  await game.settle();
  // A copy, so that the comparison after the login doesn't set an object against itself.
  const asked = { ...npc(WATCHMAN).question! };
  await game.logInAnew();
  expect(npc(WATCHMAN).question).toEqual(asked);
  service().answer(npc(WATCHMAN), 1);
  await game.settle();
  const { rightAnswer, answer } = npc(WATCHMAN).question!;
  // Position 1 is answer[0], so the choice was right if that text equals rightAnswer. A right
  // answer gives 20 points, a wrong one 8.
  expect([stateOf(WATCHMAN), left()]).toEqual([[1, rightAnswer === answer[0] ? 20 : 8], 3]);
  service().answer(npc(WATCHMAN), 2);
  await game.settle();
  // The question has been answered already, so the second try costs no game.
  expect(left()).toBe(3);
});

it('takes what an answer leaves out for 0: nothing left over, a game that was lost', () => {
  // The 115 points must not survive the answer without favorNum that follows: level 4 starts at 0.
  Object.assign(npc(SHORT), { favorLevel: 3, favorNum: 115 });
  game.answer(4901, { templateId: SHORT, favorLevel: 4, lastChatTime: 1, receiveds: [] });
  // Without compareResult the throw counts as lost, which still earns 8 points: 40 becomes 48.
  game.answer(4905, { templateId: WAITING, diceResult: [1, 1, 1] });
  game.answer(4908, { favorNpcId: WATCHMAN });
  expect([SHORT, WAITING, WATCHMAN].map(stateOf)).toEqual([
    [4, 0],
    [4, 48],
    [1, 8],
  ]);
});

it('pays each level once, also one without awards', async () => {
  expect([npc(WAITING).hasFlag(FavorNpc.FLAG_AWARD), dotOf(FeatureId.FAVOR_CREDIT)]).toEqual([true, 1]);
  service().receiveLevelAward(WAITING, 4);
  // The repeated request must not pay twice: the two popups expected below are one for the level
  // and one for the credit.
  service().receiveLevelAward(WAITING, 4);
  service().receiveCreditAward(7);
  await game.settle();
  expect([npc(WAITING).hasFlag(FavorNpc.FLAG_AWARD), dotOf(FeatureId.FAVOR_CREDIT)]).toEqual([false, 0]);
  expect(game.shown('AwardResultView.alert')).toHaveLength(2);
  await game.press('favorRO', '好感等級 (夥伴 等級)', '202 5');
  service().receiveLevelAward(WAITING, 5);
  await game.settle();
  // Level 5 has no awards, so the number of popups stays at 2, yet the level is recorded as
  // received.
  expect([game.shown('AwardResultView.alert').length, npc(WAITING).receiveds.at(-1)]).toEqual([2, 5]);
  await game.press('favorRO', '增加信譽 (數量)', '1000');
  expect([GameData.creditData.creditLevel, dotOf(FeatureId.FAVOR_CREDIT)]).toEqual([11, 4]);
  expect(GameData.itemData.getItemNum(CreditData.ITEM)).toBe(1680);
});

it('meets a partner when his hero joins', async () => {
  // The partner can be found, also by his hero, before he is unlocked.
  expect([npc(HERON).isUnlock, GameData.favorData.getFavorNpcByWarrior(207)]).toEqual([false, npc(HERON)]);
  const health = () => GameData.warriorData.getMajorWarrior().getForm().hp;
  const alone = health();
  await game.press('warriorRO', '夥伴卡 (夥伴)', '207');
  Facade.getService(WarriorService).useWarriorCard(GameData.warriorData.getWarrior(207)!.card.templateId);
  await game.settle();
  expect([npc(HERON).isUnlock, stateOf(HERON)]).toEqual([true, [1, 0]]);
  const befriended = health();
  expect(befriended).toBeGreaterThan(alone);
  await game.logInAnew();
  // The bonus applied while playing must equal the one worked out from a fresh login.
  expect(health()).toBe(befriended);
});
