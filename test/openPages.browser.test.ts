// Whoever looks at a page sees what happens meanwhile.
import { expect, it } from 'vitest';
import type { AwardBox } from '@/component/claim/AwardBox';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import type { Sprite } from '@/engine';
import { ElfContext } from '@/model/meta/elf/ElfContext';
import { GameData } from '@/model/meta/GameData';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import { SoulEquipCell } from '@/model/meta/gear/SoulEquipCell';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { CircleActivityCmd, FestivalCmd } from '@/modules/activity/commands';
import { AchieveCmd, ItemPathCmd, ProfilePreviewCmd, TrainFormationCmd } from '@/modules/common/commands';
import { ProfilePreviewView } from '@/modules/common/preview/ProfilePreviewView';
import { CollectionStarCmd, ElfCmd, FarmerCmd, WarriorInfoCmd } from '@/modules/major/commands';
import { YamaBossCmd } from '@/modules/pve/commands';
import { forms, fragmentOf } from '../world/features/warrior/heroes';
import { type Game, play } from './play';

interface News {
  open(game: Game): unknown;
  /** Before the page opens, and while it is open. */
  lacks?(game: Game): unknown;
  comes(game: Game): unknown;
  shows(game: Game): boolean;
}

const festival = (feature: number) => () => FestivalCmd.start(feature);
const hasDot = (name: string) => (game: Game) =>
  game.find<Sprite>(name).children.some((child) => child.name === 'redDot' && child.visible);

const fragmentsOf = (formId: number) => fragmentOf(forms.find(({ id }) => id === formId)!);

const finish = (game: Game, i: number) =>
  game.press('達成任務', `${GameData.questsData.dailyQuestsList[i].templateId}`);

/** What the spirit's page has last said. */
let attack = '';

/** A soul that the protagonist wears and hasn't forged yet. */
const forgeable = () =>
  GameData.warriorData
    .getMajorWarrior()
    .gear.getSoulEquipCellItem()
    .find(({ item }) => item && !item.needInstance(SoulEquip).forge && SoulEquipCell.getForgeTemplate(item))!;
const forging = () => SoulEquipCell.getForgeTemplate(forgeable().item!)!.consumes.map(({ id, num }) => ({ id, num }));

const goods = (feature: number, button: string, ...ids: number[]): News => ({
  open: festival(feature),
  lacks: ({ world, player }) => world.step(() => player.bag.drop(ids)),
  comes: ({ world, player }) => world.step(() => player.bag.give([{ id: ids[0], num: 1 }])),
  shows: hasDot(button),
});
const tries = (feature: number, button: string, id: number): News => ({
  open: festival(feature),
  lacks: ({ world, player }) => world.step(() => player.counter(id).spend(player.counter(id).left)),
  comes: ({ world, player }) => world.step(() => player.counter(id).add(1)),
  shows: hasDot(button),
});

it.each<[string, News]>([
  ['the first firecracker', goods(501819, 'attBtn', 36207001, 36207002, 36207003)],
  ['the first snowball', goods(501808, 'useBtn', 36201011)],
  [
    'what is sought',
    {
      ...goods(0, '', 36201011),
      open: () => ItemPathCmd.start(36201011),
      shows: ({ text }) => text.includes('持有 1'),
    },
  ],
  [
    'what an antique is put together from',
    {
      ...goods(0, '', 120100012),
      open: () => CollectionStarCmd.start(GameData.collectionData.collectionItemMap[70400012]),
      shows: (game) => game.find('barView').label === '1/20',
    },
  ],
  [
    'the fragments of whom the player may favour',
    {
      ...goods(0, '', fragmentsOf(21301)),
      open: async (game) => {
        await game.open(CircleActivityCmd, GameData.featureData.getFeature(3100814));
        await game.tapInTurn('selectBtn');
      },
      shows: ({ text }) => /碎片 1\D/.test(text),
    },
  ],
  [
    'the fragments of who is to train',
    {
      ...goods(0, '', fragmentsOf(21601)),
      open: async (game) => {
        await game.open(TrainFormationCmd, 1003);
        await game.tapInTurn('葉下珠·採藥');
      },
      shows: ({ text }) => text.includes('下一星碎片：1/'),
    },
  ],
  ['another draw from the pools', tries(FeatureId.FESTIVAL_FORTUNE, 'joinBtn', CounterId.FORTUNE_DRAWS)],
  ['another bet on the race', tries(FeatureId.PET_RACE, 'goBtn', CounterId.RACE_GUESSES)],
  [
    'what a soul is forged with',
    {
      open: async (game) => {
        const { warriorData, featureData } = GameData;
        const tab = featureData.getFeature(FeatureId.SOUL_EQUIP);
        await game.open(WarriorInfoCmd, new WarriorInfoContext(warriorData.getMajorWarrior(), tab));
        await game.tapInTurn(`soul${forgeable().pos}`);
      },
      lacks: ({ world, player }) => world.step(() => player.bag.drop(forging().map(({ id }) => id))),
      comes: ({ world, player }) => world.step(() => player.bag.give(forging(), true)),
      shows: hasDot('forgeBtn'),
    },
  ],
  [
    "the player's next level",
    {
      open: (game) => game.open(ProfilePreviewCmd),
      comes: (game) => game.press('主角升級', '1'),
      shows: (game) => game.all(ProfilePreviewView)[0].levelLabel.text === '61級',
    },
  ],
  [
    'what a spirit has of his strength',
    {
      open: (game) => game.open(ElfCmd, new ElfContext(FeatureId.ELF_UPGRADE)),
      comes: (game) => game.press('主角升級', '3'),
      shows({ text }) {
        const before = attack;
        [attack] = /攻擊 \d+～\d+/.exec(text)!;
        return !!before && attack !== before;
      },
    },
  ],
  [
    "a farmer's next level",
    {
      open: (game) => game.open(FarmerCmd, GameData.featureData.getFeature(FeatureId.FARM)),
      comes: (game) => game.press('職業等級', '3 12'),
      shows: ({ text }) => text.includes('農夫等級：12級'),
    },
  ],
  [
    'another quest of the day that is done',
    {
      open: (game) => game.open(AchieveCmd),
      // The first one also lights the dot, with which its entry is drawn anew.
      lacks: async (game) => {
        await game.press('更新每日任務');
        await finish(game, 0);
      },
      comes: (game) => finish(game, 1),
      shows: (game) => game.find('entry800501').doneBar.label.startsWith('2/'),
    },
  ],
  [
    'an award for what the boss has suffered',
    {
      open: (game) => game.open(YamaBossCmd),
      lacks: (game) => game.press('神樹階段', '3'),
      comes: (game) => game.press('首領傷害', '900'),
      shows: hasDot('awardBtn'),
    },
  ],
  [
    'a hidden achievement',
    {
      open: async (game) => {
        await game.open(AchieveCmd);
        await game.tapInTurn('entry180010104', 'hideAwardBg');
      },
      comes: (game) => game.press('達成成就', '18040101'),
      shows: (game) => game.find<AwardBox>('stop4').stop?.state === 'due',
    },
  ],
])('shows %s on the page that is open', async (_, { open, lacks, comes, shows }) => {
  const game = await play();
  for (const step of [lacks, open]) {
    await step?.(game);
    await game.pass(1500);
  }
  const before = shows(game);
  await comes(game);
  await game.pass(1500);
  expect([before, shows(game)]).toEqual([false, true]);
});
