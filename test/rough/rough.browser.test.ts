import { describe, expect, it, vi } from 'vitest';
import { ButtonTabData } from '@/component';
import { Facade, Service } from '@/core/mvc';
import { Button, clock, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup, AbstractPopupMediator } from '@/view';
import type { Harm } from '../../world/game/Faults';
import { findSamples, type NamedSample } from '../sample';
import { HARMS, Session } from './Session';
import { type Step, tellFinding } from './steps';

const PROPS = 2;
/** The stall sells a good of the shop, and takes the shop's answer for itself. */
const BUY: [string, string, number[]] = ['shopRO', 'buy', [201002, 1]];
const SOLD = 1922;
/** Each of its levels costs more than the one before. */
const TABLE = 100103;
/** An award that can be taken once. */
const CLAIM: typeof BUY = ['goldenHouseRO', 'receiveProgressAward', [2]];
const again: Step = { do: 'again', seed: 1, wait: 480 };
const tap: Step = { ...again, do: 'tap', on: 'StallView/Button' };
const home: Step = { ...again, do: 'home' };

it.each([
  ['new', 1],
  ['new', 2],
  ['player', 3],
])('finds nothing when %s plays the whole game with seed %i', { timeout: 600_000 }, async (account, seed) => {
  const session = new Session(seed);
  await session.playGame(account, 160);
  expect([...session.findings.values()].map(tellFinding).join('\n\n')).toBe('');
  expect(session.screens).toContain('PveSceneView');
});

it('leaves firecrackers alone that fly by themselves until the player stops them, faster than the server answers', async () => {
  const sample = 'festivalBeast/beast';
  const steps: Step[] = [
    { ...again, do: 'open', wait: 1000 },
    { ...tap, on: 'FestivalMonsterView/autoCheckBox' },
    { ...again, do: 'stall', wait: 0 },
    { ...tap, on: 'FestivalMonsterView/attBtn', wait: 2000 },
  ];
  const session = new Session(1, await findSamples([sample]));
  const run = await session.replay({ sample, isRich: true, seed: 1, steps });
  expect(run.findings.map(({ title }) => title)).toEqual([]);
  expect(run.network.calls.filter(({ name }) => name === 'festivalRO.attMoster').length).toBeGreaterThan(3);
});

it('takes the second ten draws of a day for no dearer than the first, whose answer was lost', async () => {
  const sample = 'warriorup/drawn';
  const way: Step[] = [
    { ...again, do: 'open' },
    ...[0, 1, 2].map((on): Step => ({ ...again, do: 'sample', on: `${on}` })),
    { ...again, do: 'sample', on: '3', aim: { harm: 'loseAnswer', call: 'warriorUpRO.lottery' } },
    // That one is refused, and brings a new login. What has covered the button wants a finger that has rested.
    { ...again, wait: 1000 },
    { ...tap, on: 'WarriorUpLotteryView/tenBtn' },
  ];
  const session = new Session(1, await findSamples([sample]));
  const run = await session.replay({ sample, isRich: true, seed: 1, steps: way });
  expect(run.findings.map(({ title }) => title)).toEqual([]);
  expect(run.network.calls.filter(({ name }) => name === 'warriorUpRO.lottery').length).toBe(2);
});

describe('a stall with one button', { timeout: 600_000 }, () => {
  class StallService extends Service {}
  class StallView extends AbstractPopup {}
  /** No other screen takes it away, so that only its own way out counts. */
  class StallMediator extends AbstractPopupMediator<StallView> {
    override closeWhenPopup = false;
    override closeWhenFullPopup = false;
    override closeWhenScene = false;
  }

  interface Stall {
    view: StallView;
    button: Button;
    service: StallService;
  }

  const buy = ({ service }: Stall) => service.rpcOnce(...BUY);
  const bought = ({ service }: Stall): void => void service.answered('buy');

  /** A stall whose button and answer do what is given. */
  function stallOf(onTap = buy, onAnswer = bought): NamedSample {
    return {
      name: 'stall',
      file: '',
      open({ app }) {
        const view = app.popupLayer.addChild(new StallView());
        const stall = { view, button: view.addChild(new Button('', '買')), service: Facade.getService(StallService) };
        view.size(400, 400);
        stall.button.size(300, 300).on('click', null, () => onTap(stall));
        stall.service.onRpc(SOLD, () => onAnswer(stall));
        Facade.registerMediator(new StallMediator(view));
      },
    };
  }

  /** On his way home he comes to know a dozen calls of other screens. To aim at these, too, would take minutes. */
  async function playStall(onTap = buy, onAnswer = bought): Promise<Session> {
    const session = new Session(1, [stallOf(onTap, onAnswer)]);
    await session.playSamples(60, 'shopRO.buy');
    return session;
  }

  it('is sound, has each harm aimed at its call, and is played alike by one seed', async () => {
    const [first, second] = [await playStall(), await playStall()];
    expect([...first.findings.keys()]).toEqual([]);
    expect(first.calls.get('shopRO.buy')!.struck.size).toBe(HARMS.length);
    expect([second.steps, second.calls.get('shopRO.buy')]).toEqual([first.steps, first.calls.get('shopRO.buy')]);
  });

  it.each<[string, Step[], typeof buy, typeof bought]>([
    ['a double tap paid twice', [{ ...tap, do: 'doubleTap' }], ({ service }) => service.rpc(...BUY), bought],
    ["doesn't call answered()", [tap, { ...again, do: 'wait', wait: 20_000 }], buy, () => {}],
    ['dead end: Stall', [tap, home], ({ view }) => void (view.closeAnyWhere = false), bought],
    ['broken text: "NaN"', [tap], ({ button }) => void (button.label = `${Number('買')}個`), bought],
    ['exception in', [tap], () => JSON.parse('買'), bought],
    ['goods differ', [tap, home], () => void GameData.itemData.getItemPack(PROPS).getItemList()[0].num++, bought],
  ])('is found out: %s', async (title, steps, onTap, onAnswer) => {
    const way = { sample: 'stall', isRich: true, seed: 1, steps: [{ ...again, do: 'open' as const }, ...steps] };
    const { findings } = await new Session(1, [stallOf(onTap, onAnswer)]).replay(way);
    expect(findings.map((finding) => finding.title)).toEqual([expect.stringContaining(title)]);
  });

  it('is found out by chance, and the way there is told in few steps: a button that a harmed call leaves dead', async () => {
    const onTap = (stall: Stall) => {
      stall.button.disabled = true;
      buy(stall);
    };
    const onAnswer = (stall: Stall) => {
      stall.button.disabled = false;
      bought(stall);
    };
    const session = await playStall(onTap, onAnswer);
    const finding = session.findings.get('dead button: StallView/Button');
    expect(finding, [...session.findings.keys()].join()).toBeDefined();
    expect((await session.shorten(finding!, Number.POSITIVE_INFINITY)).steps.length).toBeLessThanOrEqual(4);
  });

  it.each([
    ['finds the button that has asked and stays shut', 0, ['dead button: StallView/Button']],
    ['leaves a shut button alone when something else has asked, later', 5000, []],
  ])('%s, when the answer sends a call that is lost', async (_, ms, found) => {
    const stall = stallOf((stall) => {
      stall.button.disabled = true;
      clock.once(stall.button, ms, null, () => {
        const yes = stall.view.addChild(new Button('', '確定'));
        yes.size(300, 300).on('click', null, () => {
          yes.destroy();
          buy(stall);
        }).name = 'yes';
      });
    });
    const steps: Step[] = [
      { ...again, do: 'open' },
      // He sees the question before he answers it: a tap that comes sooner still counts for the button below.
      { ...tap, wait: ms + 960 },
      { ...again, do: 'tap', on: 'StallView/yes', aim: { harm: 'cutBefore', call: 'shopRO.buy' } },
      again,
    ];
    const { findings } = await new Session(1, [stall]).replay({ sample: 'stall', isRich: true, seed: 1, steps });
    expect(findings.map(({ title }) => title)).toEqual(found);
  });

  it.each<[string, (button: Button) => void, string[]]>([
    ['finds a button that says sold out', (button) => void (button.label = '售罄'), ['dead button: StallView/Button']],
    ['leaves a button alone that the screen switches off', (button) => void (button.disabled = true), []],
  ])('%s after a lost answer and a login, while the server would sell', async (_, shut, found) => {
    let isShut = false;
    const stall = stallOf((stall) => {
      stall.service.onNotify('RECONNECTED', () => {
        isShut = true;
        shut(stall.button);
      });
      if (!isShut) buy(stall);
    });
    const harmed = (harm: Harm): Step => ({ ...tap, aim: { harm, call: 'shopRO.buy' } });
    const steps = [{ ...again, do: 'open' as const }, harmed('loseAnswer'), again, harmed('cutBefore'), again];
    const { findings } = await new Session(1, [stall]).replay({ sample: 'stall', isRich: true, seed: 1, steps });
    expect(findings.map(({ title }) => title)).toEqual(found);
  });

  it.each<[string, string, typeof BUY, string[]]>([
    ['leaves a button alone that says taken', '已領取', CLAIM, []],
    ['finds a button that says so while the server would sell', '已領取', BUY, ['dead button: StallView/Button']],
    ['finds a button that goes on waiting', '領取中', CLAIM, ['dead button: StallView/Button']],
  ])('%s once a lost answer is given up', async (_, label, call, found) => {
    let isAsked = false;
    const stall = stallOf(({ button, service }) => {
      if (isAsked) return;
      isAsked = true;
      button.label = '領取中';
      service.onNotify('REQUEST_REFUSED', ({ data }) => data.method === call[1] && (button.label = label));
      service.rpcOnce(...call);
    });
    const steps: Step[] = [
      { ...again, do: 'open' },
      { ...tap, aim: { harm: 'loseAnswer', call: `${call[0]}.${call[1]}` } },
      again,
    ];
    const { findings } = await new Session(1, [stall]).replay({ sample: 'stall', isRich: true, seed: 1, steps });
    expect(findings.map(({ title }) => title)).toEqual(found);
  });

  it('leaves a button alone that says taken after a second tap, when the line broke behind the first', async () => {
    let asked = 0;
    const stall = stallOf(({ button, service }) => {
      if (++asked > 2) return;
      service.onNotify('REQUEST_REFUSED', () => asked > 1 && (button.label = '已領取'));
      service.rpcOnce(...CLAIM);
    });
    const harmed = (harm: Harm): Step => ({ ...tap, aim: { harm, call: 'goldenHouseRO.receiveProgressAward' } });
    const steps = [
      { ...again, do: 'open' as const },
      { ...harmed('cutAfter'), wait: 5000 },
      harmed('loseAnswer'),
      again,
    ];
    const { findings } = await new Session(1, [stall]).replay({ sample: 'stall', isRich: true, seed: 1, steps });
    expect(findings.map(({ title }) => title)).toEqual([]);
  });

  it.each<['rpcOnce' | 'rpcStep', string[]]>([
    ['rpcOnce', [expect.stringContaining('a price is paid that nobody has read')]],
    ['rpcStep', []],
  ])('tells whether %s pays an unread price after a lost answer', async (ask, found) => {
    const stall = stallOf(({ service }) => service[ask]('innRO', 'upgradeFurniture', [TABLE]));
    const steps: Step[] = [
      { ...again, do: 'open' },
      { ...tap, aim: { harm: 'loseAnswer', call: 'innRO.upgradeFurniture' } },
      again,
    ];
    const { findings } = await new Session(1, [stall]).replay({ sample: 'stall', isRich: true, seed: 1, steps });
    expect(findings.map(({ title }) => title)).toEqual(found);
  });

  it.each([
    ['leaves a tab alone that the refused tap has chosen', 'chosen', []],
    ['leaves a button alone that then opens a picture to tap', 'picture', []],
    ['finds a tab that takes one tap and is never chosen', '', ['dead button: StallView/Button']],
  ])('%s', async (_, answer, found) => {
    const tab = new ButtonTabData('買', null);
    const stall = stallOf((stall) => {
      if (stall.button.dataSource) {
        if (answer === 'picture') stall.view.addChild(new Sprite()).on('click', null, () => {}).name = 'face';
        return;
      }
      stall.button.dataSource = tab;
      if (answer === 'chosen') tab.addFlag(ButtonTabData.FLAG_SELECTED);
      buy(stall);
    });
    const steps: Step[] = [{ ...again, do: 'open' }, { ...tap, aim: { harm: 'refuse', call: 'shopRO.buy' } }, again];
    const { findings } = await new Session(1, [stall]).replay({ sample: 'stall', isRich: true, seed: 1, steps });
    expect(findings.map(({ title }) => title)).toEqual(found);
  });

  it('blames no button for a second call on a line that fell silent right behind the first', async () => {
    const steps: Step[] = [
      { ...again, do: 'open' },
      { ...tap, wait: 0 },
      { ...again, do: 'silence', wait: 480 },
      tap,
      { ...again, do: 'pause' },
    ];
    const run = await new Session(1, [stallOf()]).replay({ sample: 'stall', isRich: true, seed: 1, steps });
    expect(run.findings.map(({ title }) => title)).toEqual([]);
  });

  it('finds a call without an answer also when it goes out as the phone wakes up', async () => {
    const stall = stallOf(
      ({ service }) => service.onNotify('ON_SHOW', () => service.rpcOnce(...BUY)),
      () => {},
    );
    const steps: Step[] = [
      { ...again, do: 'open' },
      tap,
      // This seed leaves the line sound.
      { ...again, do: 'pause', seed: 8 },
      { ...again, do: 'wait', wait: 20_000 },
    ];
    const { findings } = await new Session(1, [stall]).replay({ sample: 'stall', isRich: true, seed: 1, steps });
    expect(findings.map(({ title }) => title)).toEqual([expect.stringContaining('dead button for 15 s')]);
  });

  it('soon gives up a sample that waits for what a harmed call would have brought', async () => {
    let isSold = false;
    const stall = stallOf(buy, () => void (isSold = true));
    stall.taps = [
      async (game) => {
        await game.tap('買');
        await game.until(() => isSold);
      },
    ];
    const steps: Step[] = [
      { ...again, do: 'open' },
      { ...again, do: 'sample', on: '0', aim: { harm: 'refuse', call: 'shopRO.buy' } },
    ];
    const start = clock.now;
    const run = await new Session(1, [stall]).replay({ sample: 'stall', isRich: true, seed: 1, steps });
    expect(run.log.at(-1)).toContain('it never came true');
    expect(clock.now - start).toBeLessThan(60_000);
  });

  it('is played from where a part of its sample fails, without waiting for the parts behind it', async () => {
    const behind = vi.fn();
    const session = new Session(1, [{ ...stallOf(), taps: ['thing out of stock', behind] }]);
    await session.playSamples(1, 'none');
    expect([session.steps > 2, behind.mock.calls]).toEqual([true, []]);
  });
});
