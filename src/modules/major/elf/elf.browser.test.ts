import { beforeEach, expect, it } from 'vitest';
import { BagGrid } from '@/component';
import { AwardResultView } from '@/component/award/AwardResultView';
import { Point, pointer } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { DialogueActionView } from '@/modules/common/dialogue/DialogueActionView';
import { DialogueView } from '@/modules/common/dialogue/DialogueView';
import { type Game, play } from '../../../../test/play';
import { BADGER, CAT, FOREST_MAP, FOX, HARE, MARSH_MAP } from '../../../../world/features/elf/kinds';
import { ElfFigure } from './ElfFigure';
import { ElfTreasureEggView } from './treasure/ElfTreasureEggView';
import { ElfTreasureResultView } from './treasure/ElfTreasureResultView';

const TO_SPIRITS = ['feature1003', 'feature19001'];
/** Talks go on by the phone's own time. */
const LONGEST_MS = 25_000;
/** Where no popup lies. */
const BESIDE = [360, 60] as const;

const { elfData, elfTreasureData, itemData, questsData } = GameData;
const order = () => elfData.positionList.map(({ templateId }) => templateId);

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true });
});

const tap = (...names: string[]) => game.tapInTurn(...names);

async function useMap(templateId: number) {
  await tap('feature1006', 'feature100601');
  const [grid] = game.all(BagGrid<Item>);
  grid.list.scrollTo(grid.list.array.findIndex(({ item }) => item?.templateId === templateId));
  await game.rest();
  await game.tap(grid.cellOf((item) => item.templateId === templateId)!);
  await game.rest();
  await tap('useBtn');
}

/** Taps a spirit of the open tab's list, wherever it has to be scrolled to. */
async function choose(isMeant: (elf: Item) => boolean) {
  const [grid] = game.all(BagGrid<Item>);
  grid.list.scrollTo(grid.list.array.findIndex(({ item }) => item && isMeant(item)));
  await game.rest();
  await game.tap(grid.cellOf(isMeant)!);
  await game.rest();
}

async function drag(from: number, to: number) {
  const [start, end] = [from, to].map((pos) => game.find(`elfPosition${pos}`).localToGlobal(new Point(100, 0)));
  pointer.down(start.x, start.y);
  pointer.move(start.x + 30, start.y);
  pointer.move(end.x, end.y);
  pointer.up(end.x, end.y);
  await game.rest();
}

/** Lets the role walk, and taps through what is said on the way. */
async function walkUntil(isThere: () => unknown) {
  const end = performance.now() + LONGEST_MS;
  while (!isThere() && performance.now() < end) {
    await game.rest(300);
    const [answer, talk] = [game.all(DialogueActionView)[0], game.all(DialogueView)[0]];
    if (answer ?? talk?.skipBtn) await game.tapIfFree(answer ?? talk.skipBtn);
    else if (talk) await game.tapAt(360, 1100);
  }
  expect(isThere(), game.text).toBeTruthy();
}

it('hatches a spirit from a map in the bag, which is then raised, placed and entered in the album', async () => {
  await game.press('下一枚靈卵', '7');
  await useMap(FOREST_MAP);
  await tap('重重敲擊');
  expect(elfData.getElfItemMaxStar(HARE)).toBeNull();
  await tap('查看禦靈', 'upgradeBtn');
  expect(elfData.getElfItemMaxStar(HARE)!.getElf().level).toBe(2);

  await tap('feature1900101');
  await drag(1, 4);
  await tap('elfPosition1', '上陣');
  expect(order().slice(1)).toEqual([BADGER, FOX, CAT, 0]);
  expect(order()[0]).not.toBe(0);

  await tap('feature1900106', '搗藥兔');
  await walkUntil(() => game.all(AwardResultView).length);
  expect(elfData.isPhotoActivated(HARE)).toBe(true);
});

it('raises, wakes, resolves and takes back the spirits that are chosen from the list', async () => {
  const stateOf = (pos: number) => {
    const { level, star, awakenStage } = elfData
      .getElfList()
      .find((elf) => elf.pos === pos)!
      .getElf();
    return { level, star, awakenStage };
  };
  await tap(...TO_SPIRITS, 'feature1900103');
  await choose((elf) => elf.pos === 2);
  await tap('升 星', '確定');
  expect(stateOf(2)).toMatchObject({ star: 3 });

  const readyToWake = (elf: Item) => elf.checkOpenAwaken();
  const ready = elfData.getElfList().find(readyToWake)!;
  await choose(readyToWake);
  await tap('開啟覺醒');
  expect(ready.getElf().openAwaken).toBe(true);

  await choose((elf) => elf.pos === 3);
  await tap('激 活', '突 破', 'okBtn');
  expect(stateOf(3)).toMatchObject({ star: 6, awakenStage: 0 });

  await tap('feature1900102');
  await choose((elf) => elf.pos === 3);
  await tap('重生', '禦靈重生');
  await game.tapAt(...BESIDE);
  expect(stateOf(3)).toMatchObject({ level: 1, star: 6 });

  await tap('feature1900104', 'color3', '分解');
  expect(elfData.getSpareElfList().filter(({ template }) => template.color === 3)).toEqual([]);
});

it.each(['refuse', 'cutBefore', 'cutAfter'] as const)('shows a dragged spirit again after %s', async (fault) => {
  await tap(...TO_SPIRITS);
  const figures = game.all(ElfFigure).length;
  game.world.faults.aim(fault, 'changeElfPos');
  await drag(1, 2);
  if (fault !== 'refuse') await game.reconnect();
  await game.rest();
  expect([order()[0], game.all(ElfFigure).length]).toEqual([fault === 'cutAfter' ? BADGER : CAT, figures]);
  await drag(3, 5);
  await drag(3, 4);
  expect(order().slice(2)).toEqual([0, FOX, 0]);
});

it('opens one egg after the other by itself until the maps are used up', async () => {
  await useMap(FOREST_MAP);
  await walkUntil(() => !itemData.getItemPack(13).getItemCount(FOREST_MAP) && !elfTreasureData.eggViewOpen);
  const spirits = game.player.bag.items.filter(({ packIndex }) => packIndex === 4);
  expect(itemData.getItemPack(4).itemCount).toBe(spirits.length);
});

it('walks to the place that a map shows', async () => {
  await useMap(MARSH_MAP);
  await walkUntil(() => game.shows('offerBtn'));
  expect(game.player.bag.count(MARSH_MAP)).toBe(1);
  await tap('offerBtn');
  await walkUntil(() => game.all(ElfTreasureEggView).length);
  expect(game.player.bag.count(MARSH_MAP)).toBe(0);
});

it('follows one tracking quest to its cards, and sets out on the next', async () => {
  await tap(...TO_SPIRITS, 'feature1900105', '開始任務');
  await walkUntil(() => game.all(ElfTreasureResultView).length);
  await game.rest();
  await tap('card0');
  await walkUntil(() => !game.all(ElfTreasureResultView).length);
  expect([itemData.getItemPack(13).getItemCount(FOREST_MAP), elfTreasureData.getRestCount()]).toEqual([4, 2]);
  await walkUntil(() => questsData.pathQuests);
  await walkUntil(() => game.all(ElfTreasureResultView).length);
});
