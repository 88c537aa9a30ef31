import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { TipsView } from '@/core/ui';
import { clock } from '@/engine';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { playGame } from '../../../../../world/playGame';
import * as startServices from '../../startServices';
import { FeatureService } from './FeatureService';
import { features } from './features';

const service = () => Facade.getService(FeatureService);

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));
afterEach(() => void vi.restoreAllMocks());

it('rewards looking ahead once, before or after the feature opens', async () => {
  const game = await playGame('new');
  const { simpleData } = GameData.profile;
  const dot = () => GameData.featureData.getFeature(27001).displayTipNum;
  expect([simpleData.currForeshow, dot()]).toEqual([1, 1]);
  service().receiveFeatureForeshowAward();
  service().receiveFeatureForeshowAward();
  await game.settle();
  // Its feature is still closed, so it goes on showing.
  expect([simpleData.currForeshow, dot()]).toEqual([1, 0]);
  const money = game.player.bag.count(10100011);
  service().receiveFeatureForeshowAward();
  await game.settle();
  expect(game.player.bag.count(10100011)).toBe(money);
  expect(game.shown('TipsView.showAlert')).toEqual([['獎勵已領取']]);

  game.player.openFeatures([1008]);
  await game.settle();
  expect([simpleData.currForeshow, dot()]).toEqual([2, 1]);
});

it('asks how a tournament stands as soon as a level has opened it to the player', async () => {
  const game = await playGame('new', WarriorService, DragonService, ApexService);
  for (const id of [AreaActivityId.DRAGON, AreaActivityId.APEX]) {
    await game.press('tournament', '賽事階段 (編號 階段)', `${id} 1`);
  }
  const asked = () => game.calls.filter(([, method]) => /^get(Dragon|Apex)Info$/.test(method)).length;
  expect(asked()).toBe(0);
  await game.press('warrior', '主角升級 (級數)', '60');
  expect(asked()).toBe(2);
});

it('opens every feature at the first tap, also while most services are still on their way', async () => {
  const game = await playGame('player', ...Object.values(startServices));
  const silent = Object.keys(features).filter((id) => {
    const before = game.opened.length;
    let isHeard = false;
    Facade.listener = (name) => {
      isHeard ||= Facade.isHeard(name);
    };
    features[+id]!(GameData.featureData.getFeature(+id));
    return !isHeard && game.opened.length === before;
  });
  expect(silent).toEqual([]);
});

describe('new features', () => {
  it('are announced one after another, and the story waits', () => {
    GameConfig.load({
      feature: [{ id: 1002 }, { id: 1003 }, { id: 1004 }],
      featureForeshow: [],
      deliveryGift: [],
      featurePreview: [
        { featureId: 1002, eject: true, order: 5 },
        { featureId: 1003, eject: true, order: 3 },
        { featureId: 1004, eject: false, order: 1 },
      ],
    });
    const game = testGame(FeatureService);
    game.answer(1035, [1002, 1003]);
    game.answer(1035, [1003, 1004]);
    expect(GameData.profile.features).toEqual([1002, 1003, 1004]);
    service().checkNewFeatureEject();
    expect([GameData.profile.commonData.ejectedFeature, game.opened.at(-1)![1][0].id]).toEqual([1003, 1003]);
    service().finishNewFeatures([1003]);
    // Something else that closes looks, too, before the server has answered.
    service().checkNewFeatureEject();
    expect(game.calls).toEqual([['profileRO', 'ejectFeature', 1003]]);
    game.answer(1042, 1003);
    expect(GameData.profile.commonData.ejectedFeature).toBe(1002);
    game.answer(1042, 1002);
    expect([GameData.profile.commonData.ejectedFeature, game.opened.length]).toEqual([null, 2]);
  });

  it('are announced when the banner has been read, and a fight that has begun meanwhile is over', () => {
    GameConfig.load({
      feature: [{ id: 1002 }],
      featureForeshow: [],
      deliveryGift: [],
      featurePreview: [{ featureId: 1002, eject: true, order: 1 }],
    });
    const game = testGame(FeatureService);
    GameData.inited = true;
    game.answer(1035, [1002]);
    Object.assign(TipsView, { isAnnouncing: true });
    service().checkNewFeatureEject();
    clock.advance(500);
    expect([GameData.profile.commonData.ejectedFeature, game.opened]).toEqual([1002, []]);
    const isFightComing = vi.spyOn(Facade.getService(FightService), 'isFightComing').mockReturnValue(true);
    Object.assign(TipsView, { isAnnouncing: false });
    clock.advance(500);
    isFightComing.mockReturnValue(false);
    GameData.fightData.fight = new FightRecord();
    clock.advance(500);
    expect(game.opened).toEqual([]);
    GameData.fightData.fight = null;
    clock.advance(500);
    expect(game.opened).toHaveLength(1);
  });

  it('are announced once the cover is gone under which a drama has ended', () => {
    GameConfig.load({
      feature: [{ id: 1002 }],
      featureForeshow: [],
      deliveryGift: [],
      featurePreview: [{ featureId: 1002, eject: true, order: 1 }],
    });
    const game = testGame(FeatureService);
    GameData.inited = true;
    game.answer(1035, [1002]);
    ClientConfig.isInDramaTransition = true;
    service().checkNewFeatureEject(false);
    clock.advance(500);
    // What the drama leads to may still begin.
    expect([GameData.profile.commonData.ejectedFeature, game.opened]).toEqual([null, []]);
    ClientConfig.isInDramaTransition = false;
    Facade.notify('DRAMA_UNCOVERED');
    // No hand points at anything else from now on.
    expect(GameData.profile.commonData.ejectedFeature).toBe(1002);
    clock.advance(500);
    expect(game.opened).toHaveLength(1);
  });

  it('of one level are announced together, and the next ones wait until all of them are told', () => {
    GameConfig.load({
      feature: [
        { id: 1002, level: 22 },
        { id: 1003, level: 24 },
        { id: 1004, level: 22 },
      ],
      featureForeshow: [],
      deliveryGift: [],
      featurePreview: [1002, 1003, 1004].map((featureId, order) => ({ featureId, eject: true, order })),
    });
    const game = testGame(FeatureService);
    const announced = () => game.opened.map(([, features]) => features.map(({ id }: { id: number }) => id));
    GameData.profile.level = 24;
    game.answer(1035, [1002, 1003, 1004]);
    service().checkNewFeatureEject();
    service().finishNewFeatures([1002, 1004]);
    game.answer(1042, 1002);
    expect(announced()).toEqual([[1002, 1004]]);
    game.answer(1042, 1004);
    expect(announced()).toEqual([[1002, 1004], [1003]]);
  });

  it('say what opens them while they are closed', () => {
    GameConfig.load({
      feature: [{ id: 7001, level: 30 }, { id: 700101 }, { id: 70010102 }, { id: 8001, level: 5, openDay: 3 }],
    });
    const game = testGame(FeatureService);
    GameData.profile.features = [7001, 700101, 70010102];
    GameData.featureData.openFeatureList();
    service().openFeature(7001);
    expect(game.shown('TipsView.showAlert')).toEqual([['30級開啟']]);
    GameData.profile.level = 30;
    GameData.featureData.openFeatureList();
    service().openFeature(8001);
    expect(game.shown('TipsView.showAlert').at(-1)).toEqual(['開服第3天開啟']);
    GameData.clanData.setClan({ id: 1 });
    service().openFeature(70010102);
    expect(game.opened).toEqual([['ClanHallCmd', GameData.featureData.getFeature(70010102)]]);
  });
});
