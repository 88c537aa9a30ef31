import { beforeEach, describe, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import type { Goods } from '@/core/ui';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { ItemService } from '@/model/service/common/item/ItemService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { BADGER, CARP, CAT, DEER, EXPERIENCE, FOX, SPARROW } from '../../../../../world/features/elf/kinds';
import { playGameIn } from '../../../../../world/playGame';
import { ElfService } from './ElfService';

const { elfData, featureData } = GameData;
const elves = () => Facade.getService(ElfService);
const items = () => Facade.getService(ItemService);
const spirit = (templateId: number, pos = 0) =>
  elfData.getElfList().find((elf) => elf.templateId === templateId && elf.pos === pos)!;
const order = () => elfData.positionList.map(({ templateId }) => templateId);

let game: Awaited<ReturnType<typeof playGameIn>>;
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGameIn({ terse: true }, 'player', ItemService, QuestsService, ElfService);
});

const held = (goods: Goods[]) => goods.map(({ id }) => game.player.bag.count(id));

describe('positions', () => {
  it.each([false, true])('are traded, and taken by one from the bag (answers lost: %s)', async (areLost) => {
    const move = async ({ id }: Item) => {
      for (const isLost of areLost ? [true, false] : [false]) {
        if (isLost) game.world.faults.aim('loseAnswer', 'changeElfPos');
        elves().changeElfPos(id, 3);
        await game.settle();
        clock.advance(1000);
      }
    };
    await move(spirit(CAT, 1));
    expect(order()).toEqual([FOX, BADGER, CAT, 0, 0]);

    const cat = spirit(CAT, 3).id;
    await move(spirit(CARP));
    expect([order(), spirit(CAT).id]).toEqual([[FOX, BADGER, CARP, 0, 0], cat]);
    await game.logInAnew();
    expect(order()).toEqual([FOX, BADGER, CARP, 0, 0]);
  });

  it.each([undefined, 'loseAnswer', 'refuse'] as const)(
    'are taken as the player has said last, before the first answer (%s)',
    async (harm) => {
      if (harm) game.world.faults.aim(harm, 'changeElfPos');
      elves().changeElfPos(spirit(CAT, 1).id, 3);
      elves().changeElfPos(spirit(BADGER, 2).id, 1);
      await game.settle();
      const shown = order();
      expect(shown).toEqual(harm === 'refuse' ? [BADGER, CAT, FOX, 0, 0] : [BADGER, FOX, CAT, 0, 0]);
      await game.logInAnew();
      expect(order()).toEqual(shown);
    },
  );

  it('hold whoever names them, in whichever bag he lies', async () => {
    game.answer(1452, { item: { id: spirit(CARP).id, pos: 4 } });
    await game.settle();
    expect(order()[3]).toBe(CARP);
  });

  it('are offered no kind that stands elsewhere', () => {
    const kinds = (pos: number) => elfData.getPositionElf(pos).map(({ templateId }) => templateId);
    expect(kinds(3)).toContain(FOX);
    expect(kinds(4)).not.toContain(FOX);
  });

  it('ask for a spirit when they open', async () => {
    await game.settle();
    const dots = featureData.getFeature(FeatureId.ELF_FORMATION).displayTipNum;
    game.answer(1454, [1, 1, 1, 1, 1]);
    await game.settle();
    expect([elfData.positionMap[5].activate, featureData.getFeature(FeatureId.ELF_FORMATION).displayTipNum]).toEqual([
      true,
      dots + 1,
    ]);
  });
});

describe('a spirit', () => {
  it('rises one level for a double tap, and loses its dot with the means', async () => {
    const badger = spirit(BADGER, 2);
    const fc = badger.getElfFc();
    elves().upgradeElfLevel(badger.id);
    elves().upgradeElfLevel(badger.id);
    await game.settle();
    expect([badger.getElf().level, featureData.getFeature(FeatureId.ELF_UPGRADE).displayTipNum]).toEqual([25, 2]);
    expect(badger.getElfFc()).toBeGreaterThan(fc);

    const { bag } = game.player;
    await game.world.step(() => bag.take([{ id: EXPERIENCE, num: bag.count(EXPERIENCE) }]));
    await game.settle();
    expect(featureData.getFeature(FeatureId.ELF_UPGRADE).displayTipNum).toBe(0);
  });

  it('lights its last stage and breaks through to a star that the album keeps', async () => {
    const fox = spirit(FOX, 3);
    const spares = () => elfData.getBagElfListByRace(fox).slice(0, fox.getElfStarStep()!.needNum);
    elves().activateAwakenStage(
      fox.id,
      spares().map(({ id }) => id),
    );
    await game.settle();
    expect(fox.getElf()).toMatchObject({ star: 5, awakenStage: 9 });
    elves().breakThroughAwaken(
      fox.id,
      spares().map(({ id }) => id),
    );
    await game.settle();
    expect(fox.getElf()).toMatchObject({ star: 6, awakenStage: 0 });
    expect(elfData.getElfPhotoStar(FOX)).toBe(6);
  });

  const resolve = (elf: Item) => items().resolveElf([elf.id]);
  const reset = (elf: Item) => items().elfReset(elf.id);
  const feed = (elf: Item) => elves().activateAwakenStage(spirit(FOX, 3).id, [elf.id]);
  it.each<[string, (elf: Item) => Goods[], (elf: Item) => void]>([
    ['resolved', (elf) => [{ id: EXPERIENCE, num: elf.getElfItemExp() }], resolve],
    ['reborn', (elf) => elf.getRebornElfExp(false), reset],
    ['fed to another', (elf) => elf.getRebornElfExp().filter(({ id }) => id === EXPERIENCE || id === FOX), feed],
  ])('gives back what the screen has promised when it is %s, once', async (how, promise, give) => {
    const elf = spirit(FOX);
    const promised = promise(elf);
    const before = held(promised);
    give(elf);
    give(elf);
    await game.settle();
    const gone = (id: number) => Number(id === FOX && how === 'fed to another');
    expect(promised.length).toBeGreaterThan(0);
    expect(held(promised)).toEqual(promised.map(({ id, num }, i) => before[i] + num - gone(id)));
  });
});

it('enters a new kind in the album, where it waits for one tap', async () => {
  await game.world.step(() => game.player.bag.give([{ id: DEER, num: 1 }]));
  await game.settle();
  expect([elfData.isPhotoActivate(DEER), featureData.getFeature(FeatureId.ELF_ALBUM).displayTipNum]).toEqual([true, 1]);
  for (const id of Object.keys(elfData.elfMapPhoto!).map(Number))
    if (elfData.isPhotoActivate(id)) elves().initElfPhoto(id);
  await game.settle();
  expect([elfData.isPhotoActivated(SPARROW), featureData.getFeature(FeatureId.ELF_ALBUM).displayTipNum]).toEqual([
    true,
    0,
  ]);
});
