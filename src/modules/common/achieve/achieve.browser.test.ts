import { expect, it, vi } from 'vitest';
import { NoticeStrip } from '@/component/message/NoticeStrip';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { pointer } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { HELP_PROMPT } from '@/model/service/common/achieve/AchieveHelpService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import type { Game } from '../../../../test/play';
import { showSample } from '../../../../test/sample';
import { achieve } from '../../../../world/features/achieve/achieves';
import { lettersOf } from '../../../../world/features/mail/letters';
import { PromptView } from '../surface/PromptView';
import { AchieveQuestsViewMediator } from './AchieveQuestsViewMediator';
import { AchieveViewMediator } from './hub/AchieveViewMediator';
import { AchieveLimitInfoViewMediator } from './limit/AchieveLimitInfoViewMediator';
import { AchieveQuestsItemRenderer } from './list/AchieveQuestsItemRenderer';

const [WATER, SEVEN_DAYS, MOON, RING] = [18040101, 18050101, 18050201, 18050301];

const jade = () => GameData.itemData.getItemNum(JADE);
const hub = () => Facade.getMediator(AchieveViewMediator);
const tab = () => Facade.getMediator(AchieveQuestsViewMediator)?.view.currentFeature?.id;
const rows = (game: Game) => game.all(AchieveQuestsItemRenderer).sort((a, b) => a.y - b.y);
const rowOf = (game: Game, id: number) => rows(game).find((row) => row.dataSource?.achieve.templateId === id);
const openHub = (...taps: string[]) => showSample({ from: 'scene', taps: ['feature18001', ...taps] });

async function tapAll(game: Game, ...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.rest();
  }
}

async function closeAwards(game: Game) {
  await game.pass(1000);
  await game.tapAt(360, 1240);
  await game.rest();
}

it('pays a chain level by level, fills the hub’s bar, and pays the level', async () => {
  const game = await openHub();
  expect([game.text.includes('150/180'), GameData.checkLocalTipTime('LOCAL_ACHIEVE_DAY_TIP')]).toEqual([true, false]);
  await tapAll(game, 'entry180010101', '信譽');
  const before = jade();
  for (const id of [18010201, 18010202]) {
    expect(rows(game)[0]).toBe(rowOf(game, id));
    await game.tap(rows(game)[0].button);
    await game.rest();
  }
  expect([jade() - before, rowOf(game, 18010203)?.data?.state]).toEqual([30, 'unreached']);
  expect(rows(game).every(({ body }) => body.alpha === 1)).toBe(true);

  await tapAll(game, 'backBtn');
  expect(game.text).toContain('170/180');
  await tapAll(game, 'awardBtn', '領取', '領取', 'closeBtn');
  expect([jade() - before, GameData.achieveData.achieveLevelAward]).toEqual([190, false]);
});

it('hands in a quest of the day, opens all boxes that are due, turns their page, and leads to the trials', async () => {
  const switches: [string, string][] = [
    ['達成任務', '71000030'],
    ['活躍增加', '80'],
  ];
  const game = await showSample({ from: 'scene', switches, taps: [3000, 'feature8005'] });
  await tapAll(game, 'stop100');
  expect(GameData.profile.simpleData.dailyAward).toEqual([]);
  await tapAll(game, '領取', 'stop100');
  await closeAwards(game);
  expect([GameData.profile.simpleData.dailyAward, game.shows('stop125'), game.shows('stop25')]).toEqual([
    [1, 2, 3, 4],
    true,
    false,
  ]);
  game.world.advance(game.world.clock.untilMidnight() + 1000);
  await game.rest();
  expect([game.shows('stop25'), game.text.includes('已領取')]).toEqual([true, false]);
  await tapAll(game, '前往');
  await game.until(() => !tab() && Facade.getMediators().some((one) => /Trial/.test(one.constructor.name)));
});

it('asks the chat for help, and the helper’s prompt leads to the goal that he has revealed', async () => {
  const game = await openHub('entry180010104');
  expect(rowOf(game, WATER)?.data?.note).toBe('？？？');
  await game.tap(rowOf(game, WATER)!.button);
  const { id: msgId } = GameData.chatData.newestMsg!;
  await tapAll(game, 'backBtn', 'backBtn');

  const mate = await game.world.client('mate');
  game.world.step(() => achieve(game.world.player('mate', '1'), 'formInMapTime', 60));
  await mate.call('achieveRO', 'helpAchieve', GameData.profile.id, WATER, 1, msgId);
  await game.rest();
  await game.tap(game.all(PromptView).find(({ prompt }) => prompt?.getPromptTemplate()?.id === HELP_PROMPT)!);
  await game.rest();
  await tapAll(game, '前往');
  await game.until(tab);
  await game.rest();
  const row = rowOf(game, WATER)!;
  expect([tab(), row.data?.note, row.button.visible]).toEqual([180010104, expect.stringContaining('停留'), false]);
});

it('pays the hidden stages and the awards of all servers, and ticks the last', async () => {
  const game = await openHub('entry180010104', 'hideAwardBg');
  const { commonData } = GameData.profile;
  await tapAll(game, 'stop4', 'areaItemView');
  expect([commonData.achieveHideAwardReceiveds, commonData.achieveHideTotalAwardReceiveds]).toEqual([[1], []]);
  for (const name of ['stop2', 'receiveAllBtn', 'areaItemView', 'areaItemView']) {
    await game.press('跨服成就獎勵達成');
    await tapAll(game, name);
    await closeAwards(game);
  }
  expect([commonData.achieveHideAwardReceiveds, game.find('areaItemView').mark]).toEqual([[1, 2, 3], 'received']);
  await tapAll(game, 'backBtn');
  expect([tab(), game.text]).toEqual([180010104, expect.stringContaining('3/4')]);
});

it('pages through the limited achievements, and drops each when its time is over', async () => {
  const game = await openHub('limitItem');
  const seen = () => Facade.getMediator(AchieveLimitInfoViewMediator)?.view.ring.at()?.templateId;
  const drag = async (way: number) => {
    pointer.down(400, 500);
    pointer.move(400 + way, 500);
    pointer.up(400 + way, 500);
    await game.rest();
    return seen();
  };
  const end = async (id: number) => {
    await game.press('限時成就十秒後結束', `${id}`);
    game.world.advance(11_000);
    await game.pass(2000);
  };
  expect([seen(), await drag(-200), await drag(-201), await drag(-201), await drag(201)]).toEqual([
    MOON,
    MOON,
    RING,
    SEVEN_DAYS,
    RING,
  ]);
  await tapAll(game, 'leftBtn');
  await end(MOON);
  expect([seen(), lettersOf(game.player).filter(({ title }) => title === '成就獎勵').length]).toEqual([RING, 1]);

  await game.press('達成成就', `${RING}`);
  await game.pass(3000);
  const before = jade();
  await tapAll(game, 'receiveBtn');
  expect([jade() - before, game.text]).toEqual([100, expect.stringContaining('已領取')]);

  await tapAll(game, 'backBtn');
  await end(SEVEN_DAYS);
  expect([game.find('limitItem').achieve.templateId, game.shows('rightBtn')]).toEqual([RING, false]);
  await tapAll(game, 'limitItem');
  await end(RING);
  expect([seen(), !!hub(), game.shows('limitItem')]).toEqual([undefined, true, false]);
  game.world.advance(game.world.clock.untilMidnight() + 1000);
  await game.rest();
  expect(hub()?.view.strip.ring.list).toHaveLength(3);
});

it('gives way to the scene when a goal lies along the story', async () => {
  const [TO_THE_REEDS, ALONG_THE_STORY] = [10000020, 18030202];
  const game = await openHub('entry180010103');
  GameData.questsData.updateQuests({ templateId: TO_THE_REEDS, status: 4 });
  const pathQuests = vi.spyOn(Facade.getService(QuestsPathService), 'pathQuests');
  await game.tap(rowOf(game, ALONG_THE_STORY)!.button);
  expect([pathQuests.mock.calls[0], tab(), hub()]).toEqual([[TO_THE_REEDS], undefined, null]);
});

it.each([
  ['達成成就', 18011001, 180010101],
  ['達成任務', 72000010, 800502],
])('opens the right tab from the news of %s %i', async (name, id, feature) => {
  const game = await showSample({ from: 'scene' });
  await game.press(name, `${id}`);
  await game.tap(game.all(NoticeStrip)[0]);
  await game.until(tab);
  await game.rest();
  expect([tab(), feature === 800502 || !!rowOf(game, id)]).toEqual([feature, true]);
});
