import { type RowOf, sheet } from '../../../game/sheet';

/** Announcements. The first place takes a player's name; 3015 begins with his rank in the clan. */
export default sheet<RowOf<'horn'>>(
  [
    { id: 1001, content: '<#g>{0}<#n>闖過了試煉塔的<#o>{1}<#n>難度！', horn: true },
    { id: 3015, content: '{0}<#g>{1}<#n>為仙盟開啟了<#o>{2}<#n>，速來相助！', featureId: 7001 },
    { id: 13001, content: '<#g>{0}<#n>力壓群雄，登上了<#o>競技場榜首<#n>！', horn: true },
    { id: 13002, content: '<#g>{0}<#n>技驚四方，登上了<#o>跨服競技榜首<#n>！', horn: true },
    { id: 29001, content: '<#g>{0}<#n>轉出了終極大獎{1}！', horn: true },
    { id: 37201, content: '<#g>{0}<#n>爐火純青，鍛出了{1}！', horn: true },
  ],
  { featureId: 'feature' },
);
