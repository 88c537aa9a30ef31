/** What layouts are written with. A change here changes every screen. Only layouts import it, never the client itself. */
export * from './controls';
export * from './frames';
export * from './grounds';
export { type Named, node, type Tree } from './node';
export { skin, skinned } from './picture';
export * from './texts';
export * from './tokens';
