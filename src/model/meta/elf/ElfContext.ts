import type { Item } from '@/model/meta/item/Item';

/** Opens the spirits' screen on one of its tabs, with one spirit chosen. */
export class ElfContext {
  constructor(
    readonly featureId = 0,
    readonly targetElf: Item | null = null,
  ) {}
}
