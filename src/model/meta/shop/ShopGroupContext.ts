import type { Shop } from './Shop';
import type { ShopGroup } from './ShopGroup';

/** Opens a group of shops, on one of them. */
export class ShopGroupContext {
  constructor(
    readonly group: ShopGroup,
    public shop: Shop | null = null,
  ) {}
}
