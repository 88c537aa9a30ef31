export { Box, HBox, VBox } from './Box';
export { Button } from './Button';
export { CheckBox } from './CheckBox';
export { ComboBox } from './ComboBox';
export { Image } from './Image';
export { type IListRenderer, List } from './List';
export {
  addLayouts,
  addNodeType,
  checkLayout,
  findLayout,
  hasLayout,
  type LayoutNode,
  layoutNames,
  nodeTypeNames,
} from './layout';
export type { NodeClass, NodeProps, NodeTypeName } from './nodeTypes';
export { Panel } from './Panel';
export { ProgressBar } from './ProgressBar';
export { ScrollBar } from './ScrollBar';
export { ScrollBox } from './ScrollBox';
export { HSlider, Slider, VSlider } from './Slider';
export { stamp } from './stamp';
export { View } from './View';

import './nodeTypes';

export { parseSides } from './sides';
