import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { ResonateLevelTemplate } from '@/conf/warrior/warrior';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Updater } from '@/model/meta/Updater';
import { type ResonateRecord, ResonateState } from './ResonateState';

/** The level of the resonance, and the resonances of the elements that it unlocks. */
export class ResonateData extends Updater {
  static readonly TIP_LEVEL = 1;
  static readonly TIP_FORMATION = 2;

  /** In the order in which they are unlocked. */
  resonateList: ResonateState[] = [];
  /** What waits there: a level that can be paid, and the number of resonances with places to fill. */
  resonateTip: Record<number, number> = {};
  /** When the player asked for a level whose popup he hasn't closed yet, in ms. */
  lastOperateTime = 0;

  getResonateByType(type: number): ResonateState | null {
    return this.resonateList.find((resonate) => resonate.type === type) ?? null;
  }

  getLevelTemplate(): ResonateLevelTemplate | null {
    return GameConfig.getResonateLevelTemplate(GameData.profile.commonData.getResonateLevel());
  }

  /** What the next level costs; null at the top. */
  getUpgradeCosts(): ResonateLevelTemplate['consumeList'] | null {
    const template = this.getLevelTemplate();
    return template && GameConfig.getResonateLevelTemplate(template.level + 1) ? template.consumeList : null;
  }

  canUpgrade(): boolean {
    const costs = this.getUpgradeCosts();
    return !!costs && GameUtil.checkItemConsumeList(costs);
  }

  /** The player can go there, and has something of that kind to do. */
  isWaiting(tip: number): boolean {
    return GameData.featureData.isFeatureOpen(FeatureId.RESONANCE) && this.resonateTip[tip] > 0;
  }

  override setData({ resonateList = [] }: { resonateList: ResonateRecord[] }): void {
    const types = new Set(GameConfig.getSheetList('resonate', 'level').map(({ type }) => type));
    this.resonateList = [...types].map((type) => {
      const resonate = this.getResonateByType(type) ?? new ResonateState(type);
      resonate.setData(resonateList.find((record) => record.type === type) ?? { type, formationPos: [] });
      return resonate;
    });
  }
}
