import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { TipsView } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';
import { StringUtil } from '@/utils/StringUtil';
import { AbstractPopup } from '@/view';
import { dressTitle } from '../control/dress';
import { keepDraft } from '../control/keepDraft';
import { limitName } from '../control/limitName';
import { writeIn } from '../control/writeIn';
import { ConsumeView } from '../item/ConsumeView';
import type layout from './NamePopup.layout';

export interface Naming {
  title?: string;
  /** What the old name is called. */
  caption: string;
  oldName: string;
  prompt: string;
  /** In letters, of which a Chinese character takes two. */
  maxWidth?: number;
  /** Null: this time it costs nothing, and the tagged text `free` says so. Without both nothing stands there. */
  price?: ConsumeItem | null;
  free?: string;
  label?: string;
}

/** What the player is told about a name that won't do. */
export interface Complaints {
  empty: string;
  same: string;
  long: string;
}

const COST_ROOM = 62;

export interface NamePopup extends Named<typeof layout> {}

/** Asks for another name. A `NamePopupMediator` drives it. */
export class NamePopup extends AbstractPopup {
  constructor(private readonly naming: Naming) {
    super(true);
  }

  get oldName(): string {
    return this.naming.oldName;
  }

  get price(): ConsumeItem | null {
    return this.naming.price ?? null;
  }

  /** Another name has its price, or is free only this once. */
  get isDear(): boolean {
    return !!(this.price || this.naming.free);
  }

  override createChildren(): void {
    super.createChildren();
    const { txtInput, costBox, naming, price } = this;
    const { title, caption, oldName, prompt, maxWidth, free, label } = naming;
    if (title) dressTitle(this, title);
    if (label) this.renameBtn.label = label;
    const old = `${caption}：<#g>${TextUtil.escape(oldName || '未命名')}<#n>`;
    writeIn(this.oldNameBox, old, { size: 26, color: onPaper.number, align: 'center' });
    txtInput.prompt = prompt;
    txtInput.editable = !ClientConfig.banInput;
    limitName(txtInput, maxWidth);
    keepDraft(txtInput, () => `${caption} ${oldName}`);
    this.cancelBtn.on('click', this, this.onClose);
    if (price) {
      const cost = costBox.addChild(new ConsumeView(TextUtil.colorBrightMap, '', true));
      cost.centerX = cost.centerY = 0;
      cost.setData([price]);
    } else if (free) writeIn(costBox, free, { size: 24, color: onPaper.good, align: 'center' });
    else this.height -= COST_ROOM;
  }

  /** Null for a name that won't do, once the player knows why. */
  readName({ empty, same, long }: Complaints): string | null {
    const { txtInput, naming } = this;
    const { oldName, maxWidth = DataUtil.NAME_WIDTH } = naming;
    const name = txtInput.text.trim();
    if (!name) TipsView.showAlert(empty);
    else if (StringUtil.equal(name, oldName, true)) TipsView.showAlert(same);
    else if (DataUtil.checkStringWidth(name, maxWidth)) return name;
    else {
      TipsView.showAlert(long);
      txtInput.text = DataUtil.fitString(name, maxWidth);
      txtInput.focus = true;
    }
    return null;
  }

  /** What to ask before the name is paid for. */
  questionFor(name: string): string {
    const { price } = this;
    const shown = TextUtil.escape(name);
    if (!price) return GameResource.fill('確認修改為<#o>{0}<#n>嗎？', shown);
    const goods = TextUtil.createItemImageText(price.id);
    return GameResource.fill('確認花費{0}<#c>{1}<#n>修改為<#o>{2}<#n>嗎？', goods, price.num, shown);
  }
}
