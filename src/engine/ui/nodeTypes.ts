import { Label } from '../text/Label';
import { TextArea } from '../text/TextArea';
import { TextInput } from '../text/TextInput';
import { Box, HBox, VBox } from './Box';
import { Button } from './Button';
import { CheckBox } from './CheckBox';
import { ComboBox } from './ComboBox';
import { Image } from './Image';
import { List } from './List';
import { addNodeType } from './layout';
import { Panel } from './Panel';
import { ProgressBar } from './ProgressBar';
import { HSlider, VSlider } from './Slider';
import { View } from './View';

const place = [
  'name',
  'x',
  'y',
  'width',
  'height',
  'left',
  'right',
  'top',
  'bottom',
  'centerX',
  'centerY',
  'pivotX',
  'pivotY',
  'anchorX',
  'anchorY',
  'scaleX',
  'scaleY',
  'rotation',
  'alpha',
  'visible',
  'disabled',
  'mouseEnabled',
  'mouseThrough',
] as const;
const scroll = ['hScrollBarSkin', 'vScrollBarSkin'] as const;
const picture = ['skin', 'sizeGrid'] as const;
const button = [
  ...picture,
  'selectedSkin',
  'disabledSkin',
  'label',
  'labelFont',
  'labelSize',
  'labelColors',
  'labelAlign',
  'labelStroke',
  'labelStrokeColor',
  'labelPadding',
  'labelBold',
  'strokeColors',
  'stateNum',
  'icon',
  'selected',
  'toggle',
  'pays',
] as const;
const text = [
  'text',
  'font',
  'fontSize',
  'color',
  'bold',
  'stroke',
  'strokeColor',
  'align',
  'valign',
  'leading',
  'wordWrap',
  'padding',
  'overflow',
] as const;
const input = [...text, 'prompt', 'promptColor', 'restrict', 'editable', 'maxChars', 'type'] as const;
const slider = [...picture, 'fillSkin', 'fillGrid', 'barSkin', 'min', 'max', 'tick', 'value', 'showLabel'] as const;

/** What a layout may set on each type of node, besides its place. */
const properties = {
  View: [],
  Sprite: [],
  Box: [],
  HBox: ['space', 'align'],
  VBox: ['space', 'align'],
  Image: [...picture, 'keepsLast'],
  Button: button,
  CheckBox: button,
  Label: text,
  TextInput: input,
  TextArea: input,
  List: [...scroll, 'repeatX', 'repeatY', 'spaceX', 'spaceY', 'margin', 'selectEnable'],
  Panel: [...scroll, 'keepsMiddle'],
  ProgressBar: [...picture, 'barSkin', 'barGrid', 'padding', 'value', 'label', 'labelSize'],
  HSlider: slider,
  VSlider: slider,
  ComboBox: [
    ...picture,
    'labels',
    'selectedIndex',
    'itemSize',
    'itemColors',
    'listSkin',
    'listGrid',
    'arrowSkin',
    'visibleNum',
  ],
} as const;

const classes = {
  View,
  // Sprites of a layout keep their distances from the edges too.
  Sprite: View,
  Box,
  HBox,
  VBox,
  Image,
  Button,
  CheckBox,
  Label,
  TextInput,
  TextArea,
  List,
  Panel,
  ProgressBar,
  HSlider,
  VSlider,
  ComboBox,
};

type Classes = typeof classes;
export type NodeTypeName = keyof Classes;
export type NodeClass<T extends NodeTypeName> = InstanceType<Classes[T]>;
type Property<T extends NodeTypeName> = ((typeof properties)[T] | typeof place)[number];

/** What a layout may set on a node of the type. */
export type NodeProps<T extends NodeTypeName> = {
  [P in Property<T> & keyof NodeClass<T>]?: NodeClass<T>[P];
};

for (const name of Object.keys(classes) as NodeTypeName[]) {
  addNodeType(name, classes[name], [...place, ...properties[name]]);
}
