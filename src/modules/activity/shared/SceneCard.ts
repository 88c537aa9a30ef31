import { ListCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import type { PveSceneTemplate } from '@/conf/pve/pve';
import { Dispatcher } from '@/engine';
import type layout from './SceneCard.layout';

export interface SceneCard extends Named<typeof layout> {}

/** A scene where something lies. Its button raises an event with it. */
export abstract class SceneCard extends ListCell<PveSceneTemplate> {
  constructor(pathEvent: string) {
    super();
    this.createView('SceneCard');
    this.pathBtn.clickHandler = () => Dispatcher.dispatch(this, pathEvent, this.dataSource);
  }

  /** What is left there, as a tagged text. */
  protected abstract leftIn(sceneId: number): string;

  protected draw({ id, name }: PveSceneTemplate): void {
    this.picture.skin = `map/view/${id}.jpg`;
    this.nameLabel.text = name;
    writeIn(this.leftBox, this.leftIn(id), { size: 20, color: onPaper.soft, align: 'center' });
  }
}
