// What the game does by itself never takes the player from where he is, and goes on when he is back.
import { expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { takeLead } from '@/model/service/common/quests/stage';
import { GiftService } from '@/model/service/common/shop/GiftService';
import { ChatCmd, RenameCmd } from '@/modules/common/commands';
import { DialogueActionView } from '@/modules/common/dialogue/DialogueActionView';
import { type Game, play } from './play';
import { findSamples, openSample, prepareSample } from './sample';
import { heroOf, sceneOf, tapGround, untilFree } from './sluice';

const FOLLOWED = 20000010;
/** Whoever is asked may put it off. */
const OFFERED = 20000020;
const PARTNERS = 1004;

/** Where he is: a sample, or what opens it, and the screen that has to stay. */
const places: [name: string, screen: string][] = [
  ['inn/mended', 'Inn'],
  ['level/marsh', 'MazeScene'],
  ['clanForest/scene', 'ClanForestScene'],
  ['hangup/fight', 'PveHangUpScene'],
  ['finals/wait', 'FinalsWait'],
  ['presets/edited', 'UniversalFormation'],
  ['rename', 'Rename'],
  ['chat', 'Chat'],
];

const automatisms: Record<string, (game: Game) => unknown> = {
  'a new list of quests': (game) => game.press('更新每日任務'),
  'a reached quest': (game) => game.press('達成任務', `${FOLLOWED}`),
  'an offer': () =>
    Facade.getService(GiftService).setFirstRechargeBubble(GameConfig.getFirstRechargeBubbleTemplate(1)!),
  'a level-up': (game) => game.press('主角升級', '1'),
  midnight: (game) => game.press('到明天'),
  'a lost line': (game) => game.reconnect(),
  'six minutes away': (game) => game.world.advance(360_000),
};

const open = () => Facade.getMediators().map((screen) => screen.constructor.name.replace('ViewMediator', ''));

/** The story goes on as the card of it closes. */
async function levelUp(game: Game): Promise<void> {
  await game.press('主角升級', '1');
  await game.until(() => open().includes('MajorUpgrade'));
  while (open().includes('MajorUpgrade')) {
    await game.pass(500);
    await game.tapAt(12, 640);
  }
}

it.each(places)('%s stays, whatever the game does by itself, with all that is typed there', async (name, screen) => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const own = { rename: RenameCmd, chat: ChatCmd }[name];
  const sample = own ? { open: own } : (await findSamples([name]))[0];
  const game = await prepareSample({ ...sample, from: 'scene' });
  await game.press('接下任務', `${FOLLOWED}`).catch(() => {});
  GameData.questsData.lastQuests = GameData.questsData.questsDic![FOLLOWED];
  takeLead();
  await openSample(game, sample);
  if (own) game.find('txtInput').text = '你好';
  const seen: Record<string, string[]> = {};
  for (const [what, happens] of Object.entries(automatisms)) {
    await happens(game);
    await game.pass(6000);
    const unasked = open().filter((one) => /^(Dialogue|FirstRecharge|DeliveryGift|Drama)$/.test(one));
    if (unasked.length || !open().includes(screen)) seen[what] = open();
  }
  expect(seen).toEqual({});
  if (!own) return;
  expect(game.find('txtInput').text).toBe('你好');
  Facade.removeMediator(Facade.getMediators().find(({ command }) => command instanceof own)!);
  await game.open(own as typeof ChatCmd);
  expect(game.find('txtInput').text).toBe('你好');
});

it('walks where he has tapped, whatever happens on the way, and stays there', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await play('player', { whole: true });
  await game.pass(2000);
  await untilFree(game);
  await game.press('接下任務', `${FOLLOWED}`).catch(() => {});
  Facade.getService(QuestsPathService).followQuests(FOLLOWED);
  await game.press('達成任務', `${FOLLOWED}`);
  await game.pass(300);
  const { x, y } = heroOf(game);
  const standsAfter = async (what: string) => {
    await (what === '主角升級' ? levelUp(game) : game.press(what));
    await game.pass(8000);
    const hero = heroOf(game);
    return [hero.path, hero.x, hero.y];
  };
  for (const what of ['更新每日任務', '主角升級', '到明天']) {
    sceneOf(game).standParty({ x, y });
    await tapGround(game, 470, 1200);
    for (const when of ['on his way', 'there']) {
      expect([what, when, ...(await standsAfter(what))]).toEqual([what, when, null, 470, 1200]);
    }
  }
});

it('goes on with the story once he has closed his page', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await prepareSample({ from: 'scene' });
  const { questsData } = GameData;
  const isTold = () => questsData.pathType || questsData.dialogue;
  await game.press('接下任務', `${FOLLOWED}`).catch(() => {});
  questsData.lastQuests = questsData.questsDic![FOLLOWED];
  takeLead();
  await game.open(RenameCmd);
  await game.press('達成任務', `${FOLLOWED}`);
  await game.pass(6000);
  expect(isTold()).toBeFalsy();
  await game.tap('cancelBtn');
  await game.until(isTold);
});

it('stops who has set out when new features are announced, and sends him on afterwards', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await prepareSample({ from: 'scene' });
  const { questsData, profile, pveData } = GameData;
  await game.press('接下任務', `${FOLLOWED}`).catch(() => {});
  takeLead();
  profile.commonData.ejectedFeatureList = profile.features.filter((id) => id !== PARTNERS);
  Facade.getService(FeatureService).checkNewFeatureEject();
  Facade.getService(QuestsPathService).followQuests(FOLLOWED);
  expect(pveData.currScene!.role!.path).toBeTruthy();
  await game.until(() => open().includes('FeatureOpen'));
  expect([questsData.pathType, pveData.currScene!.role!.path]).toEqual([null, null]);
  await game.rest();
  await game.tapAt(360, 1200);
  await game.until(() => questsData.pathQuests?.templateId === FOLLOWED);
});

it('sends nobody off who is still talking, nor back to what he has put off', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await prepareSample({ from: 'scene' });
  const { questsData } = GameData;
  Facade.getService(QuestsPathService).followQuests(OFFERED);
  await game.until(() => open().includes('Dialogue'));
  await game.press('更新每日任務');
  await game.pass(3000);
  expect([open().includes('Dialogue'), questsData.pathType]).toEqual([true, null]);
  const answers = () => game.all(DialogueActionView);
  while (!answers().length) await game.tapAt(360, 900);
  await game.tap(answers().find(({ text }) => text === '改天吧')!);
  for (const time of ['at once', 'after a lost line']) {
    await game.press('更新每日任務');
    await levelUp(game);
    await game.pass(3000);
    expect([time, open().includes('Dialogue'), questsData.pathType]).toEqual([time, false, null]);
    await game.reconnect();
  }
});
