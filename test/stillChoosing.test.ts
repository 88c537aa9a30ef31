import { expect, it } from 'vitest';
import { GridCell } from '@/component/grid/GridCell';
import { wearerOf } from '@/component/item/shown';
import { Facade, Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { AncientFinalAwardView } from '@/modules/activity/ancient/AncientFinalAwardView';
import { PetRaceUseBuffView } from '@/modules/activity/festival/race/PetRaceUseBuffView';
import { PartnerPreviewView } from '@/modules/activity/tournament/partner/PartnerPreviewView';
import { MajorSkillInfoEquipView } from '@/modules/major/protagonist/skills/MajorSkillInfoEquipView';
import { MajorSkillInfoView } from '@/modules/major/protagonist/skills/MajorSkillInfoView';
import { holdAnswers } from './holdAnswers';
import type { Game } from './play';
import { findSamples, showSample } from './sample';

type Act = (game: Game) => unknown;

const write = (text: string) => (game: Game) => Object.assign(game.find('hornTextArea'), { text });
const pick = (index: number) => (game: Game) => game.all(AncientFinalAwardView)[0].grid.pick([index]);
const confirm = (name: string) => (game: Game) => game.tap(name);
/** One of the weapons that nobody wears, the best first. */
const spare = (index: number) => (game: Game) => {
  const cells = game.all(GridCell).reverse();
  return game.tap(cells.filter(({ dataSource }) => dataSource?.item && !wearerOf(dataSource.item as Item))[index]!);
};
/** The partner whom the popup shows, or another one. */
const recruit = (isShown: boolean) => (game: Game) => {
  const { partner } = game.all(PartnerPreviewView)[0];
  const one = GameData.apexData.unrecruitedList.find((other) => (other === partner) === isShown)!;
  Facade.getService(ApexService).recruitSure(one);
};
/** The server tells so of the skill that the popup shows, or of another one. */
const learnt = (isShown: boolean) => (game: Game) => {
  const { skill } = game.all(MajorSkillInfoView)[0];
  const one = GameData.majorSkillData.activeSkillList.find(
    (other) => !other.isLearn() && (other === skill) === isShown,
  )!;
  Service.receive(2501, { skillId: one.skillId, level: 1 });
};
const takenOff = (isShown: boolean) => (game: Game) => {
  const { skill } = game.all(MajorSkillInfoEquipView)[0];
  const one = GameData.majorSkillData.activeSkillList.find((other) => other.pos && (other === skill) === isShown)!;
  Service.receive(2504, { skillId: one.skillId });
};
/** The server tells that a skill was cast: the one that the popup is about, or the next one. */
const cast = (step: number) => (game: Game) => Service.receive(44654, game.all(PetRaceUseBuffView)[0].useBuffId + step);

it.each<[sample: string, shows: string, asks: Act[], others: Act[]]>([
  ['clanHall/announcement', 'hornTextArea', [write('早'), confirm('okBtn')], [write('早安')]],
  ['festivalLuck/pad', 'confirmBtn', [confirm('num0'), confirm('confirmBtn')], [confirm('delete')]],
  ['warriorup/choice', 'confirmBtn', [confirm('confirmBtn')], [(game) => game.tapAt(560, 600)]],
  ['ancient/choice', 'affirmBtn', [pick(0), confirm('affirmBtn')], [pick(1)]],
  ['weapon/better', 'replaceBtn', [spare(0), confirm('replaceBtn')], [spare(1)]],
])(
  'closes a popup with its answer, but not when the player has gone on in it: %s',
  async (name, shows, asks, others) => {
    const [sample] = await findSamples([name]);
    for (const more of [[], others]) {
      const game = await showSample(sample);
      const release = holdAnswers();
      for (const act of [...asks, ...more]) await act(game);
      release();
      await game.rest();
      expect(game.shows(shows)).toBe(more.length > 0);
    }
  },
);

it.each<[sample: string, shows: string, own: Act, other: Act]>([
  ['apexPartners/preview', 'pathBtn', recruit(true), recruit(false)],
  ['skills/learn', 'learnBtn', learnt(true), learnt(false)],
  ['skills/worn', 'unequipBtn', takenOff(true), takenOff(false)],
  ['petRace/cast', 'useBtn', cast(0), cast(1)],
])('closes a popup only for what it is about: %s', async (name, shows, own, other) => {
  const game = await showSample((await findSamples([name]))[0]);
  for (const act of [other, own]) {
    await act(game);
    await game.rest();
    expect(game.shows(shows)).toBe(act === other);
  }
});
