import { ItemView } from './ItemView';

/** Cells of the usual sizes: that of the cell, then that of the picture. Lists take them as they are. */
export class ItemView_104_96 extends ItemView {
  constructor(cellSize = 104, contentSize = 96) {
    super(cellSize, contentSize);
  }
}

export class ItemView_88_80 extends ItemView {}

export class ItemView_70_64 extends ItemView {
  constructor(cellSize = 70, contentSize = 64) {
    super(cellSize, contentSize);
  }
}

export class ItemView_40_36 extends ItemView {
  constructor(cellSize = 40, contentSize = 36) {
    super(cellSize, contentSize);
  }
}
