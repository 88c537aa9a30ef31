import { AttrRows, attrLines, dressNote, ExpBar, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { NOTHING_HERE } from '../souls';
import { SoulAltarPage } from './SoulAltarPage';
import { SoulEquipConsumeItem } from './SoulEquipConsumeItem';
import type layout from './SoulEquipStrengthenView.layout';
import { SoulFeed } from './SoulFeed';

const WIDTH = 620;

export interface SoulEquipStrengthenView extends Named<typeof layout> {}

/** Feeds materials and other pieces to one. The bar runs ahead to where the choice would bring it. */
export class SoulEquipStrengthenView extends SoulAltarPage {
  readonly feed = new SoulFeed(this.soulEquip);
  readonly bar = new ExpBar({
    need: (level) => this.feed.needOf(level),
    width: WIDTH,
    label: '等級 {0}',
    levelMs: 500,
  });
  private readonly main = new AttrRows({ width: WIDTH, columns: 2 });
  private readonly second = new AttrRows({ width: WIDTH, columns: 2 });

  constructor(item: Item) {
    super(item, 'SoulEquipStrengthenView');
    this.barBox.addChild(this.bar);
    this.attrBox.addChild(this.main);
    this.secondBox.addChild(this.second);
    this.consumeList.itemRender = SoulEquipConsumeItem;
    dressNote(this, NOTHING_HERE);
    writeIn(this.spareText, '勾選則<#o>橙色<#n>及以上禦魂不作為強化材料');
    this.draw();
  }

  draw(): void {
    const { feed, soulEquip } = this;
    feed.rebuild();
    this.consumeList.array = feed.consumeArr;
    this.nothingView.visible = !feed.consumeArr.length;
    this.selectBox.selected = !GameData.profile.simpleData.soulSelect;
    this.fillBtn.gray = !feed.consumeArr.length;
    this.fillBtn.disabled = this.strengthenBtn.disabled = !feed.needOf(soulEquip.strengthenLevel);
    this.drawCountBar();
  }

  /** Shows where the choice leads. */
  drawCountBar(): void {
    const { bar, soulEquip } = this;
    const { level, exp } = this.feed.target;
    const [now, then] = [soulEquip.getMainAttributes(), soulEquip.getMainAttributes(level)];
    const gains = Object.keys(now).map((key) => then[key] - now[key]);
    const seconds = attrLines(soulEquip.secondAttMap);
    this.main.setData(attrLines(now).map((line, i) => ({ ...line, gain: gains[i] })));
    this.second.setData(seconds.length ? seconds : [{ name: '無隨機屬性', value: '' }]);
    bar.showReal(soulEquip.strengthenLevel, soulEquip.strengthenExp);
    bar.runTo(level, exp);
  }
}
