import type { Named } from '@/component/layout';
import { fontSize, onPaper } from '@/component/layout/tokens';
import { TextUtil } from '@/media/TextUtil';
import type { ClanRecord } from '@/model/meta/clan/ClanRecord';
import { AbstractPopup } from '@/view';
import type layout from './ClanHallRecordView.layout';
import { logLine } from './logLine';

const LEADING = 14;

export interface ClanHallRecordView extends Named<typeof layout> {}

/** What has happened in the clan, as it stood when the log was opened. */
export class ClanHallRecordView extends AbstractPopup {
  constructor(private readonly records: readonly ClanRecord[]) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const text = TextUtil.createHtmlDivElement(fontSize.label, true, onPaper.number);
    Object.assign(text.style, { width: this.panel.width, leading: LEADING });
    text.innerHTML = TextUtil.parse(this.records.map(logLine).join('<br>'), null, TextUtil.colorBrightMap);
    this.panel.addChild(text);
  }
}
