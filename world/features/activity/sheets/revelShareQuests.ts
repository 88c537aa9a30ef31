import { type RowOf, sheet } from '../../../game/sheet';

const goal = (id: number, needNum: number, needFc: number, jade: number): RowOf<'revelShareQuests'> => ({
  id,
  needNum,
  needFc,
  pathType: 'partner',
  desc: '全服<#o>{0}<#n>位俠士戰力達到<#o>{1}<#n>',
  awardsList: [{ id: 10100001, num: jade }],
});

/** What the whole server reaches together. */
export default sheet<RowOf<'revelShareQuests'>>(
  [goal(1, 20, 100_000, 100), goal(2, 10, 200_000, 150), goal(3, 15, 200_000, 200), goal(4, 10, 300_000, 300)],
  { awardsList: 'item', pathType: 'questsPath' },
);
