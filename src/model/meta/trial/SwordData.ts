import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import type { Cd } from '@/model/meta/profile/Cd';
import { Updater } from '@/model/meta/Updater';
import { Sword } from './Sword';

/** Sword training. */
export class SwordData extends Updater {
  /** The tab of each kind. */
  static readonly FEATURES: Readonly<Record<number, number>> = { 1: 1005010701, 2: 1005010702 };

  /** The stages of all kinds, in the order in which they open. */
  swordList: Sword[] = [];
  swordMap: Record<number, Sword | undefined> = {};
  /** The last stage passed, by its kind. */
  passedDic: Record<number, number | undefined> = {};

  /** 0 for a feature that is no kind. */
  static typeOf(featureId: number): number {
    return Number(Object.entries(SwordData.FEATURES).find(([, id]) => id === featureId)?.[0] ?? 0);
  }

  init(): void {
    this.swordList = GameConfig.getSheetList('swordTrain', 'id').map(({ id }) => new Sword(id));
    this.swordMap = Object.fromEntries(this.swordList.map((sword) => [sword.templateId, sword]));
  }

  getSwordsByType(type: number): Sword[] {
    return this.swordList.filter((sword) => sword.getTemplate().type === type);
  }

  /** The day's attempts at a kind. */
  getCd(type: number): Cd | null {
    const kind = GameConfig.getSwordTrainTypeTemplate(type);
    return kind && GameData.profile.getCd(kind.cd);
  }

  getAttempts(type: number): number {
    return this.getCd(type)?.getValue() ?? 0;
  }
}
