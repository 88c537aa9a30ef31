import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { QuestRow } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { AlertContext, AlertView } from '@/core/ui';
import { clock, LastTap, Point, pointer, SEEN_AFTER, setSources } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { TabContext } from '@/model/meta/TabContext';
import { GoldenHouseGiftCmd } from '@/modules/activity/commands';
import { ClanWelfareCmd } from '@/modules/clan/commands';
import { AchieveQuestsCmd, DialogueCmd, InnDrawCmd, MailCmd, VipCmd } from '@/modules/common/commands';
import { FightFormationViewMediator } from '@/modules/fight/formation/FightFormationViewMediator';
import { arrangements } from '../world/features/fight/fightSamples';
import { RECOVERY_TALK } from '../world/features/trial/mirageEvents';
import { type Game, middleOf, play } from './play';
import { findSamples, openSample, prepareSample } from './sample';
import { heroOf, untilFree } from './sluice';

/** With it a tap on a tier asks a question. */
const TOKENS = { id: 38000002, num: 5000 };

let game: Game;
beforeAll(async () => {
  game = await play('player', { whole: true });
  await game.world.step(() => game.player.bag.give([TOKENS]));
});

const start = Date.now();
beforeEach(() => setSources({ now: () => start + clock.now }));

/** A quick thumb, in the game's own time. */
async function tapTwice({ x, y }: Point, gap: number): Promise<void> {
  LastTap.seenAfter = SEEN_AFTER;
  for (const wait of [gap, 40]) {
    pointer.down(x, y);
    await game.pass(40);
    pointer.up(x, y);
    await game.pass(wait);
  }
  LastTap.seenAfter = 0;
  await game.rest();
}

/** Taps there every `gap` ms, whatever comes up. */
async function tapOn({ x, y }: Point, gap: number, during: number): Promise<void> {
  for (let ms = 0; ms < during; ms += gap) {
    pointer.down(x, y);
    await game.pass(40);
    pointer.up(x, y);
    await game.pass(gap - 40);
  }
}

/** The open screens, and whether the hero is on his way. */
const doings = () => [Facade.getMediators().map(({ constructor: kind }) => kind.name), !!heroOf(game).path];

it.each<[string, () => Promise<unknown>]>([
  ['the tiers of the recharge page', () => game.open(VipCmd, undefined)],
  ['the packs of the golden house', () => game.open(GoldenHouseGiftCmd)],
  ['the letters', () => game.open(MailCmd)],
  ['the ground of the scene', () => untilFree(game)],
])('answers a question over %s with a double tap, and touches nothing below', async (_, open) => {
  for (const screen of Facade.getMediators().slice(4)) Facade.removeMediator(screen);
  await open();
  const before = doings();
  const yes = vi.fn();
  let at = new Point();
  for (const gap of [80, 260]) {
    AlertView.confirm(new AlertContext('是否繼續？', yes, null, 'center'));
    await game.rest();
    const button = game.find('yesBtn');
    at = button.localToGlobal(new Point(button.width / 2, button.height / 2));
    await tapTwice(at, gap);
    expect(doings()).toEqual(before);
  }
  expect(yes).toHaveBeenCalledTimes(2);
  // There is something to touch.
  await game.tapAt(at.x, at.y);
  expect(doings()).not.toEqual(before);
});

it('closes one of two popups with a double tap beside them', async () => {
  await game.open(MailCmd);
  AlertView.confirm(new AlertContext('是否繼續？', null, null, 'center'));
  await game.rest();
  await tapTwice(new Point(360, 30), 120);
  expect([game.shows('yesBtn'), Facade.getMediators().at(-1)!.constructor.name]).toEqual([false, 'MailViewMediator']);
});

it('learns one skill of the clan with a double tap', async () => {
  await game.press('仙盟等級', '2');
  await game.open(ClanWelfareCmd);
  await game.tap('仙盟技能');
  await game.pass(1000);
  const { clanData } = GameData;
  const first = clanData.getNextSkill()!.id;
  const button = game.find('learnBtn');
  await tapTwice(button.localToGlobal(new Point(button.width / 2, button.height / 2)), 250);
  expect(GameData.profile.clanSkill).toBe(first);
});

it('takes no copper with the second tap of the last free draw', async () => {
  const draws = game.player.counter(CounterId.INN_COPPER_DRAWS);
  expect([draws.left, draws.bought]).toEqual([1, 0]);
  await game.open(InnDrawCmd);
  await tapTwice(middleOf(game.find('drawMoneyBtn')), 250);
  expect([draws.left, draws.bought]).toEqual([0, 0]);
});

it('leads nobody away who goes on to the next award of the day just as the rows move up', async () => {
  for (const id of ['71000010', '71000020']) await game.press('達成任務', id);
  await game.open(AchieveQuestsCmd, new TabContext(GameData.featureData.getFeature(FeatureId.DAILY_QUESTS)));
  const before = doings();
  const due = () => game.all(QuestRow).filter(({ button }) => button.label === '領取');
  const [first, second] = due()
    .map(({ button }) => middleOf(button))
    .sort((a, b) => a.y - b.y);
  LastTap.seenAfter = SEEN_AFTER;
  for (const [{ x, y }, rest] of [
    [first!, 200],
    [second!, 500],
  ] as const) {
    pointer.down(x, y);
    await game.pass(40);
    pointer.up(x, y);
    await game.pass(rest);
  }
  LastTap.seenAfter = 0;
  expect([doings(), due().length]).toEqual([before, 1]);
});

it.each<[string, string, (yes: () => void) => unknown]>([
  ['a question', 'yesBtn', (yes) => AlertView.confirm(new AlertContext('是否退出仙盟？', yes, null, 'center'))],
  [
    'a question with two offers',
    'cancelBtn',
    (no) =>
      AlertView.confirm(Object.assign(new AlertContext('是否繼續？', null, no, 'center'), { closeRunCancel: false })),
  ],
  ['a talk', '來一盞', (yes) => DialogueCmd.start(DialogueContext.create([RECOVERY_TALK], yes))],
  [
    'a line-up',
    'startBtn',
    (yes) => {
      vi.spyOn(FightFormationViewMediator.prototype, 'onStart').mockImplementation(yes);
      game.world.step(() => arrangements.演武!(game.player));
    },
  ],
])('gives no answer for a finger that taps on when %s comes up', async (_, answer, ask) => {
  const yes = vi.fn();
  ask(yes);
  const at = middleOf(await game.waitFor(answer));
  for (const screen of Facade.getMediators().slice(4)) Facade.removeMediator(screen);
  await game.open(MailCmd);
  yes.mockClear();
  LastTap.seenAfter = SEEN_AFTER;
  await tapOn(at, 400, 1200);
  ask(yes);
  await tapOn(at, 400, 5000);
  LastTap.seenAfter = 0;
  expect(yes).not.toHaveBeenCalled();
  await game.tap(answer);
  expect(yes).toHaveBeenCalledOnce();
});

it.each<[string, string, number, number]>([
  ['clanWelfare/pile', '洗牌', CounterId.CLAN_LOTTERY_SHUFFLES, 400],
  ['farmer/farms', '換一批', CounterId.FARM_REFRESHES, 250],
  ['gu/washPage', 'washBtn', CounterId.GU_WASHES, 250],
])('deals once with a double tap, and anew with the next one, over %s', async (name, button, counter, gap) => {
  const [sample] = await findSamples([name]);
  game = await prepareSample(sample!);
  await openSample(game, sample!);
  const deals = game.player.counter(counter);
  const { left } = deals;
  for (const dealt of [1, 2]) {
    await game.pass(1000);
    await tapTwice(middleOf(game.find(button)), gap);
    expect(deals.left).toBe(left - dealt);
  }
});
