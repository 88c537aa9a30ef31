import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { CommonActivityView } from '../../../shared/CommonActivityView';

const RAID = 5022;

/** Beasts that raid the server: the fight, its quests, packs and exchange. */
export class MonsterView extends CommonActivityView {
  constructor(first: Feature | null = null) {
    super(GameData.featureData.getFeature(RAID), first?.id === RAID ? null : first);
  }
}
