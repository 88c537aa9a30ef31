import type { Item } from './Item';

/** A cost that is counted against one item of the bag. */
export class ForgeMaterial {
  constructor(
    public item: Item,
    public needNum: number,
  ) {}
}
