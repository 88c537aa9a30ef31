import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { TowerPointTemplate } from '@/conf/trial/trial';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { LastingObjects } from '@/model/meta/LastingObjects';
import { Updater } from '@/model/meta/Updater';
import { TrialTower, type TrialTowerRecord } from './TrialTower';
import { TRIAL_PLACES } from './trialPlaces';

/** The number of the level above which floor may follow floor by itself. */
export const UNLOCK_LEVEL = 4603;

/** What the pages of the trials are painted on. */
const GROUNDS: Record<number, string | undefined> = {
  [FeatureId.ELEMENT_TOWER]: 'element_sky.jpg',
  [FeatureId.GU_TOWER]: 'gu_valley.jpg',
};

/** The trial towers, and the map of all trials. */
export class TrialData extends Updater {
  /** The tower that the screens show. */
  static readonly TOWER = 101;

  trialTowerMap: Record<number, TrialTower> = {};
  /** After a victory the next floor is fought at once. */
  autoStartNext = false;
  /** No notice of a new level waits for the player. */
  canAttack = true;
  readonly #towers = new LastingObjects(TrialTower);

  /** The server may know nothing of a tower that the player hasn't entered. */
  override setData({ towerList }: { towerList: TrialTowerRecord[] }): void {
    this.trialTowerMap = this.#towers.renewAll(GameConfig.getSheetList('tower', 'id'), towerList);
    for (const tower of Object.values(this.trialTowerMap)) tower.update();
  }

  getTrialTower(id: number): TrialTower | null {
    return this.trialTowerMap[id] ?? null;
  }

  getStatus(point: TowerPointTemplate): number {
    const tower = this.getTrialTower(point.tower);
    if (!tower || point.id <= tower.currentPointId) return TowerPointTemplate.PASSED;
    return tower.getNextPointTemplate()?.id === point.id ? TowerPointTemplate.NEXT : TowerPointTemplate.AHEAD;
  }

  groundOf(featureId: number): string {
    const sky = `tower_sky_${this.getTrialTower(TrialData.TOWER)?.getShownLevel().level ?? 1}.jpg`;
    return AssetsUtil.getUIBgUrl(GROUNDS[featureId] ?? sky);
  }

  /** A tower has a floor left to fight, on a level that is open, and the player has a challenge left. */
  attackable(): boolean {
    const isReady = (tower: TrialTower) =>
      tower.getNextPointTemplate() && GameData.globalInfo.getWaitTime(tower.getLevelTemplate().openDayLimit) <= 0;
    return (
      GameData.profile.getCd(CounterId.TRIAL_TOWER).getValue() > 0 && Object.values(this.trialTowerMap).some(isReady)
    );
  }

  /** The tower's produce of today hasn't been taken. */
  get isProduceDue(): boolean {
    const cd = GameData.profile.getCd(CounterId.TOWER_PRODUCE);
    return cd.getValue() > 0 && !cd.getBuyCount();
  }

  /** All that have a place on the map, open or not. */
  get placeFeatures(): Feature[] {
    return Object.keys(TRIAL_PLACES).map((id) => GameData.featureData.getFeature(Number(id)));
  }

  /** The arena between the servers takes the other one's place once the player has the heroes for it. */
  get hiddenArena(): number {
    const { formationData, featureData } = GameData;
    const isReady =
      !formationData.isAreaArenaFormationWarriorNumLimit() && featureData.isFeatureOpen(FeatureId.AREA_ARENA);
    return isReady ? FeatureId.ARENA : FeatureId.AREA_ARENA;
  }

  /** The red dots of the open places of a tab. */
  getFeatureListByTrialType(type: number): number {
    return this.placeFeatures
      .filter(({ id, open }) => open && TRIAL_PLACES[id]?.type === type)
      .reduce((sum, { displayTipNum, selfTipNum }) => sum + displayTipNum + selfTipNum, 0);
  }
}
