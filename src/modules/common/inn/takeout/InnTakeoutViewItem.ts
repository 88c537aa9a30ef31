import { AwardStrip, ListCell, writeIn } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { ActivityId } from '@/conf/activity/ActivityId';
import { CounterId } from '@/conf/profile/CounterId';
import { Button, Dispatcher, drawPicture, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { InnTakeout } from '@/model/meta/inn/InnTakeout';
import { LAST_DELIVERIES } from '@/model/service/common/inn/InnTakeoutService';
import { DateUtil } from '@/utils/DateUtil';
import type { InnTakeoutItem } from './InnTakeoutItem';

const [WIDTH, HEIGHT, HEAD, DISH, CELL] = [680, 116, 84, 56, 70];

/** A line of the order list. Its button raises "E_ACCEPT" with the order. */
export class InnTakeoutViewItem extends ListCell<InnTakeoutItem> {
  private readonly face = this.addChild(new Sprite());
  private readonly nameBox = this.addChild(new Sprite()).pos(122, 16).size(258, 42);
  private readonly descBox = this.addChild(new Sprite()).pos(122, 58).size(258, 40);
  private readonly awards = this.addChild(new AwardStrip(CELL));
  private readonly acceptBtn = this.addChild(new Button(skinUrl('buttonSmall'), '接單'));

  constructor() {
    super();
    const { awards, acceptBtn } = this;
    this.size(WIDTH, HEIGHT);
    awards.pos(390, (HEIGHT - CELL) / 2).width = 150;
    Object.assign(acceptBtn, { labelFont: 'title', labelSize: 23, labelColors: '#FFF6E2' });
    acceptBtn.size(116, 50).pos(WIDTH - 132, (HEIGHT - 50) / 2);
    acceptBtn.clickHandler = () => Dispatcher.dispatch(this, 'E_ACCEPT', this.dataSource?.takeout);
    this.timerLoop(1000, this, this.redraw);
  }

  protected draw({ takeout, showTime }: InnTakeoutItem): void {
    const { graphics, face, nameBox, descBox, awards, acceptBtn } = this;
    graphics.clear();
    TextureUtil.drawSkin(graphics, takeout ? 'row' : 'well', 0, 0, WIDTH, HEIGHT);
    face.graphics.clear();
    awards.visible = acceptBtn.visible = !!takeout;
    acceptBtn.disabled = GameData.activityData.getActivity(ActivityId.INN_TAKEOUT)?.stage === LAST_DELIVERIES;
    acceptBtn.name = takeout ? `accept${takeout.templateId}` : '';
    if (takeout) this.drawOrder(takeout);
    else {
      nameBox.graphics.clear();
      writeIn(descBox, showTime ? waitText() : '空位', { color: onPaper.soft });
    }
  }

  private drawOrder(takeout: InnTakeout): void {
    const { name, desc, items } = takeout.getQuestsTemplate();
    const head = AssetsUtil.getRoleHeadUrl(takeout.getFaceTemplate().assets);
    const dish = AssetsUtil.getInnDishUrl(takeout.getTemplate().dish);
    drawPicture(this.face.graphics, head, 14, 10, HEAD, HEAD);
    drawPicture(this.face.graphics, dish, 64, HEIGHT - DISH - 4, DISH, DISH);
    writeIn(this.nameBox, name, { font: 'title', size: 26 });
    writeIn(this.descBox, desc, { size: 20, color: onPaper.soft });
    this.awards.setAwards(items);
  }
}

function waitText(): string {
  const { innData, profile, activityData } = GameData;
  const activity = activityData.getActivity(ActivityId.INN_TAKEOUT);
  if (!activity?.isRunning()) return '開始營業後才有新的訂單';
  if (activity.stage !== 1) return '今天不再接新的訂單';
  if (profile.getCd(CounterId.TAKEOUT_ORDERS).getValue() <= 0) return '今天的訂單都來過了';
  const left = Math.max(0, innData.takeoutNextTime - DateUtil.now());
  return `下一份訂單：<#g>${DateUtil.formatTime(left, '{mm}:{ss}')}<#n>`;
}
