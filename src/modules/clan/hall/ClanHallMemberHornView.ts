import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { DataUtil } from '@/utils/DataUtil';
import { AbstractPopup } from '@/view';
import type layout from './ClanHallMemberHornView.layout';

const WIDTH = 200;

export interface ClanHallMemberHornView extends Named<typeof layout> {}

/** Where the announcement is written. */
export class ClanHallMemberHornView extends AbstractPopup {
  /** The tap that puts the keyboard away must not take the text with it. */
  override closeAnyWhere = false;

  constructor(private readonly horn: string) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { hornTextArea } = this;
    hornTextArea.text = this.horn;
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
