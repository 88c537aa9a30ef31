import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import type { PartnerRecord } from '@/model/meta/tournament/ApexWarrior';
import { pick, random } from '../../art/draw';
import type { Player } from '../../game/Player';
import { needRow, row, rowsOf } from '../../sheets';
import { type Cells, roomOf } from '../fight/fightLineup';
import {
  type Attributes,
  asAttack,
  fightingCapacity,
  newForm,
  newWarrior,
  ownAttributes,
  sumOf,
} from '../warrior/warriors';
import { TOP_STAR } from './apexPartners';

/** Each star of a weapon adds so much to its attributes. */
const WEAPON_STAR = 0.1;

/** A hero whom a tournament has lent. */
export interface Partner {
  templateId: number;
  /** Who has recruited him. */
  profileId: number;
  pos: number;
  levelTemplateId: number;
  star: number;
  talentLevel: number;
  equipLevel: number;
  weaponStar?: number;
  /** Chain → the skill chosen there. */
  chainSkills: Record<number, number>;
}

export interface PartnerRules {
  /** `<prefix>Warrior`, `<prefix>WarriorLevel` and so on are the tournament's sheets. */
  sheets: 'dragon' | 'apex';
  recruitItem: number;
  upgradeItem: number;
  formationType: number;
  /** Those of the player, or of his whole team. */
  listOf(player: Player): Partner[];
}

export type Raise = 'level' | 'star' | 'talent' | 'equip' | 'weapon';

const CELLS = [0, 1, 2, 4, 6];

const scaled = (gain: object, times: number) =>
  Object.fromEntries(Object.entries(gain).map(([name, value]) => [name, Number(value) * times]));

/** Whom a side that nobody plays was lent, and how far it has raised them: the more it has won, the further. */
export function drawPartners(
  seed: string,
  profileId: number,
  score: number,
  pool: readonly { id: number; form: { color: number } }[],
): Partner[] {
  const r = random(seed);
  const free = [...pool];
  const step = Math.min(10, Math.floor(score / 60));
  return CELLS.slice(0, 3 + Math.min(2, Math.floor(score / 200))).map((pos) => {
    const [{ id: templateId, form }] = free.splice(free.indexOf(pick(r, free)), 1);
    const star = Math.min(TOP_STAR, Math.max(1, form.color - 2) + Math.floor(step / 2));
    const growth = { levelTemplateId: 1 + step, star, talentLevel: step, equipLevel: step };
    return { templateId, profileId, pos, ...growth, chainSkills: {} };
  });
}

/** The partners of a tournament: what they cost, how they grow and where they stand. Who calls tells the clients. */
export class Partners {
  constructor(private readonly rules: PartnerRules) {}

  of(player: Player, templateId: number): Partner {
    const partner = this.rules.listOf(player).find((one) => one.templateId === templateId);
    return partner ?? player.refuse('尚未招募該夥伴');
  }

  records(player: Player): PartnerRecord[] {
    return this.rules.listOf(player).map((partner) => this.record(partner));
  }

  /** A partner as the client gets him: one hero in one form. */
  record(whole: Partner): PartnerRecord {
    const { star, profileId, ...partner } = whole;
    const { formId } = newWarrior(partner.templateId);
    const attributes = this.attributesOf(whole);
    const awakenStage = Math.max(0, star - TOP_STAR);
    const { awakenSkills = [] } = needRow('warriorForm', formId);
    // The second skill comes with the second stage.
    const awakenSkillVOList = awakenSkills.map((awakenSkillId, i) => ({
      awakenSkillId,
      level: Math.max(0, awakenStage - i),
    }));
    const form = {
      templateId: formId,
      actived: true,
      star: Math.min(star, TOP_STAR),
      awakenStage,
      awakenSkillVOList,
      ...attributes,
      fc: fightingCapacity(attributes),
    };
    return {
      ...partner,
      recruited: true,
      formId,
      level: this.levelOf(partner.levelTemplateId),
      formList: [form],
      // Only teams ask who it was.
      ...(this.rules.sheets === 'apex' && { profileId }),
    };
  }

  /** A partner as he fights. */
  fighter(partner: Partner): FightWarriorRecord {
    const { templateId, profileId, levelTemplateId, star, pos } = partner;
    const { formId } = newWarrior(templateId);
    const attributes = this.attributesOf(partner);
    const level = this.levelOf(levelTemplateId);
    const { commonSkillId, finalSkillId } = row('warriorStar', formId, Math.min(star, TOP_STAR)) ?? {};
    return {
      id: templateId,
      templateId,
      formId,
      profileId,
      level,
      star,
      pos,
      fc: fightingCapacity(attributes),
      hp: attributes.hp,
      maxHp: attributes.hp,
      morale: 2,
      skillList: [commonSkillId, finalSkillId].flatMap((skillId) => (skillId ? [{ skillId, level }] : [])),
    };
  }

  /** Whoever is there already can't come again. `free`: nobody pays. */
  recruit(player: Player, templateId: number, free = false): Partner {
    const { sheets, recruitItem, listOf } = this.rules;
    const { cardNum = 0 } = row(`${sheets}Warrior`, templateId) ?? player.refuse('夥伴不存在');
    if (listOf(player).some((one) => one.templateId === templateId)) player.refuse('夥伴已招募');
    if (!free) player.bag.take([{ id: recruitItem, num: cardNum }]);
    const { star } = newForm(newWarrior(templateId).formId);
    const start = { levelTemplateId: 1, star, talentLevel: 0, equipLevel: 0, chainSkills: {} };
    const partner = { templateId, profileId: player.profile.id, pos: -1, ...start };
    listOf(player).push(partner);
    return partner;
  }

  /** Null at the top. */
  costOf(partner: Partner, kind: Raise): number | null {
    const { templateId, levelTemplateId, star, talentLevel, equipLevel, weaponStar = 0 } = partner;
    const { sheets } = this.rules;
    const next = {
      level: () => row(`${sheets}WarriorLevel`, levelTemplateId + 1),
      star: () => row(`${sheets}WarriorStar`, templateId, star + 1),
      talent: () => row(`${sheets}WarriorTalent`, templateId, talentLevel + 1),
      equip: () => row(`${sheets}WarriorEquip`, equipLevel + 1),
      weapon: () => (sheets === 'apex' ? row('apexWarriorWeapon', templateId, weaponStar + 1) : null),
    }[kind]();
    return next?.consume ?? null;
  }

  /** One step further. `free`: nobody pays. */
  raise(player: Player, templateId: number, kind: Raise, free = false): Partner {
    const partner = this.of(player, templateId);
    const consume = this.costOf(partner, kind) ?? player.refuse('已達到最高等級');
    if (kind === 'talent') {
      const { type = 0 } = needRow('warriorForm', newWarrior(templateId).formId);
      const { warriorStarReq = 0 } = row('warriorTalent', type, partner.talentLevel + 1) ?? {};
      if (warriorStarReq > partner.star) player.refuse('夥伴星級不足');
    }
    if (!free) player.bag.take([{ id: this.rules.upgradeItem, num: consume }]);
    if (kind === 'level') partner.levelTemplateId++;
    else if (kind === 'star') partner.star++;
    else if (kind === 'talent') partner.talentLevel++;
    else if (kind === 'equip') partner.equipLevel++;
    else partner.weaponStar = (partner.weaponStar ?? 0) + 1;
    return partner;
  }

  /** As far as it goes. */
  raiseToTop(player: Player, templateId: number): Partner {
    const partner = this.of(player, templateId);
    for (const kind of ['star', 'level', 'talent', 'equip', 'weapon'] as const) {
      while (this.costOf(partner, kind) !== null) this.raise(player, templateId, kind, true);
    }
    return partner;
  }

  reset(player: Player, templateId: number): Partner {
    const partner = this.of(player, templateId);
    const { star } = newForm(newWarrior(templateId).formId);
    return Object.assign(partner, {
      levelTemplateId: 1,
      star,
      talentLevel: 0,
      equipLevel: 0,
      weaponStar: 0,
      chainSkills: {},
    });
  }

  /** Everybody who isn't named leaves the formation. */
  place(player: Player, cells: Cells): void {
    const { open, most } = roomOf(player, this.rules.formationType);
    const taken = Object.values(cells);
    if (taken.length > most || new Set(taken).size < taken.length || !taken.every((cell) => open.includes(cell))) {
      player.refuse('陣容有誤');
    }
    for (const templateId in cells) this.of(player, Number(templateId));
    for (const partner of this.rules.listOf(player)) partner.pos = cells[partner.templateId] ?? -1;
  }

  choose(player: Player, templateId: number, chainId: number, pos: number): Partner {
    const partner = this.of(player, templateId);
    const { grade = 0, skillList = [] } = row('equipChain', chainId) ?? player.refuse('啟靈不存在');
    if (this.gradeOf(partner) < grade) player.refuse('啟靈尚未啟動');
    partner.chainSkills[chainId] = skillList[pos - 1] ?? player.refuse('技能不存在');
    return partner;
  }

  private levelOf = (id: number) => needRow(`${this.rules.sheets}WarriorLevel`, id).level!;
  private gradeOf = ({ equipLevel }: Partner) => needRow(`${this.rules.sheets}WarriorEquip`, equipLevel).grade!;

  /** His own, those of his equipment, and those of the activations that he has reached. */
  private attributesOf(partner: Partner): Attributes {
    const { templateId, levelTemplateId, star, talentLevel, equipLevel, weaponStar = 0 } = partner;
    const hero = newWarrior(templateId);
    const { formId } = hero;
    const level = this.levelOf(levelTemplateId);
    const values = [level, star, talentLevel, equipLevel];
    const grade = this.gradeOf(partner);
    const pieces = rowsOf('item').filter((item) => item.grade === grade && row('equip', item.id!));
    const reached = values.flatMap((value, i) => {
      const ofKind = rowsOf(`${this.rules.sheets}WarriorActivate`).filter(({ kind }) => kind === i + 1);
      return ofKind.findLast(({ need = 0 }) => need <= value) ?? [];
    });
    const ownStar = Math.min(star, TOP_STAR);
    const own = { ...hero, level, talentLevel, forms: { [formId]: { ...newForm(formId), star: ownStar } } };
    const weapon = weaponStar > 0 && rowsOf('weapon').find((one) => one.formId === formId);
    const stage = row('warriorAwakenStage', formId, star - ownStar);
    return sumOf([
      ownAttributes(own, formId),
      scaled(ownAttributes(own, formId), stage?.attrPer ?? 0),
      ...(weapon ? [scaled(weapon, 1 + WEAPON_STAR * (weaponStar - 1))] : []),
      ...pieces.map(({ id }) => row('equip', id!)),
      ...reached.map((gain) => asAttack(formId, gain)),
      // A level within a grade is worth something, too.
      { hp: 50 * equipLevel },
    ]);
  }
}
