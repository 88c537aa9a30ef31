import type { Feature } from './Feature';

/** The chain skills of a hero's equipment. */
export class EquipChainContext {
  feature: Feature | null = null;

  constructor(readonly warrior: any) {}
}
