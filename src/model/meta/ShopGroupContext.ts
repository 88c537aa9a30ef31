/** Opens a group of shops, on one of them. */
export class ShopGroupContext {
  constructor(
    readonly group: any,
    public shop: any = null,
  ) {}
}
