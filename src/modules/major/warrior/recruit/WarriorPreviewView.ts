import { FormSheet } from '@/component';
import type { Named } from '@/component/layout';
import { drawFragmentBar } from '@/component/warrior/drawFragmentBar';
import { GameConfig } from '@/conf/GameConfig';
import { ItemPath } from '@/model/meta/item/ItemPath';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { AbstractPopup } from '@/view';
import { WarriorPreviewPathRender } from './WarriorPreviewPathRender';
import type layout from './WarriorPreviewView.layout';

/** Left of the button. Sources beyond it are listed behind that. */
const PATH_ROOM = 390;
const BAR_WIDTH = 270;

export interface WarriorPreviewView extends Named<typeof layout> {}

/** A hero in one of his forms, and where his card is to be had. */
export class WarriorPreviewView extends AbstractPopup {
  constructor(readonly form: WarriorFormState) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { form, sourceBox } = this;
    this.sheetBox.addChild(new FormSheet()).setData(form);
    const card = GameConfig.getItemTemplate(form.getCard());
    sourceBox.visible = !!card;
    if (card) this.listSources(card.path);
    else this.height -= sourceBox.height;
    if (!form.actived) drawFragmentBar(this.barView.graphics, { x: 0, y: 0, width: BAR_WIDTH }, form.getFragments());
  }

  private listSources(entries: readonly string[]): void {
    const { pathSp } = this;
    let room = PATH_ROOM;
    for (const path of ItemPath.createList(entries).sort((a, b) => Number(b.available) - Number(a.available))) {
      const line = pathSp.addChild(new WarriorPreviewPathRender(path));
      line.visible = line.width <= room;
      room -= line.width + pathSp.space;
    }
  }
}
