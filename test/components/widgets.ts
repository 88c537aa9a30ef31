import {
  ButtonSlideData,
  ButtonSlideTableView,
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  CdContext,
  CdView,
  CommonComboBox,
  CountDownView,
  FeatureWith_128,
  GestureSlidView,
  NumSelectView,
  WarriorView,
} from '@/component';
import { List, Sprite } from '@/engine';
import { UIUtil } from '@/media/UIUtil';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { lay } from './lay';

/** Tabs, counters, and what the player chooses with. */
export function widgets(): Sprite {
  const page = new Sprite();
  const tabs = new ButtonTabDataList([
    new ButtonTabData('全部', 0),
    new ButtonTabData('材料', 1).setTipNum(1),
    new ButtonTabData('丹藥', 2).setTipNum(12),
    new ButtonTabData('很長的分頁名', 3),
  ]);
  tabs.selectByData(0);
  const tabList = new List();
  tabList.itemRender = ButtonTab;
  tabList.repeatY = 1;
  tabList.spaceX = 6;
  tabList.array = tabs.itemList;
  const slide = new ButtonSlideTableView();
  slide.setData(['成員', '仙盟', '全服'].map((name, type) => new ButtonSlideData(name, type)));
  const number = new NumSelectView();
  number.init(99);
  const counter = new CdView(
    new CdContext({
      cd: GameData.profile.getCd(2001),
      desc: '挑戰次數：',
      itemTemplateId: 10300002,
      iconTex: UIUtil.getMiddleItemUrl(10300002),
    }),
  );
  const until = (bg: string) => {
    const view = new CountDownView();
    const end = DateUtil.now() + 200_000_000;
    view.setData(end, '剩餘時間：<#qg>{0}<#n>', GameResource.getFormatTimeDMS, null, bg);
    return view;
  };
  const combo = new CommonComboBox();
  combo.setDataList(new ButtonTabDataList(['全部套裝', '烈火', '寒冰'].map((name, i) => new ButtonTabData(name, i))));
  const features = GameData.featureData.getFeature(5018)?.visibleChildren.slice(0, 3) ?? [];
  const featureTabs = features.map((feature) => Object.assign(new FeatureWith_128(), { dataSource: feature }));
  const swipe = new GestureSlidView();
  swipe.size(300, 110);
  swipe.setData(GameData.warriorData.recruitedList, new WarriorView(), 0, true);
  const foot = lay(page, [[tabList], [slide], [number, counter], featureTabs, [combo, swipe]]);
  page.addChild(until('')).pos(180, foot + 120);
  page.addChild(until('ui/custom/time_gray_bg.png')).pos(540, foot + 120);
  combo.onComboClick();
  return page;
}
