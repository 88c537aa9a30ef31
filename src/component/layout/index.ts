/**
 * What layouts are written with; a change here changes every screen. A layout lies beside its view:
 *
 *     // ShopView.layout.ts
 *     export default popupFrame({ title: '商鋪', mark: '市', height: 900 }, [
 *       list({ var: 'goodsList', x: 24, y: 80, width: 624, height: 700 }),
 *       button({ var: 'refreshBtn', label: '刷新', x: 226, y: 800 }),
 *     ]);
 *
 *     // ShopView.ts: the named nodes are members of the view, with their classes
 *     import type layout from './ShopView.layout';
 *     export interface ShopView extends Named<typeof layout> {}
 *
 * Places and sizes are those of the shapes; shadows and lines reach beyond them. Only layouts import the functions: the
 * client reads the trees that the build makes of them.
 */
export * from './activityPage';
export * from './bossPage';
export * from './controls';
export * from './frames';
export * from './grounds';
export { type Named, node, type Tree } from './node';
export { skin, skinned } from './picture';
export * from './texts';
export * from './tokens';
