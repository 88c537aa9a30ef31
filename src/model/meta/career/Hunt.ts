import type { HuntBowTemplate, PreyCategoryTemplate } from '@/conf/career/career';
import type { PreyTemplate } from '@/conf/career/PreyTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';

/** A demon on the field, as the server sends it. */
export interface PreyRecord {
  id: number;
  templateId: number;
  hp: number;
  /** In years. */
  age: number;
}

/** An arrow that has left the bow. */
export interface ArrowRecord {
  id: number;
  /** The bow. */
  templateId: number;
}

/** A demon on the field. */
export class HuntPrey extends Updater {
  readonly id: number;
  readonly templateId: number;
  readonly age: number;
  /** What it came with. */
  readonly maxHp: number;
  hp: number;

  constructor({ id, templateId, hp, age }: PreyRecord) {
    super();
    this.id = id;
    this.templateId = templateId;
    this.age = age;
    this.hp = this.maxHp = hp;
  }

  getTemplate(): PreyTemplate {
    return GameConfig.getPreyTemplate(this.templateId)!;
  }

  setHp(hp: number): void {
    this.hp = hp;
    this.event('E_HP_UPDATE');
  }
}

/** An arrow in flight. */
export class HuntArrow {
  readonly id: number;
  readonly templateId: number;

  constructor(
    { id, templateId }: ArrowRecord,
    readonly spread = 0,
  ) {
    this.id = id;
    this.templateId = templateId;
  }

  /** By how many degrees an arrow leaves beside the aim, when one shot looses so many. */
  static getSpread(index: number, count: number): number {
    return (index - (count - 1) / 2) * 15;
  }

  getTemplate(): HuntBowTemplate {
    return GameConfig.getHuntBowTemplate(this.templateId)!;
  }
}

/** How many of one kind this hunt has brought. */
export class HuntPreyCategoryInfo extends Updater {
  constructor(
    readonly templateId: number,
    public num = 0,
  ) {
    super();
  }

  getTemplate(): PreyCategoryTemplate {
    return GameConfig.getPreyCategoryTemplate(this.templateId)!;
  }
}
