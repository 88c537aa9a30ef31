import { FormSheet } from '@/component';
import type { Named } from '@/component/layout';
import { PathLinks } from '@/component/path/PathLinks';
import { drawFragmentBar } from '@/component/warrior/drawFragmentBar';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { AbstractPopup } from '@/view';
import type layout from './WarriorPreviewView.layout';

/** Left of the button, which lists all sources. */
const PATH_ROOM = 390;
const BAR_WIDTH = 270;

export interface WarriorPreviewView extends Named<typeof layout> {}

/** A hero in one of his forms, and where his card is to be had. */
export class WarriorPreviewView extends AbstractPopup {
  constructor(readonly form: WarriorFormState) {
    super(true);
  }

  get cardId(): number {
    return this.form.getCard();
  }

  override createChildren(): void {
    super.createChildren();
    const { form, sourceBox } = this;
    this.sheetBox.addChild(new FormSheet()).setData(form);
    const card = GameConfig.getItemTemplate(this.cardId);
    sourceBox.visible = !!card;
    if (card) this.pathSp.addChild(new PathLinks(card, PATH_ROOM));
    else this.height -= sourceBox.height;
    if (form.actived) return;
    for (const id of [form.template.fragment, this.cardId])
      if (id) GameData.itemData.getDefaultItem(id).onUpdate(this, this.drawFragments);
    this.drawFragments();
  }

  private drawFragments(): void {
    const { graphics } = this.barView;
    graphics.clear();
    drawFragmentBar(graphics, { x: 0, y: 0, width: BAR_WIDTH }, this.form.getFragments());
  }
}
