import type { Feature } from './Feature';
import type { Warrior } from './Warrior';

/** The chain skills of a hero's equipment. */
export class EquipChainContext {
  feature: Feature | null = null;

  constructor(readonly warrior: Warrior) {}
}
