import {
  AttrRows,
  ItemView_104_96,
  Rays,
  type ResultOptions,
  ResultPopup,
  RoleBonesView,
  StagedResultView,
} from '@/component';
import { onDark } from '@/component/layout/tokens';
import { AwardItem } from '@/conf/item/AwardItem';
import { Facade } from '@/core/mvc';
import { Image, Label, type Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator, GameApp } from '@/view';

const JADE = 10100001;

class PlainMediator extends AbstractPopupMediator {}

/** Opens a popup as a module would. */
export function showPopup<V extends Sprite & { layout(): void }>(view: V): V {
  Facade.registerMediator(new PlainMediator(GameApp.getInstance().popupLayer.addChild(view)));
  view.layout();
  return view;
}

/** What has grown, in any frame. */
export class GrowthResult extends ResultPopup {
  readonly rows: AttrRows;
  readonly cell = new ItemView_104_96();

  constructor(private readonly look: ResultOptions = {}) {
    super({ title: '鍛造成功', ...look });
    this.rows = new AttrRows({ dark: look.frame === 'stage', width: 520 });
  }

  override createChildren(): void {
    super.createChildren();
    this.cell.dataSource = AwardItem.generate([{ id: JADE, num: 20 }])[0];
    this.rows.setData([
      { name: '星級', value: { stars: 2 }, next: { stars: 3 } },
      { name: '攻擊', value: 1280, next: 1460 },
      { name: '生命', value: 24_000, next: 27_600 },
    ]);
    if (this.look.frame !== 'stage') {
      this.stack(this.cell, this.rows);
      return;
    }
    this.figure.addChild(new RoleBonesView()).setData(GameData.warriorData.recruitedList[1].getBodyAssets());
    this.stack(this.rows);
  }
}

const line = (text: string, y: number, more?: Partial<Label>) =>
  Object.assign(new Label(text), { fontSize: 28, color: onDark.text, x: 370, y, ...more });

/** The end of a run through a maze. */
export class RunSummary extends StagedResultView {
  readonly progress = line('', 170, { font: 'title', fontSize: 36, color: onDark.number });
  readonly lines = ['通過層數 3/3', '擊敗妖物 18/20', '開啟寶箱 5/6'].map((text, i) => line(text, 244 + i * 54));
  readonly light = new Rays(440).pos(190, 280);
  readonly grade = Object.assign(new Image('rank/badge/6@2x.png').size(200, 200).pos(190, 280), {
    anchorX: 0.5,
    anchorY: 0.5,
  });
  readonly award = new ItemView_104_96().pos(308, 530);

  constructor(private readonly closing: { tap?: boolean; count?: boolean } = {}) {
    super('探索結束');
  }

  override createChildren(): void {
    super.createChildren();
    this.award.dataSource = AwardItem.generate([{ id: JADE, num: 200 }])[0];
    this.content.addChildren(this.light, this.grade, this.progress, ...this.lines, this.award);
  }

  protected play(): void {
    this.roll(87, (value) => {
      this.progress.text = `探索進度${value}%`;
    });
    this.meanwhile().slideIn(...this.lines);
    this.stamp(this.grade).fadeIn(this.light, this.award).allowClose(this.closing);
  }
}
