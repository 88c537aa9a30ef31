import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { Point, pointer, type Sprite, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { OpenTreasureView } from '@/modules/activity/opentreasure/OpenTreasureView';
import { WarriorLotteryEnterView } from '@/modules/activity/summon/WarriorLotteryEnterView';
import { DeliveryGiftView } from '@/modules/common/deliveryGift/DeliveryGiftView';
import { DialogueActionView } from '@/modules/common/dialogue/DialogueActionView';
import { DialogueView } from '@/modules/common/dialogue/DialogueView';
import { FirstRechargeView } from '@/modules/common/firstrecharge/FirstRechargeView';
import { QuestsBranchItemView } from '@/modules/common/surface/QuestsBranchItemView';
import { QuestsPathView } from '@/modules/common/surface/QuestsPathView';
import { FightSkillButtonView } from '@/modules/fight/core/FightSkillButtonView';
import { FightFormationView } from '@/modules/fight/formation/FightFormationView';
import { ShareFirstView } from '@/modules/major/share/ShareFirstView';
import { ShareNodeView } from '@/modules/major/share/ShareNodeView';
import { type Game, play } from './play';

/** Quests that take longer than a look. */
const LONG_WALKS = [10000030, 10000050, 10000110];
const LAST_DRAMA = 10000110;
/** The end of the prologue, to share. */
const MOMENT = 2;
/** Its first stage, and the quest that the first answer there leads to. */
const DREAM = { stage: 101, ending: 30000020 };
const GUIDE_MOVE = 15002;
const GUIDE_FILL = 15003;
const SUMMON_GUIDES = [13701, 13704, 13705];
/** From where to where the first guide has the protagonist moved. */
const GUIDE_CELLS = [0, 4];

/** The answer when places are left free. */
const ALL_THE_SAME = '繼續挑戰';

/** Nobody has to take them. */
const OFFERS = [FirstRechargeView, DeliveryGiftView, ShareFirstView, ShareNodeView];

const LOOK_MS = 400;
/** In real time: some things, like the pause between two taps on a dialogue, go by the clock on the wall. */
const LONGEST_MS = 220_000;
const WALK_IN_MS = 2000;
/** A piece of the treasure map comes up and flies to its place. */
const FLIGHT_MS = 4000;
/** After so many looks at which nothing has happened, he taps his quest. */
const PATIENCE = 12;
/** Where nothing but a screen's "tap to go on" lies. */
const ANYWHERE = [360, 1210] as const;

const { questsData, dramaData, fightData, uiStatus } = GameData;

/** Here players can share their moments. */
beforeEach(() => void vi.stubGlobal('getSdk', () => ({ share: () => {} })));
afterEach(() => void vi.unstubAllGlobals());

function drag(game: Game, ...[from, to]: Sprite[]) {
  const [start, end] = [from, to].map((sprite) => sprite.localToGlobal(new Point()));
  pointer.down(start.x, start.y - 50);
  game.wait(100);
  pointer.move(end.x, end.y - 50);
  game.wait(100);
  pointer.up(end.x, end.y - 50);
}

async function lineUp(game: Game, view: FightFormationView) {
  const guide = GuideView.current()?.id;
  const [from, to] = GUIDE_CELLS;
  if (game.text.includes(ALL_THE_SAME)) await game.tapIfFree(game.find(ALL_THE_SAME));
  else if (guide === GUIDE_MOVE) drag(game, view.attViewMap.get(from)!, view.attGridList[to]);
  else await game.tapIfFree(game.find(guide === GUIDE_FILL ? 'autoFormationBtn' : 'startBtn'));
}

/** Follows the finger to his first draw, and leaves the pools after it. */
async function summon(game: Game) {
  if (SUMMON_GUIDES.includes(GuideView.current()?.id ?? 0)) return game.tapIfFree(GuideView.lastGuideTarget!);
  const [hub] = game.all(WarriorLotteryEnterView);
  return !!hub && GameData.profile.simpleData.isGuideFinish(SUMMON_GUIDES[0]) && game.tapIfFree(hub.backBtn);
}

/** What a player does who knows nothing but what he sees. */
async function act(game: Game, isBored: boolean) {
  const [answer] = game.all(DialogueActionView);
  const [talk] = game.all(DialogueView);
  const [formation] = game.all(FightFormationView);
  const [skill] = game.all(FightSkillButtonView);
  const [tracker] = game.all(QuestsPathView);
  const offer = OFFERS.flatMap((kind): { closeBtn: Sprite }[] => game.all<Sprite & { closeBtn: Sprite }>(kind)).at(-1);
  if (offer && (await game.tapIfFree(offer.closeBtn))) return;
  if (formation) return lineUp(game, formation);
  if (await summon(game)) return;
  const okBtn = game.shows('okBtn') && game.find('okBtn');
  for (const node of [okBtn, answer, talk?.skipBtn, fightData.fight?.isPaused() && skill, isBored && tracker]) {
    if (node && (await game.tapIfFree(node))) return;
  }
  const hit = Stage.root.findHit(...ANYWHERE);
  if (hit && !questsData.pathType && !game.app.mainView?.contains(hit)) await game.tapAt(...ANYWHERE);
}

/** Plays until something is true. `look` sees every picture that the player sees. */
async function playUntil(game: Game, isDone: () => unknown, look = () => {}) {
  const end = performance.now() + LONGEST_MS;
  let still = 0;
  while (!isDone()) {
    if (performance.now() > end) throw new Error(`the story stands still at:\n${game.text}`);
    await game.rest(LOOK_MS);
    look();
    still = questsData.pathType || dramaData.drama || fightData.fight ? 0 : still + 1;
    await act(game, still % PATIENCE === PATIENCE - 1);
  }
}

const trackedId = (game: Game) => game.all(QuestsPathView)[0]?.questParent?.getQuests()?.templateId;

it(
  'lets a new player play the first chapter with nothing but his finger, and always shows him his quest',
  async () => {
    const game = await play('new', { login: true });
    await game.until(() => game.shows('nameInput') && game.find('nameInput').text);
    const tracked = new Set<number>();
    const shared = new Set<number>();
    const look = () => {
      for (const { shareNode } of game.all(ShareNodeView)) shared.add(shareNode.templateId);
      const { majorQuests } = questsData;
      if (!majorQuests || majorQuests.isFinished() || !uiStatus.surfaceFlag.visible || !uiStatus.questsFlag.visible)
        return;
      expect(trackedId(game)).toBe(majorQuests.templateId);
      tracked.add(majorQuests.templateId);
    };
    await playUntil(game, () => dramaData.finished[LAST_DRAMA], look);
    expect([...tracked]).toEqual(expect.arrayContaining(LONG_WALKS));
    expect([...shared]).toContain(MOMENT);
    let isInvited = false;
    const lookOn = () => {
      isInvited ||= game.all(ShareFirstView).length > 0;
    };
    await playUntil(game, () => GameData.profile.simpleData.isGuideFinish(SUMMON_GUIDES[0]), lookOn);
    expect(isInvited).toBe(true);
    expect(GameData.lotteryData.lotteryDic[1].lotteryCount).toBe(1);
  },
  2 * LONGEST_MS,
);

it.each([
  ['鵝的賬本', 20000010],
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
  Facade.getService(QuestsService).startDream(DREAM.stage);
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
