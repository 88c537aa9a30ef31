/*
 * A list hands each cell one entry; the cell paints itself by the entry's isOn and, on a tap, runs
 * the entry's own pick. The concrete rows differ only in the width they pass up.
 */
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onPaper, paper } from '@/component/layout/tokens';
import { Button, type IListRenderer } from '@/engine';

export interface Pick {
  label: string;
  isOn?: boolean;
  pick(): void;
}

/** A cell of a list whose entries say themselves what a tap does. */
export abstract class PickRow extends Button implements IListRenderer {
  private entry: Pick | null = null;

  constructor(width: number) {
    super();
    this.size(width, 48);
    this.labelSize = 20;
    // The entry is looked up at the tap, so a reused cell acts for the row it holds then.
    this.on('click', this, () => this.entry?.pick());
  }

  override get dataSource(): Pick | null {
    return this.entry;
  }

  override set dataSource(entry: Pick | null) {
    this.entry = entry;
    // An emptied cell keeps its last look, but its tap does nothing, as entry is already null.
    if (!entry) return;
    const skin = entry.isOn ? 'buttonSmall' : 'input';
    this.skin = skinUrl(skin);
    this.sizeGrid = skinGrid(skin) ?? '';
    this.labelColors = entry.isOn ? paper[50] : onPaper.text;
    this.label = entry.label;
  }
}

export class SceneRow extends PickRow {
  constructor() {
    super(180);
  }
}

export class PointRow extends PickRow {
  constructor() {
    super(206);
  }
}
