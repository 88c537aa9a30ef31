/*
 * Plays the formation through the running client against a simulated world, and checks both what
 * the client sends and what the field shows afterwards. The first group comes from a scene and
 * returns to it; the second opens fights straight from the world and covers dragging, tapping,
 * late, lost or refused answers, special arrangements and the guide for new players. Helpers look
 * the open formation up anew at each call, because it is replaced whenever a fight closes and
 * another opens. The tests share the variable `game`, which is set before each of them.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { CELL_PICTURE } from '@/component/formation/CommonFormationGrid';
import { FightLayout } from '@/conf/FightLayout';
import { GameConfig } from '@/conf/GameConfig';
import { Facade, Service } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { Point, pointer, type Sprite } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { holdAnswers } from '../../../../test/holdAnswers';
import { type Game, play } from '../../../../test/play';
import { answerLate } from '../../../../world/features/fight/fightFormation';
import { arrangements } from '../../../../world/features/fight/fightSamples';
import { beginFight, closeFight, currentFight, openFight } from '../../../../world/features/fight/fights';
import { firstLineup } from '../../../../world/features/warrior/heroes';
import { recruit } from '../../../../world/features/warrior/warriors';
import type { Player } from '../../../../world/game/Player';
import { FightView } from '../core/FightView';
import type { FightFormationView } from './FightFormationView';
import { FightFormationViewMediator } from './FightFormationViewMediator';

const WEASEL = 10050021;
const STORY_FIGHT = 1;
const SURPRISE = 29;
/** Wakes when somebody steals. */
const GUARD = 40;

/**
 * Some tests put a game of their own here after `beforeEach`. The helpers read the variable when
 * they are called, so they follow the change.
 */
let game: Game;
/**
 * Gives undefined while no formation is open, so it serves as a condition to wait for as well as a
 * value to check.
 */
const formation = (): FightFormationView | undefined =>
  Facade.getMediators().find((mediator) => mediator instanceof FightFormationViewMediator)?.viewComponent;

describe('in the scene', () => {
  beforeEach(async () => {
    game = await play('player', { whole: true });
  });

  const scene = (): any => Facade.getMediators().find((mediator: any) => mediator.isPveScene)?.viewComponent;
  // Tells whether the player has his scene back: shown, running, its dynamic layer fully opaque
  // and its content open to the mouse. A scene that came back half faded or still paused fails
  // here.
  const isLit = () => {
    const { dynamicLayer, contentLayer, pause, visible } = scene();
    return visible && !pause && dynamicLayer.visible && dynamicLayer.alpha === 1 && contentLayer.mouseEnabled;
  };
  const challenge = async () => {
    // Asks through the client's own service, as a challenge from the scene would. The second group
    // uses `openFight` on the world's player instead.
    Facade.getService(FightService).startFight(new FightParamsContext(STORY_FIGHT, { templateId: WEASEL }));
    await game.until(formation, 'the formation never opened');
    await game.rest();
  };

  it('leads over the formation into the fight, and back to where the player can walk', async () => {
    // Has to listen before the challenge, because the first recorded call is taken for the music
    // of the fight and the last one for that of the scene.
    const playMusic = vi.spyOn(SoundUtil, 'playMusic');
    await challenge();
    await game.tap('startBtn');
    // The first tap on start opens a question as long as places are free. The fight comes after
    // the second tap, on the answer.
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
    const place = GameData.pveData.currScene!.getTemplate();
    // The music has to change for the fight and then return to the place's own. Comparing the last
    // call alone would also pass if the fight had never changed it.
    const [fight, last] = [playMusic.mock.calls[0][0], playMusic.mock.lastCall![0]];
    expect([fight === last, last]).toEqual([false, GameConfig.getSoundTemplate(place.sound)!.url]);
    // A scene that looks right may still not react, so the role is sent 150 to the right and has
    // to have moved after two seconds.
    const { x, y } = scene().role;
    scene().pathPointTo(x + 150, y);
    game.wait(2000);
    expect(scene().role.x).not.toBe(x);
  });

  it('gives the fight up when the player turns back, and lets him come again', async () => {
    await challenge();
    await game.tap('backBtn');
    await game.rest(1000);
    // Looks at both sides: the client must have forgotten the fight, and the world must have
    // closed it too. Otherwise the next challenge could meet a fight that is still open.
    expect([GameData.fightData.fight, currentFight(game.player), isLit()]).toEqual([null, null, true]);
    await challenge();
    expect(formation()).toBeDefined();
  });

  it('brings the player back to his scene when the connection was lost while he lined up', async () => {
    await challenge();
    await game.world.restart(0);
    // Waits until the client has noticed the loss before waiting for the end of its attempts. The
    // counter may still be 0 right after the restart, and the next line would then pass at once.
    await game.until(() => game.shows('connectView') || GameData.tryReconnect > 0);
    await game.until(() => GameData.tryReconnect === 0);
    await game.until(() => !GameData.fightData.fight, 'the fight never ended');
    await game.rest(1000);
    expect([formation(), isLit()]).toEqual([undefined, true]);
  });

  it('leaves him before a guard whom he could never meet again', async () => {
    openFight(game.player, GUARD, WEASEL);
    await game.until(formation, 'the formation never opened');
    // Unlike the story fight above, this one has to outlast the lost connection: the buttons of
    // the formation must still lead into the fight afterwards.
    await game.reconnect();
    await game.tapInTurn('startBtn', '繼續挑戰');
    await game.until(() => FightView.instance, 'the fight never came');
  });
});

describe('on the field', () => {
  beforeEach(async () => {
    game = await play();
    await challenge();
  });

  const challenge = async (type = SURPRISE) => {
    openFight(game.player, type, WEASEL);
    await game.until(formation, 'the formation never opened');
    await game.rest();
  };
  /** Who stands where, as the figures show it. */
  const lineup = () => {
    // The map also holds figures that are hidden, so a cell counts as taken by what is visible and
    // not by having an entry.
    const figures = [...formation()!.attViewMap].filter(([, figure]) => figure.visible);
    return Object.fromEntries(figures.map(([pos, { warrior }]) => [pos, warrior!.templateId]));
  };
  const placeOf = (sprite: Sprite) => sprite.localToGlobal(new Point(0, 0));
  // Presses 50 above the figure's origin, moves and lets go, with game time in between so that
  // each step is handled by itself. The rest at the end leaves time for the server's answer.
  const drag = async (from: number, to: Point, ms = 1500) => {
    const { x, y } = placeOf(formation()!.attViewMap.get(from)!);
    pointer.down(x, y - 50);
    game.wait(100);
    pointer.move(to.x, to.y);
    game.wait(100);
    pointer.up(to.x, to.y);
    await game.rest(ms);
  };
  const cell = (pos: number) => placeOf(formation()!.attGridList[pos]!);
  // Replaces the fight that `beforeEach` has opened. The old formation must be gone before the
  // next one is awaited, or the wait would find the old one and end too early.
  const arrange = async (open: (player: Player) => void) => {
    closeFight(game.player);
    await game.until(() => !formation());
    open(game.player);
    await game.until(formation);
    await game.rest();
  };
  /** The calls to "fightRO" from now on, each as its method and what follows the fight's id. */
  const listen = () => {
    const rpc = vi.spyOn(Service.prototype, 'rpc');
    // Spying again on a method that is already spied on gives back the same spy with its earlier
    // calls. Clearing it makes each `listen` count from zero, but also empties what an earlier
    // listener would report.
    rpc.mockClear();
    return () =>
      rpc.mock.calls.flatMap(([remote, method, args = []]) =>
        remote === 'fightRO' ? [[method, ...args.slice(1)]] : [],
      );
  };
  // Cells by their position number. In the first line-up 0, 1 and 4 are taken, and 8 is empty.
  const [FRONT, SECOND, FREE, LAST] = [0, 1, 8, 4];
  const [MAJOR, PARTNER] = firstLineup;
  // A point outside the cells. Letting a hero go here takes him off, which is sent as position -1.
  const BESIDE = new Point(60, 480);

  // `asked` holds the hero and the cell that must be sent, or null if nothing may go out.
  // `changed` is laid over the line-up from before; undefined stands for a cell that must be
  // empty, since `toEqual` treats such a key as absent.
  type Move = [
    what: string,
    act: () => Promise<unknown>,
    asked: number[] | null,
    changed: Record<number, number | undefined>,
  ];
  it.each<Move>([
    [
      'a drag to a free cell',
      () => drag(SECOND, cell(FREE)),
      [PARTNER, FREE],
      { [SECOND]: undefined, [FREE]: PARTNER },
    ],
    ['a drag onto another', () => drag(SECOND, cell(FRONT)), [PARTNER, FRONT], { [SECOND]: MAJOR, [FRONT]: PARTNER }],
    ['a drop beside the field', () => drag(SECOND, BESIDE), [PARTNER, -1], { [SECOND]: undefined }],
    [
      'a tap on a figure',
      () => drag(SECOND, new Point(cell(SECOND).x, cell(SECOND).y - 50)),
      [PARTNER, -1],
      { [SECOND]: undefined },
    ],
    ['the protagonist beside the field', () => drag(FRONT, BESIDE), null, {}],
    [
      'a drop on a closed cell',
      () => arrange(arrangements.限位!).then(() => drag(SECOND, cell(FREE))),
      null,
      { 3: undefined, 4: undefined },
    ],
    [
      'a refused move',
      () => {
        // The request still goes out, so `asked` is filled while `changed` is empty: after a
        // refusal everybody stands where he stood.
        game.world.faults.refuse('不行', 'changePosition');
        return drag(SECOND, cell(FREE));
      },
      [PARTNER, FREE],
      {},
    ],
  ])('follows the server after %s', async (_, act, asked, changed) => {
    // Taken before the act, even if the act opens another fight. That is why the case with the
    // closed cell lists 3 and 4 as emptied: the narrow arrangement leaves nobody there, and the
    // drag itself changes nothing.
    const before = lineup();
    const sent = listen();
    await act();
    expect(sent()).toEqual(asked ? [['changePosition', 0, ...asked]] : []);
    expect(lineup()).toEqual({ ...before, ...changed });
  });

  it('shows the old places until a late answer comes', async () => {
    // The world doesn't run by itself here and is moved on by hand, so the first check sees the
    // field while the answer is still outstanding.
    game = await play('player', { runs: false });
    await challenge();
    const before = lineup();
    answerLate(game.player);
    await drag(SECOND, cell(FREE));
    expect(lineup()).toEqual(before);
    await game.world.advance(3000);
    await game.rest();
    expect(lineup()).toEqual({ ...before, [SECOND]: undefined, [FREE]: PARTNER });
  });

  it.each([1280, 1580])(
    'has all cells above the sheet on a stage of %i, and goes over into the fight',
    async (height) => {
      game.resize(height);
      const view = formation()!;
      // The origin of a cell is its middle, so half the picture's height is added to get its lower
      // edge. The lowest of these edges may touch the sheet but not go under it.
      const lowest = Math.max(
        ...view.attGridList.map((grid) => grid.localToGlobal(new Point(0, CELL_PICTURE.height / 2)).y),
      );
      expect(lowest).toBeLessThanOrEqual(view.contentView.y);

      const sent = listen();
      const figure = view.attViewMap.get(LAST)!;
      // Starts twice, directly and by the button. The list of calls at the end must still hold a
      // single `startFight`.
      Facade.getMediator(FightFormationViewMediator)!.onStart(true);
      view.startBtn.event('click');
      await game.until(() => FightView.instance, 'the fight never came');
      game.wait(400);
      // The same figure is carried over into the fight, so it must have arrived at its place
      // there, while the sheet has slid down to the lower edge of the stage, to 1280 or 1580.
      expect(placeOf(figure)).toEqual(FightLayout.getPosition(LAST, SIDE_ATTACKER));
      expect(placeOf(view.contentView).y).toBe(height);
      // Skills may already be used by the time the fight is on, and they say nothing about the
      // start.
      expect(sent().filter(([method]) => method !== 'useSkill')).toEqual([['startFight']]);
    },
  );

  it('finds the heroes where they stood in the last fight', async () => {
    await drag(SECOND, cell(FREE));
    const before = lineup();
    // The line-up is kept by a fight that has begun, so moving the hero isn't enough; `arrange`
    // then closes this fight and opens the next.
    beginFight(game.player);
    await arrange(arrangements.普通!);
    expect(lineup()).toEqual(before);
  });

  it('builds only the rows that show of two hundred heroes', async () => {
    await arrange((player) =>
      openFight(player, SURPRISE, WEASEL, {
        // Copies the first candidate under ids from 5000 to 5199, which gives more than 200 rows
        // together with those already there.
        prepare: ({ candidateList = [] }) =>
          candidateList.push(...Array.from({ length: 200 }, (_, i) => ({ ...candidateList[0]!, id: 5000 + i }))),
      }),
    );
    const list = formation()!.warriorListView;
    list.scrollTo(150);
    game.wait(100);
    expect(list.array.length).toBeGreaterThan(200);
    // The array holds all heroes, but a cell exists just for rows that have been built. After
    // scrolling by 150 there may be no more than 24.
    expect(list.array.filter((_, i) => list.getCell(i)).length).toBeLessThanOrEqual(24);
  });

  it('fills a place of the spirits without leaving the formation', async () => {
    await arrange(arrangements.演武!);
    const { elfListView } = formation()!;
    const filled = () => elfListView.array.map(({ templateId }) => templateId > 0);
    expect(filled()).toEqual([true, true, true, false, false]);
    // Index 3 is the first empty place, as the line before has shown.
    await game.tap(elfListView.getCell(3)!);
    for (const label of ['上陣', '上陣', '確定']) {
      await game.rest();
      await game.tap(await game.waitFor(label));
    }
    await game.rest();
    // The list was taken from the formation before the taps. Finding it undestroyed proves that
    // this formation stayed open instead of being built again.
    expect([elfListView.destroyed, filled()]).toEqual([false, [true, true, true, true, false]]);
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
    // Taking the hero off and putting him back leaves the count as it was, so the one more comes
    // from filling the free places.
    expect(Object.keys(lineup())).toHaveLength(count + 1);
    expect(game.text).toContain('0人');

    const metal = view.filterRow.marks[1];
    await game.tap(metal);
    const elements = new Set(view.warriorListView.array.map(({ elementType }) => elementType));
    // Comparing the whole set catches both a hero of another element and a list that the filter
    // has emptied.
    expect([...elements]).toEqual([metal.id]);
  });

  it('lets him start with those who are on their way, however late the answer comes', async () => {
    const count = Object.keys(lineup()).length;
    // From here the answers are kept back until `answer()` is called. The fight is started while
    // the added hero is still unconfirmed, and he has to be among the fighters all the same.
    const answer = holdAnswers();
    await game.tap('autoFormationBtn');
    await game.rest(3000);
    await game.tap('startBtn');
    await game.until(() => FightView.instance, 'the fight never came');
    answer();
    await game.until(() => FightView.instance!.record.actionList.length, 'it never began');
    await game.rest();
    const { fighters } = FightView.instance!.field;
    expect(Object.values(fighters).filter(({ warrior }) => warrior!.side === SIDE_ATTACKER)).toHaveLength(count + 1);
  });

  it('moves a hero once for two taps, two heroes to cells of their own, and again after a refusal', async () => {
    const view = formation()!;
    const last = lineup()[LAST]!;
    const tap = async (heroes: number[], ms = 300) => {
      const sent = listen();
      // Sends the clicks without any game time between them, so the second tap on a hero comes
      // while his first request is still under way.
      for (const hero of heroes) view.getWarriorViewByTemplateId(hero)!.event('click');
      await game.rest(ms);
      return sent().map(([, , hero, pos]) => [hero, pos]);
    };
    const off = [
      [PARTNER, -1],
      [last, -1],
    ];
    // Four taps, two calls: the second tap on the same hero is swallowed as long as the first has
    // no answer.
    expect(await tap([PARTNER, PARTNER, last, last])).toEqual(off);
    game.world.faults.refuse('不行', 'changePosition');
    // The refusal must release the hero again. If he stayed marked as moving, the next taps would
    // send nothing for him.
    expect(await tap([PARTNER])).toHaveLength(1);
    const on = await tap([PARTNER, last, PARTNER]);
    expect(on.map(([hero]) => hero)).toEqual([PARTNER, last]);
    expect(lineup()).toMatchObject(Object.fromEntries(on.map(([hero, pos]) => [pos, hero])));
    game.world.faults.aim('loseAnswer', 'changePosition');
    expect(await tap([PARTNER, last])).toEqual(off);
    // Compares the heroes and leaves the cells open. What matters is that both can be sent again
    // after an answer was lost.
    expect((await tap([PARTNER, last])).map(([hero]) => hero)).toEqual([PARTNER, last]);
  });

  it('sends a hero again when he is tapped after a lost answer, and counts his last word on a slow line', async () => {
    const view = formation()!;
    const places = () => formation()!.record.attacker.warriorList.length;
    const before = places();
    game.world.faults.aim('loseAnswer', 'changePosition');
    await game.tap(view.getWarriorViewByTemplateId(PARTNER)!);
    await game.rest(1200);
    // Without an answer the line-up stays as it was, although the request went out. The second tap
    // has to send again instead of being taken for a repetition.
    expect(places()).toBe(before);
    await game.tap(view.getWarriorViewByTemplateId(PARTNER)!);
    await game.rest();
    expect(places()).toBe(before - 1);

    const [from, to] = [LAST, FREE].map(cell);
    const hero = lineup()[LAST];
    const answer = holdAnswers();
    // Moves the hero away and back while no answer arrives. He must end where he began, so the
    // later request counts and not the first answer that comes in.
    await drag(LAST, to);
    await drag(LAST, from);
    answer();
    await game.rest();
    // `expect.any(Number)` makes sure that somebody stood there at all; two empty cells would be
    // equal as well.
    expect([hero, lineup()[LAST]]).toEqual([expect.any(Number), hero]);
  });

  it('leaves the fallen off the field, and who must be protected where he stands', async () => {
    await arrange(arrangements.迷宮!);
    const fallen = formation()!.record.attacker.warriorList.filter(({ hp }) => hp <= 0);
    // Keeps the loop below from passing because there was nobody to look at.
    expect(fallen).not.toHaveLength(0);
    // The fallen stay in the attacker's list with their position, but no visible figure may stand
    // there.
    for (const { pos } of fallen) expect(lineup()).not.toHaveProperty(`${pos}`);
    await arrange(arrangements.護送!);
    const before = lineup();
    // Cell 7 holds the one who must be protected. He can't be dragged away, and the drag after
    // this one shows that nobody can change places with him either.
    await drag(7, cell(FREE));
    expect(lineup()).toEqual(before);
    await drag(SECOND, cell(7));
    expect(lineup()).toEqual(before);
  });

  it('shows a new player where the protagonist belongs, how to fill the places, how to start, and how to strike', async () => {
    game = await play('new');
    recruit(game.player, 201, false);
    await challenge(STORY_FIGHT);
    expect(GuideView.current()?.id).toBe(15002);
    const { x, y } = cell(LAST);
    // Lets go 250 below the right cell. The guide must stay at the same step and say where to
    // drop, instead of going on.
    await drag(FRONT, new Point(x, y + 250));
    expect([GuideView.current()?.id, game.text]).toEqual([15002, expect.stringContaining('請拖到亮著的那一格')]);
    await drag(FRONT, cell(LAST));
    expect([GuideView.current()?.id, formation()!.chooseImg!.visible]).toEqual([15003, false]);
    await game.tap('autoFormationBtn');
    await game.rest();
    expect(GuideView.current()?.id).toBe(15004);
    await game.tap('startBtn');
    await game.until(() => FightView.instance, 'the fight never came');
    await game.until(() => GuideView.current()?.id === 13502, 'nothing points at the skill');
    const sent = listen();
    await game.tap(FightView.instance!.skills.getMajorSkillListItem(110001)!);
    await game.rest();
    expect(sent()[0]?.[0]).toBe('useSkill');
    // Using the skill is what the step asked for, so its pointer has to be gone afterwards.
    expect(GuideView.current()?.id).not.toBe(13502);
  });

  it('shows a new player who only taps where the protagonist belongs how to go on all the same', async () => {
    game = await play('new');
    recruit(game.player, 201, false);
    await challenge(STORY_FIGHT);
    // Presses and lets go in the hero's own cell, which moves nobody. The step holds before each
    // of the three tries and gives way after the third, so that a player who doesn't drag isn't
    // stuck.
    for (let taps = 0; taps < 3; taps++) {
      expect(GuideView.current()?.id).toBe(15002);
      await drag(FRONT, cell(FRONT));
      await game.rest(1000);
    }
    expect([GuideView.current()?.id, formation()!.chooseImg!.visible]).toEqual([15003, false]);
    await game.tap('autoFormationBtn');
    await game.rest();
    expect(GuideView.current()?.id).toBe(15004);
  });

  // The last column holds the calls that must go out. When the server itself has ended the fight
  // there is nothing to give up, so none is expected.
  it.each<[string, () => void, string[][]]>([
    ['the player turns back', () => formation()!.returnBtn.event('click'), [['giveUp']]],
    ['the server ends the fight', () => closeFight(game.player), []],
    ['another scene comes', () => Facade.notify('SCENE_CLEAN', [null, true, false]), [['giveUp']]],
  ])('closes when %s, and the next fight opens', async (_, end, calls) => {
    const sent = listen();
    end();
    await game.rest(1000);
    expect(sent()).toEqual(calls);
    expect([formation(), GameData.fightData.fight, currentFight(game.player)]).toEqual([undefined, null, null]);
    await challenge();
    expect(formation()).toBeDefined();
  });
});
