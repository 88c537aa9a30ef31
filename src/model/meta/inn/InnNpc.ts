import { GameConfig } from '@/conf/GameConfig';
import { InnPoint, InnRoleType } from '@/conf/inn/InnConstants';
import type { InnTroubleTemplate } from '@/conf/inn/inn';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { DateUtil } from '@/utils/DateUtil';
import { InnRole } from './InnRole';

export const NpcType = { MAZE: 1, MERCHANT: 2, FESTIVAL: 3, TROUBLE: 4, FEAST: 5 } as const;

/** Where each kind stands. A troublemaker brings his own point. */
export const NPC_POINTS: Record<number, number> = {
  [NpcType.MAZE]: InnPoint.MAZE_VISITOR,
  [NpcType.MERCHANT]: InnPoint.MERCHANT,
  [NpcType.FESTIVAL]: InnPoint.FESTIVAL_MERCHANT,
  [NpcType.FEAST]: InnPoint.FEAST_HOST,
};

const NAME_COLOR = { friend: '#FFF799', trouble: '#FF9A8A' };

/** What the server tells of a visitor. */
export interface NpcRecord {
  id: number;
  npcType: number;
  name: string;
  bodyAssets: number;
  refreshTime: number;
  continueTime?: number;
  troubleId?: number;
  troublePoint?: number;
}

/** A visitor: he comes for business of his own, and stays for a while. */
export class InnNpc extends InnRole {
  override pointType: number = InnRoleType.VISITOR;
  npcType = 0;
  /** When he comes, and how long he stays; 0: for good. */
  refreshTime = 0;
  continueTime = 0;
  troubleId = 0;
  troublePoint = 0;
  /** How often he has opened a maze to the player. */
  openNum = 0;
  /** His trouble has been dealt with. He stays a moment longer. */
  solved = false;
  /** He is on his way out. */
  leave = false;

  /** He is here, or on his way in. */
  isAvailable(): boolean {
    return !this.leave && DateUtil.now() >= this.refreshTime && !this.isDue();
  }

  /** His time is over. */
  isDue(): boolean {
    return this.continueTime > 0 && DateUtil.now() >= this.refreshTime + this.continueTime;
  }

  get makesTrouble(): boolean {
    return this.troubleId > 0 && !this.solved && this.isAvailable();
  }

  getTroubleTemplate(): InnTroubleTemplate | null {
    return GameConfig.getInnTroubleTemplate(this.troubleId);
  }

  getPointTemplate(): PvePointTemplate | null {
    const point = this.npcType === NpcType.TROUBLE ? this.troublePoint : NPC_POINTS[this.npcType];
    return GameConfig.getPvePointTemplate(point ?? InnPoint.MERCHANT);
  }

  /** He has come, or come again. What the record leaves out is 0. */
  setRoleData({ continueTime = 0, troubleId = 0, troublePoint = 0, ...record }: NpcRecord): void {
    this.copyFields({ ...record, continueTime, troubleId, troublePoint });
    this.leave = this.solved = false;
    this.bubbleData = null;
    this.colorName = troubleId ? NAME_COLOR.trouble : NAME_COLOR.friend;
    this.dress(record.bodyAssets);
    this.update();
  }

  /** His stay ends so long from now. */
  stayFor(ms: number): void {
    this.continueTime = Math.max(1, DateUtil.now() - this.refreshTime + ms);
  }
}
