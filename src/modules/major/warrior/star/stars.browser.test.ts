import { describe, expect, it } from 'vitest';
import { AwakenSkillCell } from '@/component';
import { GuideView } from '@/component/guide/GuideView';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { MajorSkillTemplate } from '@/conf/warrior/MajorSkillTemplate';
import { Facade } from '@/core/mvc';
import { signsIn } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { type Game, play } from '../../../../../test/play';
import { FcUpdateView } from '../../../common/main/FcUpdateView';
import { WarriorInfoCmd, WarriorRecruitCmd } from '../../commands';
import { WarriorResetView } from '../reset/WarriorResetView';

import { WarriorGasView } from './gas/WarriorGasView';
import { AwakenMaxView } from './results';
import { StarUpView } from './StarUpView';

const [INK, FORM, SWORDSMAN] = [221, 22101, 225];
const [SAND, SEAL] = [34000020, 34000021];

const hero = () => GameData.warriorData.getWarrior(INK)!;
const form = () => hero().getForm();
const held = (id: number) => GameData.itemData.getItemNum(id);
const page = (game: Game) => game.all(StarUpView)[0];

async function tap(game: Game, ...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.pass(1500);
  }
}

async function closeResult(game: Game, text: string) {
  await game.until(() => game.text.includes(text) && game.text.includes('點擊任意處關閉'), text);
  await game.tapAt(360, 200);
  await game.pass(800);
}

async function openTab(name: string, place: string) {
  const game = await play();
  await game.press(name, `${FORM} ${place}`);
  await game.open(
    WarriorInfoCmd,
    new WarriorInfoContext(hero(), GameData.featureData.getFeature(FeatureId.WARRIOR_STAR)),
  );
  await game.rest();
  return game;
}

describe('stars', () => {
  it('are lit and raised by taps from the main view', async () => {
    const game = await play('player', { whole: true });
    await game.press('星位', `${FORM} 4 6`);
    await tap(game, 'feature1004', `warrior${INK}`, `feature${FeatureId.WARRIOR_STAR}`);
    const [power, sand] = [hero().getFc(), held(SAND)];
    // A double tap pays once.
    page(game).activateBtn.event('click');
    page(game).activateBtn.event('click');
    await game.pass(1500);
    expect([form().starStep, held(SAND)]).toEqual([7, sand - 4]);
    expect(hero().getFc()).toBeGreaterThan(power);

    await game.press('下次連點三個星位');
    await tap(game, 'activateBtn');
    expect(page(game).starUpItemView.lit).toBe(10);
    await tap(game, 'upgradeBtn');
    await closeResult(game, '解鎖技能');
    expect([form().star, page(game).starUpItemView.lit, page(game).copyWarrior]).toEqual([5, 0, null]);
  });

  it('tell of more power beside the face of the hero, also on a tall stage', async () => {
    const game = await play('player', { whole: true, height: 1580 });
    await game.press('星位', `${FORM} 4 2`);
    await tap(game, 'feature1004', `warrior${INK}`, `feature${FeatureId.WARRIOR_STAR}`);
    await game.tap('activateBtn');
    const news = () => game.app.topLayer.children.find((child) => child instanceof FcUpdateView);
    await game.until(() => !!news());
    const [[face], [words]] = [signsIn([page(game)]).faces, signsIn([news()!]).texts];
    expect([face!.isEmpty, face!.intersection(words!).isEmpty]).toEqual([false, true]);
  });

  it('teach the protagonist a skill', async () => {
    const game = await play();
    await game.press('星位', '10101 4 10');
    const major = GameData.warriorData.getMajorWarrior();
    const skill = GameData.majorSkillData.activeSkillMap[MajorSkillTemplate.getMajorSkillIdByStarUp()];
    const { level } = skill;
    await game.open(
      WarriorInfoCmd,
      new WarriorInfoContext(major, GameData.featureData.getFeature(FeatureId.WARRIOR_STAR)),
    );
    await tap(game, 'upgradeBtn');
    await closeResult(game, '星級');
    await game.until(() => skill.level > level);
  });

  it.each([
    ['星位', '4 2', 'activateBtn', 'starUpgrade'],
    ['覺醒進度', '0 2', 'awakenUpBtn', 'upgradeAwakenLevel'],
    ['覺醒進度', '0 10', 'awakenBtn', 'upgradeAwakenStage'],
  ])('at %s %s go on after a refusal', async (name, place, button, method) => {
    const game = await openTab(name, place);
    const power = hero().getFc();
    game.world.faults.aim('refuse', method);
    await tap(game, button);
    expect(hero().getFc()).toBe(power);
    await tap(game, button);
    expect(hero().getFc()).toBeGreaterThan(power);
  });

  it('keep a step whose page has closed, and their dot follows the bag', async () => {
    const game = await openTab('星位', '4 2');
    page(game).activateBtn.event('click');
    await tap(game, `feature${FeatureId.WARRIOR_EQUIPMENT}`);
    expect([form().starStep, hero().hasFlag(Warrior.FLAG_STAR_UPGRADE)]).toEqual([3, true]);
    await game.world.step(() => game.player.bag.take([{ id: SAND, num: held(SAND) }]));
    await game.until(() => !hero().hasFlag(Warrior.FLAG_STAR_UPGRADE));
  });
});

describe('the guide', () => {
  /** Taps what it points at until it points at nothing more. */
  async function follow(game: Game): Promise<number[]> {
    const steps: number[] = [];
    for (let i = 0; i < 12; i++) {
      await game.pass(1000);
      const { lastGuideTarget: target } = GuideView;
      const step = GuideView.current()?.id;
      if (!step || !target) break;
      if (step !== steps.at(-1)) steps.push(step);
      await game.tap(target);
    }
    return steps;
  }

  it('leads a player who can light a star to it, once', async () => {
    const game = await play('player', { whole: true });
    const { guide } = GameData.profile.simpleData;
    delete guide[11501];
    GuideView.check();
    expect(await follow(game)).toEqual([11501, 11503, 11504, 11505]);
    expect(guide[11501]).toBe(1);
  });

  it('leads there from the goal of a week, each time', async () => {
    const game = await play('player', { whole: true });
    for (const _time of [1, 2]) {
      Facade.getService(QuestsPathService).startPath('warriorStar');
      expect(await follow(game)).toEqual([1013003, 1013004, 1013005]);
      await tap(game, 'backBtn', 'feature1001');
    }
  });
});

describe('an awakening', () => {
  it('begins, teaches a skill with its stage, and gives back all when it is undone', async () => {
    const game = await openTab('星位', '10 10');
    const [seals, jade, power] = [held(SEAL), held(JADE), hero().getFc()];
    await tap(game, 'toAwaken');
    // Each tap lights one, however quick.
    for (let fire = 0; fire < 10; fire++) {
      await game.tap('awakenUpBtn');
      await game.pass(250);
    }
    await tap(game, 'awakenBtn');
    await closeResult(game, '解鎖技能');
    await game.tap(game.all(AwakenSkillCell)[0]);
    await game.rest();
    await tap(game, '升級', 'closeBtn');
    expect([form().awakenStage, form().awakenSkillList.map(({ level }) => level)]).toEqual([1, [2, 0]]);

    await tap(game, '覺醒重置', '重置');
    expect([held(SEAL), held(JADE), hero().getFc()]).toEqual([seals, jade - 100, power]);
    expect([form().startAwaken, form().awakenStage, form().awakenSkillList[0].level]).toEqual([true, 0, 0]);
  });

  it('makes the hero smaller for the ring around him, and only then', async () => {
    const game = await openTab('星位', '10 10');
    game.resize(1580);
    const sizeOf = () => page(game).showcase.figure.scaleX;
    const before = sizeOf();
    await tap(game, 'toAwaken');
    expect([before > 1, sizeOf() < 0.8]).toEqual([true, true]);
  });

  it('is celebrated after its last stage, once', async () => {
    const game = await openTab('覺醒進度', '2 10 5');
    await tap(game, 'awakenBtn');
    await closeResult(game, '天階');
    await closeResult(game, '滿覺醒');
    await game.pass(2000);
    expect([form().fullAwaken, game.all(AwakenMaxView), game.shows('gasBtn')]).toEqual([true, [], true]);
  });

  it('is celebrated after its last skill, and not before', async () => {
    const game = await openTab('覺醒進度', '3 0 4');
    for (const [i, cell] of game.all(AwakenSkillCell).entries()) {
      await game.tap(cell);
      await game.rest();
      await tap(game, '升級');
      await game.pass(2000);
      expect(game.all(AwakenMaxView)).toHaveLength(i);
      if (!i) await tap(game, 'closeBtn');
    }
  });
});

describe('the five energies', () => {
  it('rise through a node and a breakthrough to the next floor', async () => {
    const game = await openTab('五氣進度', '4 9');
    const power = hero().getFc();
    await tap(game, 'gasBtn', '提升', '突破');
    await closeResult(game, '五氣朝元');
    expect([form().gasLevel, form().gasStage, game.text.includes('第2層·六重')]).toEqual([5, 0, true]);
    expect(hero().getFc()).toBeGreaterThan(power);
  });

  it('are those of the protagonist when their feature opens them', async () => {
    const game = await play();
    Facade.getService(FeatureService).openFeature(FeatureId.WARRIOR_GAS);
    await game.until(() => game.text.includes('當前未啟動加成'));
    expect(game.all(WarriorGasView)[0].warrior.isMajor()).toBe(true);
  });
});

describe('a rebirth', () => {
  it('is free once, and then takes the rising price that it shows', async () => {
    const game = await play();
    const swordsman = GameData.warriorData.getWarrior(SWORDSMAN)!;
    await game.open(WarriorInfoCmd, new WarriorInfoContext(swordsman));
    for (const price of [0, 50, 100]) {
      const jade = held(JADE);
      await game.press('夥伴經驗', `${SWORDSMAN} 5000`);
      await tap(game, 'resetBtn');
      expect(game.text).toContain(price ? String(price) : '今日剩餘免費次數：1');
      await game.tap(game.all(WarriorResetView)[0].resetBtn);
      await game.pass(1500);
      expect([swordsman.level, held(JADE)]).toEqual([1, jade - price]);
      await game.tapAt(360, 60);
      await game.pass(1500);
    }
  });

  it('is explained after the recruit of a fifth orange hero', async () => {
    const game = await play();
    GameData.warriorData.recruit(GameData.warriorData.getWarrior(222)!, { templateId: 222 });
    WarriorRecruitCmd.start(222, null, false, 0, true);
    await closeResult(game, '願與你同行');
    await tap(game, 'okBtn');
    expect(GameData.profile.simpleData.showResetWarrior).toBe(true);
  });
});
