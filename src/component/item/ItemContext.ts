import type { ColorMap } from '@/media/TextUtil';

/** How an `ItemViewWithTex` writes an item and its count in a line. */
export class ItemContext {
  fontSize = 22;
  /** Of the ground. 0: as the line needs it. */
  width = 0;
  height = 0;
  /** The ground, and the edges that keep their size when it is stretched. */
  bgTex = '';
  sizeGrid = '';

  /** A picture instead of the item's own small one, and where it stands. */
  iconTex = '';
  iconX = 0;
  iconOnRight = false;
  /** Room between icon and text. */
  textureSpace = 5;

  /** The count: when a cost can be paid or not, and that of what the player has beside what he needs. */
  enoughColor = '';
  notEnoughColor = '';
  hasColor = '';
  nameColor = '';
  /** Rim around all letters. */
  borderColor = '';
  /** Picks the colours that aren't set: for dark ground, or for paper. */
  colorMap: ColorMap | null = null;

  /** Shows "has/needs" for a cost. */
  showNeed = false;
  /** Shows what is needed, however the thing is given. */
  onlyShowNeed = false;
  showName = false;
  /** Pattern for the name: "{0}：". */
  showNameFormat = '{0}';
  /** Another name for the item. */
  name = '';

  /** Pattern for the count. */
  desc = '{0}';
  /** Plain or tagged texts before and behind all else. */
  leftDesc = '';
  rightDesc = '';
  leftColor = '';
  rightColor = '';
  /** Income is told as "+12". */
  inComeForm = false;

  constructor(values: Partial<ItemContext> = {}) {
    Object.assign(this, values);
  }
}
