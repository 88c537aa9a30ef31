import { ListCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type layout from './MazeAltarViewItem.layout';

/** One of the blessings that an altar offers, on the card of its place. */
export interface MazeAltarItem {
  buffId: number;
  url: string;
  mazePointId: number;
}

export interface MazeAltarViewItem extends Named<typeof layout> {}

/** Its button raises "SELECT" with the blessing. */
export class MazeAltarViewItem extends ListCell<MazeAltarItem> {
  constructor() {
    super();
    this.createView('MazeAltarViewItem');
    this.selectBtn.clickHandler = () => Dispatcher.dispatch(this, 'SELECT', this.dataSource);
  }

  protected draw({ buffId, url }: MazeAltarItem): void {
    const { assets, name, desc } = GameConfig.getMazeBuffTemplate(buffId)!;
    this.cardImg.skin = AssetsUtil.getMazeBuffIconUrl(url);
    this.iconImg.skin = AssetsUtil.getMazeBuffIconUrl(assets);
    this.nameLabel.text = name;
    writeIn(this.descBox, desc, { on: 'dark', size: 22, align: 'center', wraps: true });
  }
}
