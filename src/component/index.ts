/** What many screens show. Layouts take their parts from `layout`. */
export { EffectView } from './clip/EffectView';
export { ItemView } from './item/ItemView';
export * from './item/sizes';
export { LayoutButtonBox } from './list/LayoutButtonBox';
export { LayoutView } from './list/LayoutView';
export { type IListOptimization, ListProxy } from './list/ListProxy';
export { BaseTooltip } from './tooltip/BaseTooltip';
export { ItemTooltip } from './tooltip/ItemTooltip';
export { TextTooltip } from './tooltip/TextTooltip';
export { Tooltip } from './tooltip/Tooltip';
export { TooltipBox } from './tooltip/TooltipBox';
export { TooltipProxy } from './tooltip/TooltipProxy';
export { TooltipSprite } from './tooltip/TooltipSprite';
export { TooltipText } from './tooltip/TooltipText';
