import type { TowerPointTemplate } from '@/conf/trial/trial';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { TRIAL_PLACES } from './trialPlaces';

export interface TrialTower {
  getNextPointTemplate(): TowerPointTemplate | null;
}

/** The trial towers, and the map of all trials. */
export class TrialData extends Updater {
  trialTowerMap: Record<number, TrialTower | undefined> = {};
  autoStartNext = false;

  getTrialTower(id: number): TrialTower | null {
    return this.trialTowerMap[id] ?? null;
  }

  /** A tower has a floor left to fight. */
  attackable(): boolean {
    return Object.values(this.trialTowerMap).some((tower) => tower?.getNextPointTemplate());
  }

  /** All that have a place on the map, open or not. */
  get placeFeatures(): Feature[] {
    return Object.keys(TRIAL_PLACES).map((id) => GameData.featureData.getFeature(Number(id)));
  }

  /** The red dots of the open places of a tab. */
  getFeatureListByTrialType(type: number): number {
    return this.placeFeatures
      .filter(({ id, open }) => open && TRIAL_PLACES[id]?.type === type)
      .reduce((sum, { displayTipNum, selfTipNum }) => sum + displayTipNum + selfTipNum, 0);
  }
}
