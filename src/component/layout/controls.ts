import type { Button, CheckBox, ComboBox, HSlider, List, ProgressBar, TextArea, TextInput } from '@/engine';
import { node, type Props, type Tree } from './node';
import { skinned } from './picture';
import { type SkinName, skinGrid, skins, skinUrl } from './skins';
import { fontSize, gold, ink, onDark, onPaper, seal } from './tokens';

const writing = { font: 'body', fontSize: fontSize.label, color: onPaper.text, promptColor: onPaper.soft };

/** Room for the thin frame inside a button. */
const FRAME = 16;

/** Vermilion is the next step; a screen has one such button, a row one small one. */
type Kind = 'primary' | 'secondary';
type ButtonProps<Var extends string> = Props<'Button', Var> & { kind?: Kind };

function pressed<const Var extends string>(name: SkinName, off: SkinName, props: Props<'Button', Var>) {
  const [top, right, bottom, left] = skins[name].bleed;
  return node('Button', {
    labelFont: 'title',
    labelColors: '#FFF6E2,#FCF6E8',
    labelPadding: `${top},${right + FRAME},${bottom},${left + FRAME}`,
    disabledSkin: skinUrl(off),
    ...skinned(name, props),
  });
}

export const button = <const Var extends string = never>({
  kind = 'primary',
  ...props
}: ButtonProps<Var>): Tree<Record<Var, Button>> =>
  pressed<Var>(kind === 'primary' ? 'buttonPrimary' : 'buttonSecondary', 'buttonDisabled', {
    width: 220,
    height: 76,
    labelSize: 30,
    ...props,
  });

/** For rows of a list. */
export const smallButton = <const Var extends string = never>({
  kind = 'primary',
  ...props
}: ButtonProps<Var>): Tree<Record<Var, Button>> =>
  pressed<Var>(kind === 'primary' ? 'buttonSmall' : 'buttonSmallSecondary', 'buttonSmallDisabled', {
    width: 116,
    height: 50,
    labelSize: 23,
    ...props,
  });

/** A button that is only a picture. */
export const iconButton = <const Var extends string = never>(
  name: SkinName,
  props: Props<'Button', Var>,
): Tree<Record<Var, Button>> => node('Button', skinned(name, props));

/** Floats over a picture, with its label at its foot. */
export const roundButton = <const Var extends string = never>(props: Props<'Button', Var>): Tree<Record<Var, Button>> =>
  node('Button', {
    width: 80,
    height: 88,
    labelFont: 'title',
    labelSize: 21,
    labelColors: onDark.text,
    labelStroke: 4,
    labelStrokeColor: ink[900],
    labelPadding: '60,-8,0,-8',
    ...props,
  });

/** Stands in a bar at the foot, `right` from its end: a picture of 120 × 96 with room for its name. */
export const barButton = <const Var extends string = never>(props: Props<'Button', Var>): Tree<Record<Var, Button>> =>
  node('Button', {
    y: 9,
    width: 120,
    height: 96,
    labelFont: 'title',
    labelSize: 22,
    labelColors: gold[100],
    labelPadding: '58,0,0,0',
    ...props,
  });

/** Stands at the left end of a bar at the foot. */
export const backButton = <const Var extends string = 'backBtn'>(props: Props<'Button', Var> = {}) =>
  iconButton<Var>('back', { var: 'backBtn' as Var, x: 23, bottom: 11, ...props });

export const checkBox = <const Var extends string = never>(
  props: Props<'CheckBox', Var>,
): Tree<Record<Var, CheckBox>> =>
  node('CheckBox', {
    selectedSkin: skinUrl('checkOn'),
    labelSize: 21,
    labelColors: onPaper.soft,
    ...skinned('check', props),
  });

/** A bar with round ends. `color` is that of its filling. */
export function bar<const Var extends string = never>({
  color = '',
  ...props
}: Props<'ProgressBar', Var> & { color?: '' | 'Green' | 'Red' }): Tree<Record<Var, ProgressBar>> {
  const { height = 26 } = props;
  const size = height < 20 ? 'Small' : '';
  const fill: SkinName = `barFill${size}${color}`;
  return node('ProgressBar', {
    barSkin: skinUrl(fill),
    barGrid: skinGrid(fill),
    labelSize: Math.max(18, Math.min(20, height - 5)),
    // The filling keeps away from the line, which lies outside of the shape.
    padding: 4,
    ...skinned(`barBg${size}`, { height, ...props }),
  });
}

/** A line to write in. Its ground lies outside of the text's own box. */
export function input<const Var extends string = never>({
  x,
  y,
  width = 300,
  height = 50,
  ...props
}: Props<'TextInput', Var>): Tree<Record<Var, TextInput>> {
  return node('Box', { x, y, width, height }, [
    node('Image', skinned('input', { x: 0, y: 0, width, height })),
    node('TextInput', { ...writing, left: 16, right: 16, top: 0, bottom: 0, valign: 'middle', ...props }),
  ]);
}

/** Several lines to write in. */
export function textArea<const Var extends string = never>({
  x,
  y,
  width = 300,
  height = 160,
  ...props
}: Props<'TextArea', Var>): Tree<Record<Var, TextArea>> {
  return node('Box', { x, y, width, height }, [
    node('Image', skinned('input', { x: 0, y: 0, width, height })),
    node('TextArea', { ...writing, left: 16, right: 16, top: 12, bottom: 12, leading: 4, ...props }),
  ]);
}

export const slider = <const Var extends string = never>(props: Props<'HSlider', Var>): Tree<Record<Var, HSlider>> =>
  node('HSlider', {
    skin: skinUrl('sliderBar'),
    sizeGrid: skinGrid('sliderBar'),
    fillSkin: skinUrl('barFillSmall'),
    fillGrid: skinGrid('barFillSmall'),
    barSkin: skinUrl('sliderKnob'),
    height: skins.sliderKnob.height,
    ...props,
  });

/** Shows what is chosen; the others open below it. */
export const comboBox = <const Var extends string = never>(
  props: Props<'ComboBox', Var>,
): Tree<Record<Var, ComboBox>> =>
  node('ComboBox', {
    arrowSkin: skinUrl('comboArrow'),
    listSkin: skinUrl('input'),
    listGrid: skinGrid('input'),
    itemColors: `${onPaper.text},${onPaper.soft},${seal[500]}`,
    ...skinned('input', { height: 50, ...props }),
  });

/** The way in which content scrolls; lists of the kit scroll down unless told otherwise. */
type Scroll = { scroll?: 'x' | 'y' | 'none' };
const scrolling = (scroll: Scroll['scroll']) =>
  scroll === 'x' ? { hScrollBarSkin: '' } : scroll === 'y' ? { vScrollBarSkin: '' } : {};

/** Cells for the entries of an array. The view says which class they are of. */
export const list = <const Var extends string = never>({
  scroll = 'y',
  ...props
}: Props<'List', Var> & Scroll): Tree<Record<Var, List>> => node('List', { ...scrolling(scroll), ...props });

/** A window on content of any kind. */
export const scrollPanel = <const Var extends string = never, const Children extends readonly Tree[] = readonly []>(
  { scroll = 'y', ...props }: Props<'Panel', Var> & Scroll,
  children?: Children,
) => node('Panel', { ...scrolling(scroll), ...props }, children);

/** A text tab: a slip that hangs from a board. The selected one is the page itself. */
export const tab = <const Var extends string = never>(props: Props<'Button', Var>): Tree<Record<Var, Button>> =>
  node('Button', {
    selectedSkin: skinUrl('tabOn'),
    labelFont: 'title',
    labelSize: 26,
    labelColors: `${gold[100]},${gold[100]},${seal[500]}`,
    // The closed slip is lower than the box.
    labelPadding: '6,8,0,8',
    ...skinned('tabOff', { width: 146, height: skins.tabOff.height, ...props }),
  });

/** Text tabs that stand on the page. Their cells are made by the view. */
export const tabBar = <const Var extends string = 'tabList'>(props: Props<'List', Var>): Tree<Record<Var, List>> =>
  node('List', { var: 'tabList' as Var, height: skins.tabOn.height, spaceX: 6, repeatY: 1, ...props });
