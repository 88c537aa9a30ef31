import { beforeEach, describe, expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { Point, pointer } from '@/engine';
import { FightParamsContext } from '@/model/meta/FightParamsContext';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/FightService';
import { type Game, play } from '../../../../test/play';
import { arrangements } from '../../../../world/game/fightSamples';
import { closeFight, currentFight, openFight } from '../../../../world/game/fights';
import { FightView } from '../core/FightView';
import type { FightFormationView } from './FightFormationView';
import { FightFormationViewMediator } from './FightFormationViewMediator';

const WEASEL = 10050021;
const STORY_FIGHT = 1;
const SURPRISE = 29;

let game: Game;
const formation = (): FightFormationView | undefined =>
  Facade.getMediators().find((mediator) => mediator instanceof FightFormationViewMediator)?.viewComponent;

describe('in the scene', () => {
  beforeEach(async () => {
    game = await play('player', { whole: true });
  });

  const scene = (): any => Facade.getMediators().find((mediator: any) => mediator.isPveScene)?.viewComponent;
  const isLit = () => {
    const { dynamicLayer, contentLayer, pause, visible } = scene();
    return visible && !pause && dynamicLayer.visible && dynamicLayer.alpha === 1 && contentLayer.mouseEnabled;
  };
  const challenge = async () => {
    Facade.getService(FightService).startFight(new FightParamsContext(STORY_FIGHT, { templateId: WEASEL }));
    await game.until(formation, 'the formation never opened');
    await game.rest();
  };

  it('leads over the formation into the fight, and back to where the player can walk', async () => {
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

  it('gives the fight up when the player turns back, and lets him come again', async () => {
    await challenge();
    await game.tap('backBtn');
    await game.rest(1000);
    expect([GameData.fightData.fight, currentFight(game.player), isLit()]).toEqual([null, null, true]);
    await challenge();
    expect(formation()).toBeDefined();
  }, 60_000);

  it('brings the player back to his scene when the connection was lost while he lined up', async () => {
    await challenge();
    await game.world.restart(0);
    await game.until(() => game.shows('connectView') || GameData.tryReconnect > 0);
    await game.until(() => GameData.tryReconnect === 0);
    await game.until(() => !GameData.fightData.fight, 'the fight never ended');
    await game.rest(1000);
    expect([formation(), isLit()]).toEqual([undefined, true]);
  }, 60_000);
});

describe('on the field', () => {
  beforeEach(async () => {
    game = await play();
    await challenge();
  });

  const challenge = async () => {
    openFight(game.player, SURPRISE, WEASEL);
    await game.until(formation, 'the formation never opened');
    await game.rest();
  };
  /** Who stands where, as the figures show it. */
  const lineup = () => {
    const figures = [...formation()!.attViewMap].filter(([, figure]) => figure.visible);
    return Object.fromEntries(figures.map(([pos, { warrior }]) => [pos, warrior!.templateId]));
  };
  const drag = async (from: number, to: Point) => {
    const { x, y } = formation()!.attViewMap.get(from)!;
    pointer.down(x, y - 50);
    game.wait(100);
    pointer.move(to.x, to.y - 50);
    game.wait(100);
    pointer.up(to.x, to.y - 50);
    await game.rest(1500);
  };
  const cell = (pos: number) => {
    const { x, y } = formation()!.attGridList[pos]!;
    return new Point(x, y);
  };
  const [FRONT, SECOND, FREE, LAST] = [0, 1, 8, 4];

  it('puts a hero on another cell, swaps two, and takes off who is let go beside the field', async () => {
    const before = lineup();
    await drag(SECOND, cell(FREE));
    const { [SECOND]: moved, ...others } = before;
    expect(lineup()).toEqual({ ...others, [FREE]: moved });
    await drag(FREE, cell(FRONT));
    expect(lineup()).toEqual({ ...others, [FRONT]: moved, [FREE]: before[FRONT] });
    await drag(FRONT, new Point(80, 600));
    expect(lineup()).toEqual({ ...others, [FRONT]: undefined, [FREE]: before[FRONT] });
  });

  it('shows everybody in his old place when the server refuses a move', async () => {
    const before = lineup();
    game.world.faults.refuse('不行', 'changePosition');
    await drag(SECOND, cell(FREE));
    expect(lineup()).toEqual(before);
  });

  it('takes a hero off and on with a tap in the list, and fills the free places', async () => {
    const last = lineup()[LAST];
    const view = formation()!;
    const count = Object.keys(lineup()).length;
    await game.tap(view.getWarriorViewByTemplateId(last!)!);
    await game.rest(1500);
    expect(Object.values(lineup())).not.toContain(last);
    await game.tap(view.getWarriorViewByTemplateId(last!)!);
    await game.rest(1500);
    expect(Object.values(lineup())).toContain(last);
    await game.tap('autoFormationBtn');
    await game.rest(1500);
    expect(Object.keys(lineup())).toHaveLength(count + 1);
    expect(game.text).toContain('0人');

    const metal = view.warriorElementListView.getCell(1)!;
    await game.tap(metal);
    const elements = new Set(view.warriorListView.array.map(({ elementType }) => elementType));
    expect([...elements]).toEqual([metal.dataSource.type.id]);
  });

  it('leaves the fallen off the field, and who must be protected where he stands', async () => {
    const arrange = async (name: string) => {
      closeFight(game.player);
      await game.until(() => !formation());
      arrangements[name]!(game.player);
      await game.until(formation);
      await game.rest();
    };
    await arrange('迷宮');
    const fallen = formation()!.record.attacker.warriorList.filter(({ hp }) => hp <= 0);
    expect(fallen).not.toHaveLength(0);
    for (const { pos } of fallen) expect(lineup()).not.toHaveProperty(`${pos}`);
    await arrange('護送');
    const before = lineup();
    await drag(7, cell(FREE));
    expect(lineup()).toEqual(before);
    await drag(SECOND, cell(7));
    expect(lineup()).toEqual(before);
  });

  it('shows a new player where the protagonist belongs, and then how to start', async () => {
    game = await play('new');
    await challenge();
    expect(GuideView.current()?.id).toBe(15002);
    await drag(FRONT, cell(LAST));
    expect(GuideView.current()?.id).toBe(15004);
    await game.tap('startBtn');
    await game.until(() => FightView.instance, 'the fight never came');
  });

  it.each<[string, () => void]>([
    ['the server ends the fight', () => closeFight(game.player)],
    ['another scene comes', () => Facade.notify('SCENE_CLEAN', [null, true, false])],
  ])('closes when %s, and the next fight opens', async (_, end) => {
    end();
    await game.rest(1000);
    expect([formation(), GameData.fightData.fight, currentFight(game.player)]).toEqual([undefined, null, null]);
    await challenge();
    expect(formation()).toBeDefined();
  });
});
