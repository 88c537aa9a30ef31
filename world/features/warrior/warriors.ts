import type { WarriorRecord } from '@/model/meta/warrior/Warrior';
import type { FormRecord } from '@/model/meta/warrior/WarriorFormState';
import { area } from '../../game/area';
import type { Item } from '../../game/Bag';
import { did } from '../../game/deeds';
import type { Player } from '../../game/Player';
import { needRow, row, rowsOf } from '../../sheets';
import { showChange } from '../social/relations';
import { firstLineup, firstWarriors, PROTAGONIST } from './heroes';

const FC_CHANGED = 1037;
const RECRUITED = 2801;
const WARRIOR_CHANGED = 2802;
const ALL_CHANGED = 2803;
const LINEUP = 2303;

/** Values of attributes by their names. */
export type Attributes = Record<string, number>;

export interface Form {
  star: number;
  starStep: number;
  startAwaken: boolean;
  awakenStage: number;
  awakenLevel: number;
  awakenSkillList: { awakenSkillId: number; level: number }[];
  fullAwaken: boolean;
  gasLevel: number;
  gasStage: number;
}

/** One of the player's heroes. What he wears lies in the bag, with his id as its `pos`. */
export interface Warrior {
  templateId: number;
  level: number;
  exp: number;
  formId: number;
  /** The forms that are unlocked. */
  forms: Record<number, Form>;
  talentLevel: number;
  talentExp: number;
  fosterLevel: number;
  /** Chain of the equipment → the skill chosen there. */
  chainSkills: Record<number, number>;
}

declare module '../../game/deeds' {
  interface Deeds {
    /** The role's fighting capacity has changed. */
    grown(player: Player): void;
  }
}

declare module '../../game/remote' {
  interface Remote {
    /** A feature's share of a hero's attributes. `add` takes any row or record with attributes among its fields. */
    attributes?(
      add: (gain: object | undefined, times?: number) => void,
      player: Player,
      warrior: Warrior,
      formId: number,
    ): void;
    /** What the player is worth beside his heroes. */
    worth?(player: Player): number;
    /** Something about the heroes has changed, and their worth is about to be counted anew. */
    warriorsChanged?(player: Player): void;
    /** A hero begins anew: what else he gives back, as the answer tells it. */
    reborn?(player: Player, warriorId: number): object;
    /** A hero has just joined the player. */
    recruited?(player: Player, warriorId: number): void;
    /** Others fight beside him from now on. */
    linedUp?(player: Player): void;
  }
}

const warriorsOf = area('warriors', (player) => {
  const ids = player.practised ? firstWarriors : [PROTAGONIST];
  const level = player.practised ? player.profile.level : 1;
  return {
    list: ids.map((id, i) => newWarrior(id, id === PROTAGONIST ? level : Math.max(1, level - 4 * i))),
    lineup: player.practised ? firstLineup : ids,
  };
});

export function newForm(id: number): Form {
  const { initStar = 1, awakenSkills = [] } = needRow('warriorForm', id);
  return {
    star: initStar,
    starStep: 0,
    startAwaken: false,
    awakenStage: 0,
    awakenLevel: 0,
    awakenSkillList: awakenSkills.map((awakenSkillId) => ({ awakenSkillId, level: 0 })),
    fullAwaken: false,
    gasLevel: 0,
    gasStage: 0,
  };
}

export function newWarrior(templateId: number, level = 1): Warrior {
  const { initForm = 0 } = needRow('warrior', templateId);
  return {
    templateId,
    level,
    exp: 0,
    formId: initForm,
    forms: { [initForm]: newForm(initForm) },
    talentLevel: 0,
    talentExp: 0,
    fosterLevel: 0,
    chainSkills: {},
  };
}

/** Steps that the entries of the handbook have advanced, by form. */
export const photosOf = area('handbook', (player): Record<number, number> => {
  // One can advance, the others of the lineup wait to be unlocked.
  const [first] = player.practised ? warriorsOf(player).list : [];
  return first ? { [first.formId]: 1 } : {};
});

export const photoRecords = (player: Player) =>
  Object.entries(photosOf(player)).map(([formId, order]) => ({ formId: Number(formId), recruited: true, order }));

/** The heroes that the player has. Ask anew in every call, as for any area. */
export const ownWarriors = (player: Player): Warrior[] => warriorsOf(player).list;

/** One of them; whoever asks for another is refused. */
export const warriorOf = (player: Player, templateId: number): Warrior =>
  ownWarriors(player).find((warrior) => warrior.templateId === templateId) ?? player.refuse('尚未招募該夥伴');

/** A hero joins the player. `show`: the client presents him. */
export function recruit(player: Player, templateId: number, show: boolean) {
  const warrior = newWarrior(templateId);
  ownWarriors(player).push(warrior);
  player.push(RECRUITED, { warrior: recordOf(player, warrior), show });
  for (const follow of player.world.remotes.all('recruited')) follow(player, templateId);
}

export const lineupOf = (player: Player): number[] => warriorsOf(player).lineup;

export function setLineup(player: Player, templateIds: number[]) {
  warriorsOf(player).lineup = templateIds;
  player.push(LINEUP, templateIds);
  for (const follow of player.world.remotes.all('linedUp')) follow(player);
}

/** What a warrior wears. */
export const gearOf = (player: Player, templateId: number): Item[] =>
  player.bag.items.filter((item) => item.pos === templateId);

const attributeNames = rowsOf('warriorFightAttr').map(({ id }) => id!);

/** Adds the attributes that a row of a sheet has. */
function add(sum: Attributes, gain: object = {}, times = 1) {
  for (const name of attributeNames) {
    const value = (gain as Attributes)[name];
    if (value) sum[name] = (sum[name] ?? 0) + value * times;
  }
}

/** What records with attributes among their fields come to together. */
export function sumOf(gains: readonly (object | null | undefined)[]): Attributes {
  const sum: Attributes = {};
  for (const gain of gains) add(sum, gain ?? {});
  for (const name in sum) sum[name] = Math.floor(sum[name]);
  return sum;
}

/** A row's `att` as the attack that counts for the form. */
export const asAttack = (formId: number, gain: { att?: number } = {}): object => ({
  ...gain,
  [needRow('warriorForm', formId).magic ? 'magAtt' : 'phyAtt']: gain.att,
});

/** What a hero has by himself, from his level, his stars and his talent. */
export function ownAttributes(warrior: Warrior, formId: number): Attributes {
  const sum: Attributes = {};
  const template: Record<string, any> = needRow('warriorForm', formId);
  for (const { id = '', fightAttrList = [] } of rowsOf('warriorMainAttr')) {
    const [first, step] = template[id];
    const main = first + step * (warrior.level - 1);
    for (const { fightAttr, effect } of fightAttrList) add(sum, { [fightAttr]: Math.floor(main * effect) });
  }

  const { star, starStep } = warrior.forms[formId] ?? newForm(formId);
  for (let reached = template.initStar; reached < star; reached++) add(sum, row('warriorStar', formId, reached));
  add(sum, row('warriorStar', formId, star), starStep / 11);
  add(sum, asAttack(formId, row('warriorTalent', template.type, warrior.talentLevel)));
  return sum;
}

/** The attributes with which a hero fights in one of his forms, with the share of every feature. */
export function attributesOf(player: Player, warrior: Warrior, formId = warrior.formId): Attributes {
  const sum = ownAttributes(warrior, formId);
  for (const share of player.world.remotes.all('attributes')) {
    share((gain, times) => add(sum, gain, times), player, warrior, formId);
  }
  for (const name in sum) sum[name] = Math.floor(sum[name]);
  return sum;
}

export const fightingCapacity = (attributes: Attributes): number =>
  Math.floor(
    Object.entries(attributes).reduce((fc, [name, value]) => fc + value * row('warriorFightAttr', name)!.fc!, 0),
  );

/** A hero as the client gets him: each form with its own attributes, and those of the form in use once more. */
export function recordOf(player: Player, warrior: Warrior): WarriorRecord & Attributes {
  const { forms, ...own } = warrior;
  const formList = Object.entries(forms).map(([id, { awakenSkillList: awakenSkillVOList, ...form }]): FormRecord => {
    const attributes = attributesOf(player, warrior, Number(id));
    const fc = fightingCapacity(attributes);
    return { templateId: Number(id), actived: true, ...form, awakenSkillVOList, ...attributes, fc };
  });
  return { ...own, ...attributesOf(player, warrior), formList } as WarriorRecord & Attributes;
}

export const warriorRecords = (player: Player) => ownWarriors(player).map((warrior) => recordOf(player, warrior));

/** Tells the client how a hero stands after something about him has changed, and what all of the lineup are worth now. */
export function pushWarrior(player: Player, templateId: number) {
  player.push(WARRIOR_CHANGED, recordOf(player, warriorOf(player, templateId)));
  updateFc(player);
}

/** The same for all heroes, after something that serves each of them. */
export function pushWarriors(player: Player) {
  player.push(ALL_CHANGED, warriorRecords(player));
  updateFc(player);
}

/** The role's fighting capacity is that of its lineup, and whatever else counts. */
export function updateFc(player: Player) {
  for (const follow of player.world.remotes.all('warriorsChanged')) follow(player);
  const lineup = lineupOf(player);
  const others = player.world.remotes.all('worth').reduce((sum, worth) => sum + worth(player), 0);
  const fc = ownWarriors(player)
    .filter(({ templateId }) => lineup.includes(templateId))
    .reduce((sum, warrior) => sum + fightingCapacity(attributesOf(player, warrior)), others);
  if (fc === player.profile.fc) return;
  player.profile.fc = fc;
  player.push(FC_CHANGED, fc);
  showChange(player, 'fc');
  did('grown', player);
}
