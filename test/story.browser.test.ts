import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { TrialData } from '@/model/meta/trial/TrialData';
import { QuestsDreamService } from '@/model/service/common/quests/QuestsDreamService';
import { OpenTreasureView } from '@/modules/activity/opentreasure/OpenTreasureView';
import { DeliveryGiftView } from '@/modules/common/deliveryGift/DeliveryGiftView';
import { DialogueView } from '@/modules/common/dialogue/DialogueView';
import { FeatureOpenView } from '@/modules/common/featureopen/FeatureOpenView';
import { FirstRechargeView } from '@/modules/common/firstrecharge/FirstRechargeView';
import { QuestsBranchItemView } from '@/modules/common/surface/QuestsBranchItemView';
import { QuestsPathView } from '@/modules/common/surface/QuestsPathView';
import { MajorUpgradeView } from '@/modules/major/protagonist/levelup/MajorUpgradeView';
import { ShareFirstView } from '@/modules/major/share/ShareFirstView';
import { ShareNodeView } from '@/modules/major/share/ShareNodeView';
import { playUntil } from './newcomer';
import { type Game, play } from './play';

/** Quests that take longer than a look. */
const LONG_WALKS = [10000030, 10000050, 10000110];
const LAST_DRAMA = 10000110;
/** Its first stage, and the quest that the first answer there leads to. */
const DREAM = { stage: 101, ending: 30000020 };
const SUMMON_GUIDE = 13701;
/** What leads from the first chapter to partners, equipment, the inn, the tower and a clan. */
const ROAD = [10000120, 10000130, 10000140, 10000150, 10000160];

const WALK_IN_MS = 2000;
/** A piece of the treasure map comes up and flies to its place. */
const FLIGHT_MS = 4000;

const { questsData, dramaData, uiStatus } = GameData;

/** Here players can share their moments. */
beforeEach(() => void vi.stubGlobal('getSdk', () => ({ share: () => {} })));
afterEach(() => void vi.unstubAllGlobals());

const trackedId = (game: Game) => game.all(QuestsPathView)[0]?.questParent?.getQuests()?.templateId;

/** Screens that nobody has asked for, and who talks: one of them at a time has the stage. */
const UNASKED: (abstract new (...args: any[]) => Sprite)[] = [
  ...[DialogueView, MajorUpgradeView, FeatureOpenView],
  ...[FirstRechargeView, DeliveryGiftView, ShareFirstView, ShareNodeView],
];

it('lets a new player come from his name to a clan with nothing but his finger, and always shows him his quest', {
  timeout: 1_200_000,
}, async () => {
  const game = await play('new', { login: true });
  await game.until(() => game.shows('nameInput') && game.find('nameInput').text);
  const tracked = new Set<number>();
  const crowds = new Set<string>();
  const look = () => {
    const shown = UNASKED.filter((kind) => game.all(kind).length > 0);
    if (shown.length > 1) crowds.add(shown.map(({ name }) => name).join(' + '));
    const { majorQuests } = questsData;
    if (!majorQuests || majorQuests.isFinished() || !uiStatus.surfaceFlag.visible || !uiStatus.questsFlag.visible)
      return;
    expect(trackedId(game)).toBe(majorQuests.templateId);
    tracked.add(majorQuests.templateId);
  };
  await playUntil(game, () => dramaData.finished[LAST_DRAMA], look);
  expect([...tracked]).toEqual(expect.arrayContaining(LONG_WALKS));

  const { profile, lotteryData, warriorData, trialData, clanData } = GameData;
  await playUntil(game, () => profile.simpleData.isGuideFinish(SUMMON_GUIDE), look);
  expect(lotteryData.lotteryDic[1].lotteryCount).toBe(1);
  for (const id of ROAD) await playUntil(game, () => questsData.finished[id], look);
  const partners = warriorData.recruitedList.filter((warrior) => !warrior.isMajor());
  expect(Math.max(...partners.map(({ level }) => level))).toBeGreaterThan(2);
  expect(warriorData.recruitedList.some(({ gear: { equipList } }) => equipList.every(({ item }) => item))).toBe(true);
  expect([trialData.getTrialTower(TrialData.TOWER)!.currentPointId, !!clanData.clan]).toEqual([1, true]);
  expect([...crowds]).toEqual([]);
});

it.each([
  ['鵝的帳本', 20000010],
  ['半件蓑衣', 20000021],
])('leads along the line %s from one tap, and back to the main quest', async (name, lastQuest) => {
  const game = await play('player', { whole: true });
  await game.rest(WALK_IN_MS);
  await game.tap(game.all(QuestsBranchItemView).find((line) => line.questParent!.getQuestsName() === name)!);
  await playUntil(game, () => questsData.finished[lastQuest]);
  await game.rest();
  expect(questsData.getLastQuests()).toBe(questsData.majorQuests);
});

it('leads through a dream to the ending that the player chooses', async () => {
  const game = await play('player', { whole: true });
  await game.rest(WALK_IN_MS);
  Facade.getService(QuestsDreamService).startDream(DREAM.stage);
  await playUntil(game, () => questsData.pathQuests?.templateId === DREAM.ending);
  await game.rest(0);
  expect(trackedId(game)).toBe(DREAM.ending);
  await playUntil(game, () => questsData.finished[DREAM.ending]);
});

it.each([
  ['people', 0],
  ['a fight', 3],
])('leads from the treasure map over %s to the piece that flies into it', async (_, solved) => {
  const game = await play('player', { whole: true });
  for (let i = 0; i < solved; i++) await game.press('完成目前的線索');
  await game.pass(FLIGHT_MS);
  if (solved) await game.tap('closeBtn');
  await game.tap(await game.waitFor('feature5011'));
  const place = GameData.openTreasureData.fragmentList.find((fragment) => fragment.isAccepted())!;
  for (const name of ['clue', 'pathBtn']) await game.tap(await game.waitFor(name));
  await playUntil(game, () => place.isFinished());
  await game.until(() => game.all(OpenTreasureView).length, 'the map never opened');
  expect(place.showFragment).toBe(false);
  await game.pass(FLIGHT_MS);
  expect([place.showFragment, game.all(OpenTreasureView).length]).toEqual([true, 1]);
});
