import { COPPER, JADE } from '@/conf/goods';
import { type Goods, type RowOf, sheet } from '../../../game/sheet';

export type SurpriseRow = RowOf<'pveSurprise'> & {
  /** What its last dialogue brings, once a day. */
  dailyAwards?: Goods[];
  /** Whom a follower wants to be led to. */
  leadsTo?: number;
  /** Of one that is read. */
  text?: string;
};

const says = (...ids: number[]) => ids.map((dialogueId) => ({ dialogueId }));

export default sheet<SurpriseRow>(
  [
    {
      id: 100901,
      pointId: 10090041,
      type: 1,
      dialogueList: says(1009004101, 1009004102),
      bubbles: ['水又漲了一指。', '小滿跑哪去了？'],
      dailyAwards: [{ id: COPPER, num: 200 }],
    },
    {
      id: 100902,
      pointId: 10090042,
      type: 1,
      hide: true,
      dialogueList: says(1009004201),
      bubbles: ['此路是我開！'],
      awardItems: [{ id: JADE, num: 20 }],
    },
    {
      id: 100903,
      pointId: 10090043,
      type: 1,
      follow: true,
      leadsTo: 10090041,
      dialogueList: says(1009004301),
      bubbles: ['橋怎麼豎起來了……'],
      awardItems: [{ id: JADE, num: 30 }],
    },
    {
      id: 100904,
      pointId: 10090044,
      type: 3,
      title: '重修水閘記',
      awardItems: [{ id: JADE, num: 10 }],
      text: [
        '閘成於大旱之年。石出磨谷，木出霧渡，役者三百，歷<#o>四十九日<#n>而成。',
        '閘啟則水入磨坊，閘閉則水歸蘆灘。兩地之人爭水三代，至此乃止。',
        '守閘者立約三條：一曰<#o>橋不夜放<#n>，二曰<#o>筏不空渡<#n>，三曰<#o>箱不妄開<#n>。',
        '前兩條是為了過路的人。第三條，是為了箱子裡的那一位。',
        '後之來者，若見石蟾張口，勿投錢。它不找零。',
      ].join('<br><br>'),
    },
  ],
  { pointId: 'pvePoint', leadsTo: 'pvePoint', awardItems: 'item', dailyAwards: 'item' },
);
