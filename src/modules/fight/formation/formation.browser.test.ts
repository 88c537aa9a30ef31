import { beforeEach, expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { FightParamsContext } from '@/model/meta/FightParamsContext';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/FightService';
import { type Game, play } from '../../../../test/play';
import { FightView } from '../core/FightView';
import type { FightFormationView } from './FightFormationView';
import { FightFormationViewMediator } from './FightFormationViewMediator';

const WEASEL = 10050021;
const STORY_FIGHT = 1;

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true });
});

const formation = (): FightFormationView | undefined =>
  Facade.getMediators().find((mediator) => mediator instanceof FightFormationViewMediator)?.viewComponent;
const scene = (): any => Facade.getMediators().find((mediator: any) => mediator.isPveScene)?.viewComponent;
const isLit = () => {
  const { dynamicLayer, contentLayer, pause, visible } = scene();
  return visible && !pause && dynamicLayer.visible && dynamicLayer.alpha === 1 && contentLayer.mouseEnabled;
};

async function challenge(): Promise<FightFormationView> {
  Facade.getService(FightService).startFight(new FightParamsContext(STORY_FIGHT, { templateId: WEASEL }));
  await game.until(formation, 'the formation never opened');
  await game.rest();
  return formation()!;
}

it('leads from the scene over the formation into the fight, and back into a scene to walk in', async () => {
  await challenge();
  await game.tap('startBtn');
  await game.until(() => game.text.includes('繼續挑戰'), 'free places never mattered');
  await game.rest();
  await game.tap('繼續挑戰');
  await game.until(() => FightView.instance, 'the fight never came');
  await game.rest();
  expect(formation()).toBeUndefined();
  FightView.instance!.event('E_QUICK_END');
  await game.until(() => !GameData.fightData.fight, 'the fight never ended');
  await game.rest(1000);
  expect(isLit()).toBe(true);
  const { x, y } = scene().role;
  scene().pathPointTo(x + 150, y);
  game.wait(2000);
  expect(scene().role.x).not.toBe(x);
}, 60_000);
