import type { Named } from '@/component/layout';
import { AbstractPopup } from '@/view';
import { ElfField } from './ElfField';
import type layout from './ElfFormationPopupView.layout';

export interface ElfFormationPopupView extends Named<typeof layout> {}

/** The field of the spirits over another screen. */
export class ElfFormationPopupView extends AbstractPopup {
  readonly field = new ElfField();

  /** `showPath`: it offers the way to more spirits. */
  constructor(private readonly showPath = false) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.fieldBox.addChild(this.field);
    this.pathBtn.visible = this.showPath;
    if (!this.showPath) this.affirmBtn.centerX = 0;
    this.affirmBtn.on('click', this, this.onClose);
  }
}
