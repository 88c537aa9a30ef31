import type { Feature } from './Feature';

/** Opens the detail screen of a hero on one of its tabs. */
export class WarriorInfoContext {
  type = 0;
  equip: any = null;
  soulEquip: any = null;
  replaceSoulEquip: any = null;

  constructor(
    readonly warrior: any,
    readonly feature: Feature | null = null,
  ) {}
}
