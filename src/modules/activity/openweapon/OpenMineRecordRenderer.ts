import { ListCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { OpenMineTypeTemplate } from '@/conf/activity/OpenMineTypeTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { OpenWeaponMineRecord } from '@/model/meta/activity/OpenWeaponMine';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import type layout from './OpenMineRecordRenderer.layout';

export interface OpenMineRecordRenderer extends Named<typeof layout> {}

/** When, where and what the player has dug up. A big find has a button that raises "E_SHARE" with it. */
export class OpenMineRecordRenderer extends ListCell<OpenWeaponMineRecord> {
  constructor() {
    super();
    this.createView('OpenMineRecordRenderer');
    this.shareBtn.clickHandler = () => Dispatcher.dispatch(this, 'E_SHARE', this.dataSource);
  }

  protected draw(record: OpenWeaponMineRecord): void {
    const mine = record.getMine();
    const { type, name, awardItems } = mine?.getTypeTemplate() ?? {};
    this.shareBtn.visible = type === OpenMineTypeTemplate.TYPE_BIG;
    const place = mine && GameConfig.getPveSceneTemplate(mine.getPointTemplate().scene)?.name;
    const award = awardItems?.[0];
    const got = award ? `${TextUtil.createItemImageText(award.id)}<#g>x${award.num}<#n>` : '';
    const text = GameResource.fill(
      '{0}在{1}發現了{2}，獲得{3}',
      ...[...[DateUtil.format(record.pickTime, '{hh}:{mm}:{ss}'), place, name, got]],
    );
    writeIn(this.textBox, mine ? text : '', { size: 22 });
  }
}
