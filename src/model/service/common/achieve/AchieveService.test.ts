/*
 * Plays the achievement services against a simulated world and checks what the player is shown,
 * which calls leave and what GameData holds afterwards. Before each test a game is started in
 * which WATER is found and a chat message exists; some tests then start a game of their own.
 * Changes on the side of the world are made inside world.step, and settle must be awaited before
 * the client's data are read. Some tests instead hand a service an answer directly through
 * game.answer.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { Button, runCallback } from '@/engine';
import { PromptData } from '@/model/meta/feature/PromptData';
import { GameData } from '@/model/meta/GameData';
import { ChatMsg } from '@/model/meta/social/ChatMsg';
import { UIStatus } from '@/model/meta/UIStatus';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { achieve, achievesOf } from '../../../../../world/features/achieve/achieves';
import { lettersOf } from '../../../../../world/features/mail/letters';
import { passPoint } from '../../../../../world/features/pve/scenes';
import { experienceFor, gainExperience } from '../../../../../world/features/warrior/growth';
import { recruit } from '../../../../../world/features/warrior/warriors';
import { residents } from '../../../../../world/game/neighbours';
import { playGameIn } from '../../../../../world/playGame';
import { rowsOf } from '../../../../../world/sheets';
import { SettingService } from '../profile/SettingService';
import { AchieveHelpService } from './AchieveHelpService';
import { AchieveHideAwardService } from './AchieveHideAwardService';
import { AchieveNewsService } from './AchieveNewsService';
import { AchieveService } from './AchieveService';

/**
 * They are started together because AchieveService reaches the news and the hidden awards through
 * getService.
 */
const services = [AchieveHelpService, AchieveHideAwardService, AchieveNewsService, AchieveService];

/** A hidden achievement, and another player who asks for help with it. */
const WATER = 18040101;
const POKE = 18040201;
const OTHER = 5;
const MESSAGE = 9;
const WORLD_CHANNEL = 1;
const RENAME_CARD = 31800001;

/**
 * These are taken once when the module loads, so the tests rely on each new game filling the same
 * objects instead of replacing them.
 */
const { achieveData, profile, chatData, uiStatus, featureData } = GameData;
/**
 * The services are looked up at each call, so none is held over from an earlier game.
 */
const achieves = () => Facade.getService(AchieveService);
const news = () => Facade.getService(AchieveNewsService);
const help = () => Facade.getService(AchieveHelpService);

let game: Awaited<ReturnType<typeof playGameIn>>;
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGameIn({ terse: true }, 'player', ...services);
  // This is set on the client's data directly, without a step of the world.
  achieveData.achieveMap[WATER].reached = true;
  // Help is tied to a message that still exists; the case of coming too late empties this map.
  chatData.chatMsgMap[MESSAGE] = ChatMsg.of({ channel: WORLD_CHANNEL });
});

/**
 * The void drops the value of the assignment, so the step returns nothing.
 */
const notFound = () => void (achieveData.achieveMap[WATER].reached = false);
/**
 * The counter is spent in the world, and settling lets the client learn of it before it is asked
 * to help.
 */
const helpedToday = async () => {
  game.world.step(() => game.player.counter(CounterId.ACHIEVE_HELPS).spend());
  await game.settle();
};

it.each<[string, () => unknown, () => number, refusal: string | null]>([
  ['helps another player', () => {}, () => OTHER, null],
  ['does not help himself', () => {}, () => profile.id, '無法幫助自己發送的求助'],
  ['does not help with what he has not found', notFound, () => OTHER, '您還未完成此成就，不能進行協助'],
  ['helps once a day', helpedToday, () => OTHER, '今日協助次數已用盡，每日僅可協助1次'],
  ['does not help too late', () => void (chatData.chatMsgMap = {}), () => OTHER, '消息已過期'],
])('a player %s', async (_, before, sender, refusal) => {
  await before();
  help().helpAchieve(sender(), WATER, MESSAGE);
  expect(game.shown('TipsView.showAlert')).toEqual(refusal ? [[refusal]] : []);
  // A refusal must also keep the call from leaving, not merely show the alert.
  expect(game.calls).toEqual(refusal ? [] : [['achieveRO', 'helpAchieve', OTHER, WATER, WORLD_CHANNEL, MESSAGE]]);
});

// The parameters are strings, as in a link, so the last row makes sure that 'false' is not taken
// for true merely because it is not empty.
it.each<[string, () => unknown, params: Record<string, string>, look: [label: string, skin: string]]>([
  ['somebody has helped', () => {}, { responder: '阿苔' }, ['求助', 'thanks.png']],
  ['its sender has found it himself', () => {}, { selfFind: '1' }, ['已完成此成就', 'plain.png']],
  ['it is too old', () => {}, { overdue: 'true' }, ['消息已過期', 'plain.png']],
  ['it is his own', () => {}, { sender: 'me' }, ['求助', 'plain.png']],
  ['he has not found that himself', notFound, {}, ['你尚未達成，無法協助', 'plain.png']],
  ['he has helped today', helpedToday, {}, ['今日協助次數已用完', 'plain.png']],
  ['he can help', () => {}, { selfFind: 'false' }, ['協助', 'ui/custom/button_green_small.png']],
])('shows the player of a request that %s', async (_, before, params, look) => {
  await before();
  // 'me' is only a marker in the table. It is replaced by the real id here, and the sender is
  // spread last below so that it wins over the marker.
  const sender = params.sender ? `${profile.id}` : `${OTHER}`;
  const link = `achieveHelp,${OTHER},${WATER}`;
  const button = Object.assign(new Button(), { label: '求助' });
  // A row without a helper keeps the unfilled '$responder', which must not pass for a name: the
  // last row still offers to help.
  const textures = { responder: '$responder', senderTex: 'plain.png', responderTex: 'thanks.png' };
  help().checkAchieveHelp(button, { ...textures, link, ...params, sender });
  expect([button.label, button.skin]).toEqual(look);
});

/** Nothing waits for him, and one more award brings a level that has one of its own. */
async function takeWhatWaits() {
  // WATER is unfound first, so that the next line leaves its award untaken too and a later step
  // can reach it anew.
  notFound();
  // Whatever has been reached counts as taken, so no award is left waiting.
  for (const one of Object.values(achieveData.achieveMap)) one.received = one.reached;
  profile.commonData.achieveLevelReceiveds = [2, 4, 6];
  profile.commonData.achieveHideAwardReceiveds = [1, 2, 3, 4];
  // This changes the player in the world, while the lines above change what the client holds.
  game.player.profile.commonData.achieveExp = 200;
  // The data were changed without any answer, so the counts have to be asked for by hand.
  achieves().updateLevelAward();
  Facade.getService(AchieveHideAwardService).checkHideAchieveTip();
  await game.settle();
}

it('tells of what was reached while the player was away, and of nothing again at his next login', async () => {
  const told = () => game.shown('TipsView.showAchieveTipView').map(([{ templateId }]) => templateId);
  // The achievement is reached before the logins below, as if the player had been away.
  game.world.step(() => achieve(game.player, 'formInMapTime', 60));
  for (let i = 0; i < 2; i++) {
    await game.logInAnew();
    // The flag is set again after each login, since checkAchieveList tells nothing outside such a
    // scene.
    uiStatus.addSceneFlag(UIStatus.SCENE_FLAG_MAZE);
    news().checkAchieveList();
  }
  // Two logins give one entry: the first tells of WATER, the second finds its id in the local
  // value.
  expect(told()).toEqual([WATER]);
});

it('tells of an achievement once the player walks, and marks it until he has its award', async () => {
  await takeWhatWaits();
  const told = () =>
    game.shown('TipsView.showAchieveTipView').filter(([{ templateId }]) => templateId === WATER).length;
  const dots: number[] = [];
  // Runs a step, lets everything settle and notes the dot of the hub, so dots holds one number for
  // each step.
  const after = async (step: () => void) => {
    step();
    await game.settle();
    dots.push(featureData.getFeature(FeatureId.ACHIEVEMENTS).displayTipNum);
  };
  await after(notFound);
  await after(() => game.world.step(() => achieve(game.player, 'formInMapTime', 60)));
  // WATER is reached by now, but without a scene flag the news has to wait.
  expect(told()).toBe(0);
  uiStatus.addSceneFlag(UIStatus.SCENE_FLAG_MAZE);
  for (let i = 0; i < 2; i++) news().checkAchieveList();
  // The second check finds showTiped set and stays silent.
  expect(told()).toBe(1);
  // The same state arrives once more from the world, and that must not make it news again.
  achieveData.setData({ achieves: [achievesOf(game.player).states[WATER]] });
  achieves().updateLevelAward();
  news().checkAchieveList();
  expect(told()).toBe(1);
  // Its award raises the level of all, which brings one of its own.
  const tapTwice = () => [1, 2].map(() => achieves().receiveAchieveAward(WATER));
  // The first pair of taps takes the award. The second pair asks for it again and brings the one
  // refusal expected below, so a double tap does not count as two claims.
  for (let i = 0; i < 2; i++) await after(tapTwice);
  await after(() => achieves().receiveAchieveLevelAward(profile.commonData.achieveLevel));
  // Numbers are compared with the first, because other reasons such as the daily reminder may
  // already count. Reaching WATER adds 1; taking its award removes that but brings a level award,
  // so it stays at 1; the second pair changes nothing, and the level award brings it back to 0.
  expect(dots.map((dot) => dot - dots[0])).toEqual([0, 1, 1, 1, 0]);
  expect(game.shown('TipsView.showAlert')).toEqual([['獎勵尚未達成']]);
});

it('counts each scene that the player has passed once', async () => {
  // A new player replaces the one from beforeEach, who may have passed scenes already.
  game = await playGameIn({ terse: true }, 'new', ...services);
  const [ONE_SCENE, WEASEL] = [18020101, 10050021];
  // The same point is passed twice on purpose.
  for (let i = 0; i < 2; i++) game.world.step(() => passPoint(game.player, WEASEL));
  await game.settle();
  // The achievement after it stays unreached, so the second pass of the same scene was not
  // counted.
  expect([ONE_SCENE, ONE_SCENE + 1].map((id) => achieveData.achieveMap[id].reached)).toEqual([true, false]);
});

it('counts heroes, power and kinds of things as soon as they have come', async () => {
  const { player, world, settle } = await playGameIn({ terse: true }, 'new', ...services);
  const counts = () =>
    ['warriorCount', 'profileFc', 'itemKinds'].map((needType) => {
      // The last row of each kind is read, and num is its progress, whether or not the goal is
      // reached.
      const { id = 0 } = rowsOf('achieveQuest').findLast((one) => one.needType === needType)!;
      return achieveData.achieveMap[id].num;
    });
  // Heroes and power are read before the first step, to be compared at the end.
  const [heroes, power] = counts();
  world.step(() => {
    recruit(player, 222, false);
    gainExperience(player, 101, experienceFor(player, 3));
  });
  await settle();
  // The kinds are read only now, so that whatever the first step may have brought is not mistaken
  // for the effect of the cards.
  const [, , kinds] = counts();
  // Two cards of one id must raise the number of kinds by one, not by two.
  world.step(() => player.bag.give([{ id: RENAME_CARD, num: 2 }]));
  await settle();
  expect(counts()).toEqual([heroes + 1, profile.fc, kinds + 1]);
  // Matching profile.fc alone would also hold if nothing had changed, so the rise is checked as
  // well.
  expect(profile.fc).toBeGreaterThan(power);
});

it('asks for nothing that the best of the server have not reached', () => {
  const [{ fc, level }] = residents;
  // Several entries of one template count as one kind.
  const kinds = new Set(game.player.bag.items.map(({ templateId }) => templateId)).size;
  const most = { profileFc: fc, level, itemKinds: kinds, warriorCount: rowsOf('warrior').length };
  // A kind of goal that is not listed in most is compared with its own number, as 5 > 5, and so
  // never counts as beyond reach.
  const beyond = rowsOf('achieveQuest').filter(
    ({ needType, needNum = 0 }) => needNum > (most[needType as keyof typeof most] ?? needNum),
  );
  expect(beyond).toEqual([]);
});

it('names whoever was the first by the name that he has now', async () => {
  game.world.step(() => {
    // Every kind of goal is driven to a million, so that the player leaves marks of his own before
    // he is renamed.
    for (const { needType = '' } of rowsOf('achieveQuest')) achieve(game.player, needType, 1e6, true);
    game.player.bag.give([{ id: RENAME_CARD, num: 1 }]);
  });
  Facade.getService(SettingService).rename('聽風');
  await game.settle();
  const marks = Object.values(achieveData.achieveRecordMap).flat();
  const names = marks.filter(({ profileId }) => profileId === profile.id).map(({ profileName }) => profileName);
  // The set must hold just the new name. It would fail on an old name, and also if the player had
  // no marks at all.
  expect(new Set(names)).toEqual(new Set(['聽風']));
});

it('asks for the award of a limited achievement by letter when its time is over', async () => {
  const [SEVEN_DAYS, WEEK] = [18050101, 7 * 86_400_000];
  game.world.step(() => achieve(game.player, 'pveFight', 5));
  await game.settle();
  const letters = () => lettersOf(game.player).filter(({ content }) => content.includes('七日之約'));
  achieves().limitQuestsFinishMail();
  // The time is not over yet, so the client has no reason to call.
  expect(game.calls).toEqual([]);
  // One second more than the seven days.
  game.world.advance(WEEK + 1000);
  await game.settle();
  achieves().limitQuestsFinishMail();
  await game.settle();
  // Just one letter is expected, with one attachment.
  expect(letters().map(({ attachment }) => attachment)).toEqual([[{ id: 10100001, num: 50 }]]);
  expect(achieveData.achieveMap[SEVEN_DAYS].reached).toBe(false);
});

it('may ask for help again after a request was turned down', async () => {
  // The first of these needs no help and is refused as such; the second is published, which makes
  // the next requests too early.
  for (const id of [18040501, POKE]) {
    help().sendHelp(id);
    await game.settle();
  }
  // Asking twice must bring the refusal twice. If the first refusal left the call open, the second
  // request would be swallowed and one alert would be absent.
  for (let i = 0; i < 2; i++) {
    help().sendHelp(WATER);
    await game.settle();
  }
  const tooEarly = '求助過於頻繁，請稍後再試';
  expect(game.shown('TipsView.showAlert').flat()).toEqual(['這個成就無需求助', '求助信息已發佈', tooEarly, tooEarly]);
});

it('says who has helped, as often as somebody has', () => {
  const prompts = () => GameData.promptData.getListByType(PromptData.TYPE_ICON);
  // One name carries a colour tag of its own, which must not reach the text: the pattern below
  // allows no tag between <#g> and the name.
  game.answer(3695, { [WATER]: '<#r>阿苔', [POKE]: '石七' });
  // WATER is answered twice, yet two texts are expected in the end, with POKE first.
  for (const id of [WATER, POKE, WATER]) game.answer(3694, id);
  const texts: string[] = [];
  // The limit of five ends the loop even if running a prompt does not remove it from the list.
  while (prompts().length && texts.length < 5) {
    runCallback(prompts()[0].callBack);
    texts.push(game.shown('AlertView.confirm').at(-1)![0].content);
  }
  expect(texts).toEqual([
    expect.stringContaining('石七<#n>已經協助您<br>解鎖了<#o>【戳一戳】'),
    expect.stringMatching(/^<#g>[^<]*阿苔<#n>已經協助您<br>解鎖了<#o>【水裡的字】/),
  ]);
});

it('opens the awards of hidden achievements before anybody has found one or helped', () => {
  // The call is only recorded, so no screen has to open in the test.
  const open = vi.spyOn(FeatureService.prototype, 'openFeature').mockImplementation(() => {});
  game.answer(3695, null);
  // Neither answer brings any data, and the screen must still be opened once.
  game.answer(3692, null);
  expect(open.mock.calls).toEqual([[1800101041]]);
  expect(achieveData.achieveMap[POKE].isSecret()).toBe(true);
});
