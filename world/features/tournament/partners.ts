import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import type { PartnerRecord } from '@/model/meta/tournament/ApexWarrior';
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
  /** Chain → the skill chosen there. */
  chainSkills: Record<number, number>;
}

export interface PartnerRules {
  /** `<prefix>Warrior`, `<prefix>WarriorLevel` and so on are the tournament's sheets. */
  sheets: 'dragon';
  recruitItem: number;
  upgradeItem: number;
  formationType: number;
  /** Those of the player, or of his whole team. */
  listOf(player: Player): Partner[];
}

export type Raise = 'level' | 'star' | 'talent' | 'equip';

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
  record({ star, ...partner }: Partner): PartnerRecord {
    const { formId } = newWarrior(partner.templateId);
    const attributes = this.attributesOf({ star, ...partner });
    const form = { templateId: formId, actived: true, star, ...attributes, fc: fightingCapacity(attributes) };
    return { ...partner, recruited: true, formId, level: this.levelOf(partner.levelTemplateId), formList: [form] };
  }

  /** A partner as he fights. */
  fighter(partner: Partner): FightWarriorRecord {
    const { templateId, profileId, levelTemplateId, star, pos } = partner;
    const { formId } = newWarrior(templateId);
    const attributes = this.attributesOf(partner);
    const level = this.levelOf(levelTemplateId);
    const { commonSkillId, finalSkillId } = row('warriorStar', formId, star) ?? {};
    return {
      ...{ id: templateId, templateId, formId, profileId, level, star, pos },
      ...{ fc: fightingCapacity(attributes), hp: attributes.hp, maxHp: attributes.hp, morale: 2 },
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
    else partner.equipLevel++;
    return partner;
  }

  /** As far as it goes. */
  raiseToTop(player: Player, templateId: number): Partner {
    const partner = this.of(player, templateId);
    for (const kind of ['star', 'level', 'talent', 'equip'] as const) {
      while (this.costOf(partner, kind) !== null) this.raise(player, templateId, kind, true);
    }
    return partner;
  }

  reset(player: Player, templateId: number): Partner {
    const partner = this.of(player, templateId);
    const { star } = newForm(newWarrior(templateId).formId);
    return Object.assign(partner, { levelTemplateId: 1, star, talentLevel: 0, equipLevel: 0, chainSkills: {} });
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

  /** Null at the top. */
  private costOf({ templateId, levelTemplateId, star, talentLevel, equipLevel }: Partner, kind: Raise): number | null {
    const { sheets } = this.rules;
    const next = {
      level: () => row(`${sheets}WarriorLevel`, levelTemplateId + 1),
      star: () => row(`${sheets}WarriorStar`, templateId, star + 1),
      talent: () => row(`${sheets}WarriorTalent`, templateId, talentLevel + 1),
      equip: () => row(`${sheets}WarriorEquip`, equipLevel + 1),
    }[kind]();
    return next?.consume ?? null;
  }

  /** His own, those of his equipment, and those of the activations that he has reached. */
  private attributesOf(partner: Partner): Attributes {
    const { templateId, levelTemplateId, star, talentLevel, equipLevel } = partner;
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
    return sumOf([
      ownAttributes({ ...hero, level, talentLevel, forms: { [formId]: { ...newForm(formId), star } } }, formId),
      ...pieces.map(({ id }) => row('equip', id!)),
      ...reached.map((gain) => asAttack(formId, gain)),
      // A level within a grade is worth something, too.
      { hp: 50 * equipLevel },
    ]);
  }
}
