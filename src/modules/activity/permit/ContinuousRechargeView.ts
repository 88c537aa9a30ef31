import { ActivityHead, ItemView_88_80, ListEntrance, SheetHeight, Sparkles, swing, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skins, skinUrl } from '@/component/layout/skins';
import { gold } from '@/component/layout/tokens';
import { ContinuousRechargeTemplate } from '@/conf/activity/ContinuousRechargeTemplate';
import { Image, Sprite } from '@/engine';
import type { ContinuousRecharge } from '@/model/meta/activity/ContinuousRecharge';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { ContinuousRechargeItemView } from './ContinuousRechargeItemView';
import type layout from './ContinuousRechargeView.layout';

const LIGHTS = { width: 360, height: 240, number: 16, seed: 1010104 };
/** The lantern hangs over the left half of the picture. */
const LANTERN = { x: 250, y: -300, scale: 1.25, degrees: 1.6 };
const ITEM = 88;

export interface ContinuousRechargeView extends Named<typeof layout> {}

/** Awards for paying on several days. The greatest hangs from a lantern. */
export class ContinuousRechargeView extends AbstractFullPopup {
  private readonly lantern = new Sprite();
  private readonly itemView = new ItemView_88_80();
  private readonly caption = new Sprite().size(200, 40);

  override createChildren(): void {
    super.createChildren();
    const head = new ActivityHead({ picture: 'ui/bg/head/continuous_lantern.jpg', title: '連續儲值', mark: '儲' });
    this.headBox.addChild(head).scene.addChildren(Sparkles.shop(LIGHTS).pos(320, -290), this.lantern);
    const { width, height } = skins.hangingLantern;
    const picture = this.lantern.addChild(new Image(skinUrl('hangingLantern'))).scale(LANTERN.scale);
    picture.pos((-width * LANTERN.scale) / 2, 0);
    this.lantern.addChildren(this.itemView, this.caption);
    this.itemView.pos(-ITEM / 2, height * LANTERN.scale);
    this.caption.pos(-this.caption.width / 2, height * LANTERN.scale + ITEM + 4);
    this.lantern.pos(LANTERN.x, LANTERN.y);
    swing(this.lantern, LANTERN.degrees);
    this.awardList.itemRender = ContinuousRechargeItemView;
    new ListEntrance(this.awardList, 'slide');
    this.addChild(new SheetHeight(this.awardList));
  }

  setData(record: ContinuousRecharge): void {
    follow(this, record, this.draw);
    this.draw();
  }

  draw(): void {
    const {
      continuousStage: stage,
      continuousDay: days,
      continuousAwards: taken,
    } = GameData.profile.activityData.continuousRecharge;
    const templates = ContinuousRechargeTemplate.getTemplateByStage(stage);
    const target = templates.find(({ awardItems }) => awardItems.some(({ major }) => major));
    const major = target?.awardItems.findIndex((award) => award.major) ?? -1;
    this.lantern.visible = !!target;
    this.itemView.dataSource = target?.getAwardList()[major] ?? null;
    const title = GameResource.fill('第{0}天大禮', target?.rechargeDay ?? 0);
    writeIn(this.caption, title, { on: 'picture', font: 'title', size: 24, color: gold[100], align: 'center' });
    const sum = GameResource.fill('累計儲值天數可領取獎勵　已儲值<#o>{0}<#n>天', days);
    writeIn(this.sumBox, sum, { font: 'title', size: 26 });
    this.awardList.array = [...templates].sort((a, b) => +taken.includes(a.id) - +taken.includes(b.id) || a.id - b.id);
  }
}
