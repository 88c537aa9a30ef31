import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { Dispatcher, type IListRenderer, View } from '@/engine';
import type { PveScene } from '@/model/meta/pve/PveScene';
import { follow } from '@/model/meta/Updater';
import type layout from './PvePlaceSceneViewItem.layout';
import { drawPassed } from './PvePlaceViewTab';

const NAME_X = 48;
const PASSED_X = 180;

export interface PvePlaceSceneViewItem extends Named<typeof layout> {}

/** A scene of the place. Its button raises "ENTER_SCENE" with it. */
export class PvePlaceSceneViewItem extends View implements IListRenderer {
  private scene: PveScene | null = null;

  constructor() {
    super();
    this.createView('PvePlaceSceneViewItem');
    this.enterBtn.on('click', this, () => Dispatcher.dispatch(this, 'ENTER_SCENE', this.scene));
  }

  override get dataSource(): PveScene | null {
    return this.scene;
  }

  override set dataSource(scene: PveScene | null) {
    this.scene = scene;
    follow(this, scene, this.drawScene);
    this.drawScene();
  }

  private drawScene(): void {
    const { scene, height } = this;
    const { graphics } = this.textView;
    graphics.clear();
    if (!scene) return;
    graphics.fillText(scene.getTemplate().name, NAME_X, height / 2, {
      font: 'title',
      size: 22,
      color: onPaper.text,
      valign: 'middle',
    });
    if (scene.isPass()) drawPassed(graphics, PASSED_X, height / 2, 0);
  }
}
