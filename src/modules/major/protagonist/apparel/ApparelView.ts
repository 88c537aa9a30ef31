import {
  AttrRows,
  attrLines,
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  Carousel,
  RoleView,
  Showcase,
  type ShowcaseData,
  showRedDot,
  slotsInRow,
  TooltipProxy,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { isSettled } from '@/core/mvc';
import { AssetsUtil } from '@/media/AssetsUtil';
import { Apparel } from '@/model/meta/artifact/Apparel';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import type layout from './ApparelView.layout';
import { ApparelViewItem } from './ApparelViewItem';

const TIP = '已啟動外觀的加成屬性<#g>永久生效<#n><br>是否穿戴中不影響加成效果';

/** He takes up a weapon when the cards have come to rest, not each one that passes. */
const REST_MS = 220;

export interface ApparelView extends Named<typeof layout> {}

/** The protagonist's weapons and clothes: their cards in a row, and the one in the centre in full. */
export class ApparelView extends AbstractFullPopup {
  readonly carousel = new Carousel<Apparel>({
    width: 720,
    height: 256,
    card: ApparelViewItem,
    // The outermost end beside the arrows.
    slots: slotsInRow({ x: 360, y: 130 }, ApparelViewItem.WIDTH, { scales: [0.96, 0.77, 0.57, 0.57], gap: 0, drop: 6 }),
    ring: true,
    hasRedDot: (apparel) => apparel.hasRedDot,
  });
  private readonly types = new ButtonTabDataList([
    new ButtonTabData('仙武', Apparel.WEAPON),
    new ButtonTabData('服飾', Apparel.BODY),
  ]);
  private readonly subTypes = new ButtonTabDataList([
    new ButtonTabData('全部', 0, 112, 62),
    new ButtonTabData('刀劍', 21, 112, 62),
    new ButtonTabData('槍杖', 22, 112, 62),
    new ButtonTabData('筆扇', 23, 112, 62),
  ]);
  private readonly showcase = new Showcase<Apparel>({ describe, scenery: false, offsetType: 'apparel' });
  private readonly attributes = new AttrRows({ width: 620, columns: 2 });
  /** He tries the weapon. */
  private readonly roleView = new RoleView();

  constructor(private readonly target: Apparel | undefined) {
    super();
  }

  /** The look in the centre. */
  get currentApparel(): Apparel {
    return this.carousel.current!;
  }

  override createChildren(): void {
    super.createChildren();
    const { apparelData, itemData, profile } = GameData;
    this.showBox.addChild(this.showcase);
    this.roleBox.addChild(this.roleView);
    this.roleView.setData(Object.assign(profile.getRoleData(), { name: '', title: {} }), true);
    this.tabView.addChild(this.carousel).on('CAROUSEL_CHANGE', this, this.showCentre);
    this.propertyBox.addChild(this.attributes);
    this.tabList.itemRender = this.subTypeList.itemRender = ButtonTab;
    this.tabList.array = this.types.itemList.filter(({ data }) => featureOf(data).open);
    this.subTypeList.array = this.subTypes.itemList;
    new TooltipProxy(this.tipBtn, TIP);
    const features = this.types.itemList.map(({ data }) => featureOf(data));
    for (const data of [profile, ...features, ...Object.values(apparelData.apparelMap)]) {
      data.onUpdate(this, this.refresh);
    }
    itemData.getItemPack(2).onUpdate(this, this.refresh);
    this.setApparel(this.target ?? apparelData.getFirstApparel() ?? profile.getBodyApparel());
  }

  /** Shows all of its type, with it in the centre. */
  setApparel(apparel: Apparel): void {
    this.types.selectByData(apparel.type);
    this.subTypes.selectByData(0);
    this.subTypeList.visible = apparel.type === Apparel.WEAPON;
    this.setList(apparel);
  }

  selectTab(tab: ButtonTabData<number>): void {
    if (this.subTypes.itemList.includes(tab)) this.selectSubType(tab);
    else if (tab !== this.types.selected) this.setApparel(this.getFirstOf(tab.data, 0));
  }

  private selectSubType(tab: ButtonTabData<number>): void {
    const { currentApparel } = this;
    this.subTypes.select(tab);
    const stays = !tab.data || currentApparel.getTemplate()?.subType === tab.data;
    this.setList(stays ? currentApparel : this.getFirstOf(Apparel.WEAPON, tab.data));
  }

  /** What the player should see first: what he could activate, else what he wears, else what he has. */
  private getFirstOf(type: number, subType: number): Apparel {
    const list = sorted(GameData.apparelData.getApparelListBySubType(type, subType));
    return (
      list.findLast((apparel) => apparel.hasFlag(Apparel.FLAG_ACTIVATABLE)) ??
      list.find(({ worn }) => worn) ??
      list.find(({ active }) => active) ??
      list[0]
    );
  }

  private setList(current: Apparel): void {
    const subType = this.subTypes.selected?.data ?? 0;
    const list = sorted(GameData.apparelData.getApparelListBySubType(current.type, subType));
    this.carousel.setData(list, list.indexOf(current));
    this.showCentre();
  }

  private showCentre(): void {
    this.showcase.setData([this.currentApparel]);
    this.draw();
    this.timerOnce(REST_MS, this, this.tryWeapon);
  }

  private refresh(): void {
    this.callLater(this, this.redraw);
  }

  private redraw(): void {
    this.carousel.redraw();
    this.showcase.redraw();
    this.draw();
    this.drawRole();
  }

  private draw(): void {
    const { currentApparel: apparel, changeBtn } = this;
    for (const tab of this.types.itemList) tab.setTipNum(Math.min(1, featureOf(tab.data).displayTipNum));
    const isActivatable = apparel.hasFlag(Apparel.FLAG_ACTIVATABLE);
    const level = { name: '等級', value: apparel.level || '未啟動' };
    const isWorn = isSettled(apparel.worn);
    const isRaised = !!apparel.getNextTemplate();
    const lines = [...(apparel.getTemplate() ? [level] : []), ...attrLines(apparel.getLevelTemplate())];
    this.attributes.setData(lines);
    const note = lines.length ? '' : '尋常裝束，沒有屬性加成';
    writeIn(this.propertyBox, note, { size: 24, color: onPaper.soft, align: 'center' });
    this.activeLightBtn.visible = isRaised;
    this.changeLightBtn.visible = apparel.isLightOpen;
    showRedDot(this.activeLightBtn, apparel.hasFlag(Apparel.FLAG_UPGRADE));
    if (isWorn) changeBtn.label = '使用中';
    else if (apparel.active) changeBtn.label = '穿戴';
    else changeBtn.label = isActivatable ? '啟動' : '獲取';
    changeBtn.disabled = isWorn;
    showRedDot(changeBtn, isActivatable);
  }

  private tryWeapon(): void {
    this.drawRole();
    this.roleView.changeAction('attack', undefined, 'stand');
  }

  private drawRole(): void {
    const { currentApparel: apparel, roleView } = this;
    const { profile } = GameData;
    const weaponAssets = apparel.getAssets(apparel.worn ? profile.weaponLight : 1);
    roleView.visible = apparel.isWeapon;
    Object.assign(roleView.roleData!, { bodyAssets: profile.getBodyAssets(), weaponAssets }).update();
  }
}

const featureOf = (type: number) =>
  GameData.featureData.getFeature(type === Apparel.WEAPON ? FeatureId.WEAPON_LOOKS : FeatureId.BODY_LOOKS);

function sorted(list: Apparel[]): Apparel[] {
  const orderOf = (apparel: Apparel) => apparel.getTemplate()?.order ?? 0;
  const { FLAG_ACTIVATABLE, FLAG_UPGRADE } = Apparel;
  const isFirst = (flag: number, a: Apparel, b: Apparel) => Number(b.hasFlag(flag)) - Number(a.hasFlag(flag));
  return list.sort((a, b) => isFirst(FLAG_ACTIVATABLE, a, b) || isFirst(FLAG_UPGRADE, a, b) || orderOf(a) - orderOf(b));
}

function describe(apparel: Apparel): ShowcaseData {
  const { profile, warriorData } = GameData;
  const assets = apparel.getAssets(apparel.worn ? profile.weaponLight : 1);
  const own = warriorData.getMajorWarrior()?.getBodyAssets() ?? 0;
  const isPicture = apparel.isWeapon && assets;
  const weapon = apparel.isWeapon ? 0 : profile.getWeaponAssets();
  return {
    name: apparel.getName(),
    color: apparel.getTemplate()?.color ?? 1,
    figure: isPicture
      ? { url: AssetsUtil.getWeaponUrl(assets), floats: true, scale: 1.2 }
      : { assets: assets || own, weapon },
  };
}
