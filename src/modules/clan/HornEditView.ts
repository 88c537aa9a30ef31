import { dressTitle } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { DataUtil } from '@/utils/DataUtil';
import { AbstractPopup } from '@/view';
import type layout from './HornEditView.layout';

const WIDTH = 200;

export interface HornEditView extends Named<typeof layout> {}

/** Where an officer writes to the whole clan. The mediator listens to `okBtn`. */
export class HornEditView extends AbstractPopup {
  /** The tap that puts the keyboard away must not take the text with it. */
  override closeAnyWhere = false;

  constructor(
    readonly oldHorn: string,
    private readonly title = '仙盟公告',
  ) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { hornTextArea } = this;
    dressTitle(this, this.title);
    hornTextArea.text = this.oldHorn;
    hornTextArea.on('input', this, this.drawCount);
    this.cancelBtn.on('click', this, this.onClose);
    this.callLater(this, () => {
      hornTextArea.focus = true;
    });
    this.drawCount();
  }

  private drawCount(): void {
    const width = DataUtil.getStringWidth(this.hornTextArea.text);
    this.countLabel.text = `${width}/${WIDTH}`;
    this.countLabel.color = width > WIDTH ? onPaper.bad : onPaper.soft;
  }
}
