// A box that is ticked means what stands beside it, also when its screen has been left and comes again.
import { expect, it, vi } from 'vitest';
import { type CheckBox, sound } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { isPiece } from '@/modules/major/warrior/soul/souls';
import { ownClan } from '../world/features/clan/members';
import { teamOf } from '../world/features/tournament/apexTeams';
import type { Game } from './play';
import { findSamples, openSample, prepareSample } from './sample';

const TOWER = 5019;
const ORANGE = 5;
/** Whoever taps there leaves a popup. */
const BESIDE = [12, 12] as const;

/** The snowman grows on by itself. */
async function goesOn(game: Game): Promise<boolean> {
  let asked = 0;
  const count = ({ method }: { method?: string | null }) => void (asked += Number(method === 'useSnowBall'));
  game.world.watchers.add(count);
  await game.tap('useBtn');
  await game.pass(6000);
  game.world.watchers.delete(count);
  return asked > 1;
}

interface Box {
  sample: string;
  box: string;
  /** What takes the tap, where that isn't the box itself. */
  ground?: string;
  /** It stays as it was left. */
  isKept?: boolean;
  /** What opens its popup again, where the sample's way can be gone only once. */
  again?: string;
  /** Whether that is so which stands beside the box. */
  isSo: (game: Game) => unknown;
}

const boxes: Record<string, Box> = {
  橙色及以上禦魂不作為強化材料: {
    sample: 'raise/feed',
    box: 'selectBox',
    ground: 'spareBox',
    isKept: true,
    isSo: (game) =>
      !game
        .find('consumeList')
        .array.some(({ item }: { item: Item }) => isPiece(item) && item.template.color >= ORANGE),
  },
  僅顯示人數未滿仙盟: {
    sample: 'clanEntry/list',
    box: 'checkBox',
    isSo: (game) => game.find('listView').array.every((clan: any) => clan.members < clan.memberLimit),
  },
  手動審核申請: {
    sample: 'clanHall/applications',
    box: 'handSelect',
    isKept: true,
    isSo: async (game) => {
      await game.tapAt(...BESIDE);
      await game.rest();
      return ownClan(game.player).handJoin;
    },
  },
  自動同意: {
    sample: 'apexTeam/applications',
    box: 'handSelect',
    isKept: true,
    again: '申請列表',
    isSo: async (game) => {
      await game.tapAt(...BESIDE);
      await game.rest();
      return !teamOf(game.player)!.handJoin;
    },
  },
  場景音樂: { sample: 'setting/main', box: 'musicChk', isKept: true, isSo: () => !sound.musicMuted },
  遊戲音效: { sample: 'setting/main', box: 'soundChk', isKept: true, isSo: () => !sound.soundMuted },
  兌換提醒: {
    sample: 'towerexchange/reminded',
    box: 'remindBox',
    isSo: () => GameData.featureData.getFeature(TOWER).displayTipNum,
  },
  自動使用雪球: { sample: 'festivalContest/snowMan', box: 'continueBox', isKept: true, isSo: goesOn },
};

it.each(Object.keys(boxes))('%s', async (name) => {
  for (const kind of ['info', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {});
  const { sample: key, box, ground = box, isKept, again, isSo } = boxes[name]!;
  const [sample] = await findSamples([key]);
  const game = await prepareSample(sample);
  const said: [ticked: boolean, isSo: boolean][] = [];
  for (const turns of [false, true, false, true]) {
    if (again && said.length) await game.tapInTurn(again);
    else {
      game.clear();
      await openSample(game, sample);
    }
    if (isKept && said.length) expect(game.find<CheckBox>(box).selected).toBe(said.at(-1)![0]);
    if (turns) await game.tap(ground);
    const { selected } = game.find<CheckBox>(box);
    said.push([selected, !!(await isSo(game))]);
  }
  expect(said.map(([ticked]) => ticked)).toContain(true);
  expect(said.map(([ticked]) => ticked)).toContain(false);
  expect(said.filter(([ticked, so]) => ticked !== so)).toEqual([]);
});
