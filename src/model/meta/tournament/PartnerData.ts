import type { AwardItem } from '@/conf/item/AwardItem';
import type { PropertyTemplate } from '@/conf/PropertyTemplate';
import { ApexWarrior, type Growth, type PartnerRecord } from './ApexWarrior';
import { TournamentData } from './TournamentData';

/** An activation: what a partner gains besides when one of his values has grown so far. */
export interface Activation extends PropertyTemplate {
  kind: number;
  need: number;
  level: number;
}

export interface Step {
  consume: number;
  /** Above 0: the step is an awakening. */
  awakenStage?: number;
}

/** A tier of the preliminaries, and what it brings. */
export interface Tier {
  id: number;
  name: string;
  /** The least score of the tier. */
  scoreFloor: number;
  awardItems: AwardItem[];
}

/** Whom the player meets next in the preliminaries. */
export interface PreTarget {
  id: number;
  name: string;
  sid: number;
  fc: number;
  score: number;
  /** The figures of his partners, the strongest first. */
  bodies: number[];
}

/** A fight of the preliminaries. */
export interface DuelRecord {
  /** 1: the player has won. */
  result: number;
  /** 8: he was the challenger. */
  type: number;
  targetName: string;
  /** What it has changed in his score. */
  score: number;
}

/** What sets a tournament's partners apart from the other one's. */
export interface PartnerTerms {
  recruitItem: number;
  /** Pays every step of every partner. */
  upgradeItem: number;
  /** Explains the recruiting. */
  rule: number;
  formationType: number;
  /** The ways in which they grow, in the order of their tabs. */
  growths: readonly Growth[];
  /** The features of those tabs. */
  tabs: readonly number[];
  features: { hub: number; recruit: number; chain: number; chainInfo: number; chainSkills: number; chainAttr: number };
  sheets: {
    pool(): readonly { id: number }[];
    partner(id: number): { warriorId: number; cardNum: number } | null;
    level(id: number): (Step & { next: number; level: number }) | null;
    star(templateId: number, star: number): Step | null;
    talent(templateId: number, level: number): Step | null;
    equip(level: number): (Step & { grade: number }) | null;
    /** Null also for a partner without a weapon. */
    weapon(templateId: number, star: number): Step | null;
    activations(): readonly Activation[];
    tiers(): readonly Tier[];
  };
}

/** A tournament for which everybody is lent partners. */
export abstract class PartnerData extends TournamentData {
  /** In the order in which they came. Pages keep this very list. */
  recruitedList: ApexWarrior[] = [];
  unrecruitedList: ApexWarrior[] = [];
  warriorMap: Record<number, ApexWarrior> = {};
  /** Recruiting asks first, until the player has had enough of that. */
  loginRecruitedAlert = true;
  /** The flags to which the open page's red dots belong. */
  showViewTip = 0;

  /** What the player has reached in the preliminaries; rank 0: no place yet. */
  myInfo = { score: 0, rank: 0 };
  /** The newest first. */
  preRecordList: DuelRecord[] = [];
  /** Null: none was found. */
  targetInfo: PreTarget | null = null;

  /** Partner → way to grow → the activation that the player knows of. */
  readonly #known = new WeakMap<ApexWarrior, Partial<Record<Growth, number>>>();

  abstract get terms(): PartnerTerms;

  getWarrior(templateId: number): ApexWarrior | null {
    return this.warriorMap[templateId] ?? null;
  }

  /** Those whom the player has recruited himself. */
  getOwnWarriorList(): ApexWarrior[] {
    return this.recruitedList.filter((partner) => partner.isOwn);
  }

  /** The tier to which a score belongs. */
  getPreScoreTemplate(score: number): Tier {
    const tiers = this.terms.sheets.tiers();
    return tiers.findLast(({ scoreFloor }) => scoreFloor <= score) ?? tiers[0];
  }

  setRecordList(list: DuelRecord[] | null): void {
    this.preRecordList = list ?? [];
  }

  /** Another run: nothing of the last one is left. */
  renew(): void {
    this.myInfo = { score: 0, rank: 0 };
    this.preRecordList = [];
    this.scoreMemberList = [];
    this.targetInfo = null;
    if (this.recruitedList.length) this.setWarriorList([]);
  }

  /** Who has no record waits in the pool. Everybody stays the same object, and in his place: open pages count by it. */
  setWarriorList(records: readonly PartnerRecord[] | null): void {
    const { recruitedList, unrecruitedList, warriorMap } = this;
    for (const { id } of this.terms.sheets.pool()) warriorMap[id] ??= new ApexWarrior(id, this);
    const recruited = (records ?? []).flatMap((record) => {
      const partner = this.getWarrior(record.templateId);
      // The first cell is 0, which the server may leave out.
      partner?.setData({ pos: 0, ...record, recruited: true });
      return partner ?? [];
    });
    const others = Object.values(warriorMap).filter((partner) => !recruited.includes(partner));
    for (const partner of others) partner.dropData();
    const known = recruitedList.filter((partner) => recruited.includes(partner));
    recruitedList.splice(0, recruitedList.length, ...new Set([...known, ...recruited]));
    unrecruitedList.splice(0, unrecruitedList.length, ...others);
    for (const partner of recruited) this.recruitChainTemplateWarrior(partner);
    for (const partner of Object.values(warriorMap)) partner.update();
    this.update();
  }

  /** From the pool to the end of those who are there. */
  recruit(partner: ApexWarrior): void {
    const { recruitedList, unrecruitedList } = this;
    const index = unrecruitedList.indexOf(partner);
    if (index < 0) return;
    unrecruitedList.splice(index, 1);
    recruitedList.push(partner);
    partner.removeFlag(ApexWarrior.FLAG_RECRUITABLE);
  }

  /** Who fights comes first, then the stronger one. */
  onSort(a: ApexWarrior, b: ApexWarrior): number {
    return Number(b.pos >= 0) - Number(a.pos >= 0) || b.getFc() - a.getFc();
  }

  /** The last activation that he has reached in one way, and the one after it. */
  getActivations(kind: Growth, partner: ApexWarrior): { reached: Activation | null; next: Activation | null } {
    const all = this.terms.sheets.activations().filter((one) => one.kind === kind);
    const value = partner.getGrowth(kind);
    return {
      reached: all.findLast(({ need }) => need <= value) ?? null,
      next: all.find(({ need }) => need > value) ?? null,
    };
  }

  getWarriorActivateTemplate(kind: Growth, partner: ApexWarrior): Activation | null {
    return this.getActivations(kind, partner).reached;
  }

  /** Whether he has reached an activation that is news to the player. */
  checkChainWarrior(partner: ApexWarrior, kind: Growth): boolean {
    const known = this.#known.get(partner) ?? {};
    const level = this.getWarriorActivateTemplate(kind, partner)?.level ?? 0;
    const isNew = level > (known[kind] ?? 0);
    this.#known.set(partner, { ...known, [kind]: level });
    return isNew;
  }

  /** What he brings with him is no news. */
  recruitChainTemplateWarrior(partner: ApexWarrior): void {
    for (const kind of this.terms.growths) this.checkChainWarrior(partner, kind);
  }
}
