import { AttrRows, FANFARE, FcView, ResultPopup } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { HouseView } from '../HouseView';
import { mainAttrName, totalOf } from '../stars/gradeLines';

const QUALITY = 5;
const HOUSE = { foot: 300, scale: 0.92 };
const FC = { width: 560, height: 52 };

/** The inn's new house, and what it adds to the business and to the partners. */
export class InnUpgradeStarView extends ResultPopup {
  constructor() {
    super({ frame: 'stage', title: '客棧升星', quality: QUALITY, sound: FANFARE });
  }

  override createChildren(): void {
    super.createChildren();
    const { inn } = GameData.innData;
    const grade = GameConfig.getInnGradeTemplate(inn.grade);
    const totals = totalOf(grade);
    this.figure.addChild(new HouseView(inn.grade)).pos(0, HOUSE.foot).scale(HOUSE.scale);
    this.banner.setData({ name: inn.getGradeName(), color: QUALITY + 1, stars: { lit: inn.getStar() } });

    const [business, partners] = [
      new AttrRows({ width: 620, dark: true, lineHeight: 42 }),
      new AttrRows({ width: 620, dark: true, columns: 2 }),
    ];
    business.setData([
      { name: '銅錢獲取提升', value: `${totals.eatMoneyExtra}%` },
      { name: '評價值獲取提升', value: `${totals.eatExpExtra}%` },
      { name: '單次招財產出增加', value: GameResource.getLongNumber(totals.currency) },
      { name: '吆喝次數恢復間隔縮短', value: `${totals.yaoheCdReduce}%` },
    ]);
    const gains = inn.getWuWeiSumAdvance(inn.grade, 0);
    partners.setData(
      PropertyConstants.WUWEI_PROP_LIST.map((key) => ({
        name: `全體夥伴${mainAttrName(key)}`,
        value: `+${gains[key]}`,
      })),
    );
    const power = new Sprite().size(FC.width, FC.height);
    const fc = power.addChild(new FcView('center'));
    fc.setValue(grade?.getAdditionFc() ?? 0);
    fc.x = FC.width / 2;
    this.stack(power, business, partners);
  }
}
