import type { DebugFightFormation, DebugFightWarrior } from '@/model/meta/debug/DebugFightFormation';

type Edits = Pick<DebugFightWarrior, 'templateId' | 'pos' | 'extraAttr' | 'attrRate' | 'morale'>;

/** A side as it goes to the server: who it is, and what a developer can change about it. */
export class DebugSimpleFormation {
  readonly id: number;
  readonly playerId: number;
  readonly attrRate: number;
  readonly qi: number;
  readonly warriorList: Edits[];

  constructor({ id, playerId, attrRate, qi, warriorList }: DebugFightFormation) {
    this.id = id;
    this.playerId = playerId;
    this.attrRate = attrRate;
    this.qi = qi;
    this.warriorList = warriorList.map(({ templateId, pos, extraAttr, attrRate, morale }) => {
      return { templateId, pos, extraAttr, attrRate, morale };
    });
  }
}
