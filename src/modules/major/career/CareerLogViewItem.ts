import { ListCell, writeIn } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import type { Named } from '@/component/layout';
import { type SkinName, skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { TextUtil } from '@/media/TextUtil';
import type { RecordLog } from '@/model/meta/career/CareerInfo';
import { GameResource } from '@/utils/GameResource';
import type layout from './CareerLogViewItem.layout';
import type { CareerLook } from './careerLook';

export interface CareerLogViewItem extends Named<typeof layout> {}

/** Who has taken the largest of a kind, and whom he has beaten. */
export class CareerLogViewItem extends ListCell<RecordLog> {
  constructor(
    private readonly look: CareerLook<any, any>,
    private readonly readUntil: number,
  ) {
    super();
    this.createView('CareerLogViewItem');
  }

  protected draw(entry: RecordLog): void {
    const { log } = this.look;
    const kind = log.kind(entry.templateId);
    if (!kind) return;
    const green = (text: string | number) => `<#g>${TextUtil.escape(String(text))}<#n>`;
    const name = `<${ColorTemplate.getHexColorInBright(kind.color)}>${kind.name}<#n>`;
    const record = green(`${log.record(entry)}${log.unit}`);
    this.photoImg.skin = log.photo(kind);
    this.frameImg.skin = skinUrl(`cardFrame${qualityIndex(kind.color)}` as SkinName);
    this.newImg.visible = entry.logTime > this.readUntil;
    writeIn(this.textBox, GameResource.fill(log.text, green(entry.profileName), record, name), { size: 22 });
    const { lastProfileName: holder = '' } = entry;
    const last = holder && log.lastRecord(entry);
    const beaten = '（上一記錄：<#g>{0}/{1}<#n>{2}）';
    const text = last ? GameResource.fill(beaten, TextUtil.escape(holder), last, log.unit) : '';
    writeIn(this.lastBox, text, { size: 20, color: onPaper.soft });
  }
}
