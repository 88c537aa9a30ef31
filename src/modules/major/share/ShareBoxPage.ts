import { ActivityHead, AwardStrip, hover, Rays, Sparkles, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { ShareBoxTemplate } from '@/conf/favor/ShareBoxTemplate';
import { Ease, Image, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Cd } from '@/model/meta/profile/Cd';
import type { ProfileSimpleData } from '@/model/meta/profile/ProfileSimpleData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './ShareBoxPage.layout';

/** Where the box stands, seen from the left end of the head's foot. */
const BOX = { x: 530, y: -170, size: 300 };
const OPEN_MS = 400;

interface ShareBoxLook {
  /** Of the sheet of boxes: 1 each day, 2 each week. */
  type: number;
  /** So many shares of a period give the main awards. */
  mainShares: number;
  title: string;
  hint: string;
  rest: string;
  /** The pictures of the box: closed, and with "_open" at its end. */
  picture: string;
}

export interface ShareBoxPage extends Named<typeof layout> {}

/** A box that opens whenever the player shares the game. */
export abstract class ShareBoxPage extends AbstractFullPopup {
  private readonly box = Object.assign(new Image(), { anchorX: 0.5, anchorY: 0.5 });
  private readonly mainList = new AwardStrip(104, 'center');
  private readonly otherList = new AwardStrip(88, 'center');
  private cd: Cd | null = null;
  private openCount = 0;

  constructor(private readonly look: ShareBoxLook) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { box, mainBox, otherBox, mainList, otherList } = this;
    const { title, hint } = this.look;
    const head = this.headBox.addChild(new ActivityHead({ picture: 'ui/bg/share_bg.jpg', title, mark: '享', hint }));
    const scene = head.scene.addChild(new Rays(420)).pos(BOX.x, BOX.y);
    head.scene.addChild(box).pos(BOX.x, BOX.y);
    const { size } = BOX;
    head.scene.addChild(
      Sparkles.shop({ x: BOX.x - size / 2, y: BOX.y - size / 2, width: size, height: size, number: 12 }),
    );
    scene.alpha = 0.8;
    hover(box, { x: 0, y: 8, ms: 3600 });
    mainBox.addChild(mainList).width = mainBox.width;
    otherBox.addChild(otherList).width = otherBox.width;
    const mainShares = ConstantTemplate.getIntValue(this.look.mainShares);
    this.mainLabel.text = mainShares > 1 ? `前${mainShares}次可得` : '首次可得';
  }

  /** How many shares still open it. */
  setCd(cd: Cd | null): void {
    this.cd = cd;
    follow(this, cd, this.draw);
    this.draw();
  }

  /** The player's records of what he has shared. Null: none any more. */
  setData(data: ProfileSimpleData | null): void {
    GameData.profile.simpleData.off('SHARE_INFO_UPDATE', this, this.onShared);
    data?.on('SHARE_INFO_UPDATE', this, this.onShared);
    this.openCount = data?.shareBoxOpenCount ?? 0;
    this.draw();
  }

  private onShared(): void {
    const { shareBoxOpenCount: count } = GameData.profile.simpleData;
    if (count > this.openCount) {
      Tween.from(this.box, { scaleX: 1.3, scaleY: 0.8 }, SpeedUtil.transformTime(OPEN_MS), Ease.backOut);
    }
    this.openCount = count;
    this.draw();
  }

  private draw(): void {
    const { cd, look } = this;
    const template = ShareBoxTemplate.getTemplateByLevel(GameData.profile.level, look.type);
    if (!cd || !template) return;
    const left = cd.getValue();
    this.mainList.setAwards(template.awardItems);
    this.otherList.setAwards(template.otherAwards);
    this.restLabel.text = GameResource.fill(look.rest, left, cd.getMax());
    this.box.skin = `${look.picture}${left ? '' : '_open'}.png`;
    this.shareBtn.disabled = !left;
    showRedDot(this.shareBtn, left > 0);
  }
}
