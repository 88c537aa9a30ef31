// What opens or rises with a level does so exactly from that level on: the client asks when the server grants, and never else.
import { expect, it, vi } from 'vitest';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Furniture } from '@/model/meta/inn/Furniture';
import { Warrior } from '@/model/meta/warrior/Warrior';
import * as services from '@/model/service/services';
import { innOf } from '../world/features/inn/inn';
import { lineupOf, ownWarriors, pushWarrior } from '../world/features/warrior/warriors';
import type { Player } from '../world/game/Player';
import { Refusal } from '../world/game/Refusal';
import { playGame } from '../world/playGame';
import { enrich } from './rough/goods';
import { tryOut } from './tryOut';

const FRAME = 100;
const upTo = (top: number) => Array.from({ length: top }, (_, i) => i + 1);

/** Whose level counts, and how both sides get it. */
interface Grower {
  levels: number[];
  rise(player: Player, level: number): void;
}

const inn: Grower = {
  levels: upTo(12),
  rise(player, level) {
    innOf(player).inn.level = level;
    GameData.innData.inn.level = level;
  },
};
const hero: Grower = { levels: upTo(80), rise: (player, level) => player.changeProfile({ level }) };
const partners: Grower = {
  levels: upTo(80),
  rise(player, level) {
    for (const warrior of ownWarriors(player)) {
      warrior.level = level;
      pushWarrior(player, warrior.templateId);
    }
  },
};

const { innData, trainData, mazeData, formationData, majorSkillData, warriorData } = GameData;

interface Rule {
  grower: Grower;
  /** The switch that leaves nothing missing but the level, for each partner. */
  full?: [group: string, name: string];
  /** What the client offers, of all that there is. */
  all: () => number[];
  isOffered: (id: number) => boolean;
  /** What the server is asked for then. */
  call: string;
  args?: (player: Player, id: number) => unknown[];
}

const idsOf = (map: object) => Object.keys(map).map(Number);

const rules: Record<string, Rule> = {
  'a piece of furniture rises': {
    grower: inn,
    all: () => idsOf(innData.furnitureMap),
    isOffered: (id) => innData.furnitureMap[id].checkUpgrade() === Furniture.UPGRADE_READY,
    call: 'innRO.upgradeFurniture',
  },
  'a piece of furniture is sold': {
    grower: inn,
    all: () => idsOf(innData.furnitureShowMap).filter((id) => !innData.furnitureMap[id]),
    isOffered: (id) =>
      [Furniture.UNLOCK_FREE, Furniture.UNLOCK_PAID].includes(innData.furnitureShowMap[id].checkUnLock()),
    call: 'innRO.unLockFurniture',
  },
  'a dish gets better': {
    grower: inn,
    all: () => idsOf(innData.inn.recipeInfo),
    isOffered: (type) => innData.inn.getInnRecipeByType(type).canUpgrade(),
    call: 'innRO.upgradeRecipe',
  },
  'a room to train in opens': {
    grower: inn,
    all: () => idsOf(trainData.roomMap).filter((id) => !trainData.roomMap[id].unlock),
    isOffered: (id) => trainData.roomMap[id].checkUnlock(),
    call: 'trainRO.openRoom',
  },
  'a maze opens': {
    grower: hero,
    all: () => idsOf(mazeData.mazeMap),
    isOffered: (id) => mazeData.mazeMap[id].checkUnlock(),
    call: 'mazeRO.refreshTheMaze',
    args: (_, id) => [id, 1],
  },
  'a place for a line-up opens': {
    grower: hero,
    all: () => idsOf(formationData.preinstallFormationMap),
    isOffered: (id) => formationData.preinstallFormationMap[id].isOpen,
    call: 'formationRO.savePreinstallFormation',
    args: (player, id) => [id, { [lineupOf(player)[0]]: 1 }],
  },
  'a skill of the hero rises': {
    grower: hero,
    all: () => majorSkillData.skillList.filter((skill) => skill.isLearn()).map(({ skillId }) => skillId),
    isOffered: (id) => majorSkillData.skillList.find(({ skillId }) => skillId === id)!.isMayLearn(),
    call: 'skillRO.upgradeSkill',
    args: (_, id) => [id, false],
  },
  'a partner breaks through': {
    grower: partners,
    full: ['warriorRO', '修煉五項全滿 (夥伴)'],
    all: () => warriorData.recruitedList.map(({ templateId }) => templateId),
    isOffered: (id) => warriorData.getWarrior(id)!.hasFlag(Warrior.FLAG_FOSTER),
    call: 'warriorRO.fosterUpgrade',
  },
  "a partner's talent rises": {
    grower: partners,
    full: ['skillRO', '天賦經驗全滿 (夥伴)'],
    all: () => warriorData.recruitedList.map(({ templateId }) => templateId),
    isOffered: (id) => warriorData.getWarrior(id)!.hasFlag(Warrior.FLAG_TALENT_UPGRADE),
    call: 'skillRO.upgradeTalnet',
  },
};

it.each(Object.keys(rules))('%s from the level on that the server asks for', async (name) => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const { grower, full, all, isOffered, call, args = (_, id) => [id] } = rules[name]!;
  const game = await playGame('player', ...Object.values(services));
  const { player, world } = game;
  world.step(() => enrich(player));
  await game.settle();
  const ids = all();
  for (const id of full ? ids : []) await game.press(...full!, `${id}`).catch(() => {});
  const [object, method] = call.split('.');
  const run = world.remotes.callsOf(object, 'methods').get(method)!;
  const isGranted = (id: number) => {
    const fault = tryOut(world, () => run(player, ...args(player, id)));
    if (fault && !(fault instanceof Refusal)) throw fault;
    return !fault;
  };
  const faults: string[] = [];
  const answers = new Set<boolean>();
  for (const level of grower.levels) {
    world.step(() => grower.rise(player, level));
    await game.settle();
    clock.advance(FRAME);
    for (const id of ids) {
      const isDue = isGranted(id);
      answers.add(isDue);
      if (isOffered(id) !== isDue) faults.push(`${id} at level ${level}: ${isDue ? 'not offered' : 'refused'}`);
    }
  }
  expect({ faults, answers: answers.size }).toEqual({ faults: [], answers: 2 });
});
