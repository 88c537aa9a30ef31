import { beforeEach, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Command, Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { DreamInfo } from '@/model/meta/quests/DreamInfo';
import { FightCmd, FightFormationCmd } from '@/modules/fight/commands';
import { playGameIn } from '../../../../../world/playGame';
import { sheetsAsJson } from '../../../../../world/sheets';
import { QuestsDreamService } from './QuestsDreamService';
import { QuestsService } from './QuestsService';

/** A dream with two endings and a hidden one. The last words of its first quest choose one. */
const DREAM = 1;
const BEGIN = { stage: 101, quest: 30000010, drama: 30000010 };
const KEEP_OIL = { stage: 102, quest: 30000020, award: 1 };
const LET_HER_GO = { stage: 103, quest: 30000030, drama: 30000030, award: 2 };
const VIGIL = { quests: [30000041, 30000042, 30000043, 30000044, 30000045, 30000046, 30000050], award: 4 };
const FIRST_DRAMA = 10000010;

const FERRY = 1001;
const REEDS = 1005;
const SCALE_MAN = 10010002;

const quests = () => Facade.getService(QuestsService);
const dreams = () => Facade.getService(QuestsDreamService);
beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

async function enterDream() {
  const game = await playGameIn({ terse: true }, 'player', QuestsService, QuestsDreamService);
  // Every screen closes as soon as it has opened.
  const opened: string[] = [];
  Command.opener = (command) => {
    opened.push(command.constructor.name);
    if (command instanceof FightFormationCmd) FightCmd.start(command.context);
    else command.notOpened();
  };
  const settle = async () => {
    for (let i = 0; i < 3; i++) await game.settle();
  };
  const enter = async () => {
    dreams().startDream(BEGIN.stage);
    await settle();
  };
  const choose = async (next: number) => {
    const context = DialogueContext.create([1]);
    context.params = { type: 'accept', value: `${next}` } as DialogueContext['params'];
    quests().hand(BEGIN.quest, context);
    await settle();
  };
  await enter();
  const dream = GameData.questsDreamData.dreamInfoMap[DREAM];
  const countEndings = () => opened.filter((name) => name === 'DreamFinishAlertCmd').length;
  return { ...game, countEndings, settle, enter, choose, dream };
}

it('plays a dream to each of its endings, and gives its awards once', async () => {
  const { settle, enter, choose, countEndings, dream, shown, player } = await enterDream();
  const dot = () => GameData.featureData.getFeature(FeatureId.DREAM).displayTipNum;
  const endings = () => dream.getFinishEndingStage().map(({ templateId }) => templateId);
  const twice = async (ask: () => void) => {
    for (let i = 0; i < 2; i++) {
      ask();
      await settle();
    }
  };

  await choose(KEEP_OIL.quest);
  expect([dream.quest, dream.isDoing(), dot()]).toEqual([KEEP_OIL.quest, true, 0]);
  quests().clientCheck('pveScene', [REEDS]);
  await settle();
  expect([endings(), dream.status, dot()]).toEqual([[KEEP_OIL.stage], DreamInfo.STATUS_ENDED, 2]);
  expect(countEndings()).toBe(1);

  await twice(() => dreams().receiveDreamAward(KEEP_OIL.award));
  dreams().receivePassDreamAward(DREAM);
  await settle();
  expect(shown('TipsView.showAlert')).toEqual([['獎勵尚未達成'], ['獎勵尚未達成']]);
  expect([dream.receiveAwards, dream.finishAward, dot()]).toEqual([[KEEP_OIL.award], 0, 1]);

  await enter();
  await choose(LET_HER_GO.quest);
  quests().hand(LET_HER_GO.quest);
  await settle();
  expect([endings(), dot()]).toEqual([[KEEP_OIL.stage, LET_HER_GO.stage], 1]);
  expect(countEndings()).toBe(2);
  await twice(() => dreams().receiveDreamAward(LET_HER_GO.award));

  await enter();
  await choose(VIGIL.quests[0]);
  for (const id of VIGIL.quests) {
    expect([dream.quest, dream.isPassed()]).toEqual([id, false]);
    quests().hand(id);
    await settle();
  }
  await twice(() => dreams().receiveDreamAward(VIGIL.award));
  const jade = player.bag.count(10100001);
  await twice(() => dreams().receivePassDreamAward(DREAM));
  expect([player.bag.count(10100001) - jade, dream.finishAward, dot()]).toEqual([200, 1, 0]);
});

it('announces an ending whenever it is reached, and none when the player goes back in', async () => {
  const { settle, enter, choose, countEndings } = await enterDream();
  for (const times of [1, 2, 3]) {
    await choose(LET_HER_GO.quest);
    quests().hand(LET_HER_GO.quest);
    await settle();
    expect(countEndings()).toBe(times);
    await enter();
    expect([countEndings(), GameData.questsData.finished[LET_HER_GO.quest]]).toEqual([times, undefined]);
  }
});

it('puts everybody back where the dream begins, and lets its dramas play again', async () => {
  const game = await playGameIn({ terse: true }, 'player', QuestsService, QuestsDreamService);
  const { pveData, questsDreamData, dramaData } = GameData;
  const sheets = JSON.parse(sheetsAsJson());
  const stands = (locX: number) => ({ npcList: [{ templateId: SCALE_MAN, locX, locY: 900, dir: 3 }] });
  for (const drama of sheets.drama) {
    if (drama.id === BEGIN.drama) drama.actionList = [{}, stands(500), stands(600)];
    if (drama.id === LET_HER_GO.drama) drama.actionList = [stands(700)];
  }
  GameConfig.load(sheets);
  const ferry = Object.assign(pveData.getScene(FERRY)!, { templateId: FERRY });
  ferry.initPoints();
  pveData.pveSceneDic = { [FERRY]: ferry };
  const stages = [LET_HER_GO, BEGIN, KEEP_OIL].map(({ stage }) => questsDreamData.dreamStageMap[stage]);
  const order: number[] = [];
  for (const stage of stages) stage.onUpdate(order, () => order.push(stage.templateId));
  dramaData.init([BEGIN.drama, FIRST_DRAMA]);

  const stageList = stages.map(({ templateId }) => ({ templateId, finishCount: 1 }));
  game.answer(3618, { templateId: DREAM, stageList, finishDrama: [FIRST_DRAMA] });
  expect(order).toEqual([103, 102, 101]);
  expect(ferry.pointMap[SCALE_MAN]).toMatchObject({ x: 500, y: 900, dir: 3 });
  expect(dramaData.getDramaList(FERRY).map(({ id }) => id)).toContain(BEGIN.drama);
  expect(dramaData.finished).toEqual({ [FIRST_DRAMA]: true });

  game.answer(3618, { templateId: 77, stageList: [], finishDrama: [] });
  expect(game.notices.filter(([name]) => name === 'DREAM_RESULT')).toHaveLength(2);
});
