import { PROPS } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import { stages } from '../revelStages';

const [GROW, GATHER] = [1, 2];

type Way = Pick<RowOf<'revelUpgrade'>, 'pathType' | 'name' | 'desc'>;

const ways: Record<string, Way> = {
  talent: { pathType: 'talent', name: '提升天賦', desc: '天賦每升一級，全體屬性都會提高' },
  elf: { pathType: 'elf', name: '升級禦靈', desc: '禦靈越強，佈陣時的加成越高' },
  foster: { pathType: 'foster', name: '修煉', desc: '讓夥伴的各項修為更進一層' },
  gear: { pathType: 'gear', name: '強化裝備', desc: '強化穿戴中的裝備' },
  partner: { pathType: 'partner', name: '夥伴升級', desc: '等級是一切養成的根基' },
  summon: { pathType: 'warriorLottery', name: '召喚夥伴', desc: '新的夥伴與碎片都在這裡' },
};
const growth: Way[] = [ways.talent, ways.elf, ways.foster, ways.gear, ways.partner, ways.partner, ways.summon];

/** The stage's own line of growth first, then another that helps, then where its goods come from. */
export default sheet<RowOf<'revelUpgrade'>>(
  [
    ...stages.flatMap(({ id: revel }, i) => [
      { id: revel * 10 + 1, revel, type: GROW, ...growth[i] },
      { id: revel * 10 + 2, revel, type: GROW, ...(growth[i] === ways.partner ? ways.gear : ways.partner) },
      { id: revel * 10 + 3, revel, type: GATHER, pathType: 'arena', name: '競技場', desc: '勝者可得武鬥令與銅錢' },
      {
        id: revel * 10 + 4,
        revel,
        type: GATHER,
        pathType: 'apex',
        name: '三才縱橫',
        desc: '跨服爭鋒，名次越高，所得越多',
      },
    ]),
    // Such a way tells the shop by its own number, which shelf is meant.
    {
      id: PROPS,
      revel: 1004,
      type: GATHER,
      pathType: 'strengthenBuy',
      name: '購買強化材料',
      desc: '雜貨鋪每日都有新貨',
    },
  ],
  { revel: 'revel', type: 'revelUpgradeType', pathType: 'questsPath' },
);
