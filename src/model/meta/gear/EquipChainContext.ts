import type { Feature } from '@/model/meta/feature/Feature';
import type { Warrior } from '@/model/meta/warrior/Warrior';

/** The chain skills of a hero's equipment. */
export class EquipChainContext {
  feature: Feature | null = null;

  constructor(readonly warrior: Warrior) {}
}
