/*
 * Shows one piece of soul equipment with its power, attributes, forged skill and set, and offers
 * what can be done with it. The context tells where the piece was tapped and settles which buttons
 * are seen, while its callbacks are run by the mediator. The parts are built once in
 * createChildren. After that draw fills them again whenever the item reports an update or its slot
 * a change of flags.
 */
import { AttrRows, attrLines, FcView, showRedDot, TooltipProxy, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { SoulEquipSuitTemplate } from '@/conf/gear/SoulEquipSuitTemplate';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import { SoulEquipCell } from '@/model/meta/gear/SoulEquipCell';
import type { Item } from '@/model/meta/item/Item';
import { AbstractPopup } from '@/view';
import type layout from './ItemSoulEquipInfoView.layout';
import { SoulItemView } from './SoulItemView';
import { skillText, suitOf } from './souls';
import { SoulEquipWashAttrTipsView } from './tooltips';

/** What can be done with a piece depends on where it was tapped. */
export interface ItemSoulEquipContext {
  /**
   * Hides the buttons to replace and unequip. Without it the button to wear is hidden instead.
   */
  inBag?: boolean;
  /**
   * Like the two below, run after the popup has closed. If it is left out, the button merely
   * closes the popup.
   */
  wear?: () => void;
  replace?: () => void;
  unequip?: () => void;
}

/**
 * Merges with the class of the same name, so that the nodes named by var in the layout are typed
 * members of the view.
 */
export interface ItemSoulEquipInfoView extends Named<typeof layout> {}

/** All about one piece of soul equipment. */
export class ItemSoulEquipInfoView extends AbstractPopup {
  private readonly fcView = new FcView();
  private readonly main = new AttrRows({ width: 520, columns: 2 });
  private readonly second = new AttrRows({ width: 520, columns: 2, lineHeight: 40 });
  private readonly text = TextUtil.createHtmlDivElement(22, true, onPaper.text);

  constructor(
    readonly item: Item,
    readonly context: ItemSoulEquipContext,
  ) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { item, context } = this;
    // Missing for a piece that cannot be forged. The forge and rule buttons depend on it.
    const forge = SoulEquipCell.getForgeTemplate(item);
    this.itemBox.addChild(Object.assign(new SoulItemView(120, 112), { mouseEnabled: false, dataSource: item }));
    this.fcBox.addChild(this.fcView);
    this.mainBox.addChild(this.main);
    this.secondBox.addChild(this.second);
    Object.assign(this.textBox.addChild(this.text).style, { width: this.textBox.width, leading: 8 });
    for (const button of context.inBag ? [this.replaceBtn, this.unequipBtn] : [this.wearBtn]) button.visible = false;
    // The button needs an open feature as well, whereas the rules can be read before that.
    this.forgeBtn.visible = !!forge && GameData.featureData.isFeatureOpen(FeatureId.SOUL_FORGE);
    this.ruleBtn.visible = !!forge;
    new TooltipProxy(this.ruleBtn, forge?.skillList ?? [], SoulEquipWashAttrTipsView);
    // The lock and the attributes come from the item, the red dots from the flags of the slot, so
    // both have to be followed.
    item.onUpdate(this, this.draw);
    this.slot?.onFlagChange(this, this.draw);
    this.draw();
  }

  /** Where a hero wears it. */
  private get slot() {
    // The item's pos is the key of the hero. If no hero or slot is found there, the result is
    // undefined and draw shows no red dots.
    return GameData.warriorData.getWarrior(this.item.pos)?.gear.getSlot(this.item);
  }

  draw(): void {
    const { item, slot } = this;
    const { template } = item;
    // May be missing, and then the piece counts as neither locked nor forged.
    const soul = item.getInstance(SoulEquip);
    const suit = SoulEquipSuitTemplate.getByType(suitOf(item));
    const seconds = attrLines(item.getSoulEquipSecondAttr());
    writeIn(this.nameBox, template.name, { font: 'title', size: 32, color: template.getHexColorInBright() });
    this.fcView.setValue(item.getFc());
    this.lockBtn.label = soul?.locked ? '解鎖' : '鎖定';
    showRedDot(this.forgeBtn, !!slot?.hasFlag(SoulEquipCell.FLAG_FORGE));
    showRedDot(this.replaceBtn, !!slot?.hasFlag(SoulEquipCell.FLAG_WEAR));
    this.main.setData(attrLines(item.getSoulEquipMainAttr()));
    // A piece without random attributes gets one row that says so, rather than an empty space
    // under the heading.
    this.second.setData(seconds.length ? seconds : [{ name: '無隨機屬性', value: '' }]);
    // Tells a piece that is not forged yet from one whose quality rules it out.
    const unforged = SoulEquipCell.getForgeTemplate(item) ? '尚未神鑄' : '該品質的禦魂不能神鑄';
    const lines = [
      '<#c>神鑄屬性<#n>',
      soul?.forge ? skillText(soul.optionSkillId) : `<${onPaper.soft}>${unforged}<#n>`,
      ...(suit ? ['', `<#c>${suit.name}套裝（${SoulEquipSuitTemplate.PIECES}件）<#n>`, skillText(suit.skillId)] : []),
    ];
    // With a set there are five entries: heading, forged skill, an empty one as a gap, name of the
    // set and its skill. Without a set only the first two remain.
    this.text.innerHTML = TextUtil.parse(lines.join('<br>'), null, TextUtil.colorBrightMap);
  }
}
