import type { Named } from '@/component/layout';
import { type IListRenderer, stamp, View } from '@/engine';
import type layout from './NpcOptionItemView.layout';

/** Something to talk about: a quest, or nothing in particular. */
export interface NpcOption {
  /** The quest; 0: the person just talks. */
  templateId: number;
  name: string;
  icon: string;
}

export interface NpcOptionItemView extends Named<typeof layout> {}

export class NpcOptionItemView extends View implements IListRenderer {
  static readonly SELECT_OPTION = 'SELECT_OPTION';

  constructor() {
    super();
    this.createView('NpcOptionItemView');
    this.on('mousedown', null, () => stamp(this));
  }

  override get dataSource(): NpcOption {
    return super.dataSource;
  }

  override set dataSource(option: NpcOption) {
    super.dataSource = option;
    this.nameLabel.text = option.name;
    this.icon.skin = option.icon;
  }
}
