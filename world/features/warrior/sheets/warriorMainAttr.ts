import { type RowOf, sheet } from '../../../game/sheet';

/** The five main attributes, and how far one point of each moves those that count in a fight. */
export default sheet<RowOf<'warriorMainAttr'>>(
  [
    { id: 'wu', name: '武', fightAttrList: [{ fightAttr: 'phyAtt', effect: 6 }] },
    { id: 'ling', name: '靈', fightAttrList: [{ fightAttr: 'magAtt', effect: 6 }] },
    { id: 'su', name: '速', fightAttrList: [{ fightAttr: 'agi', effect: 1 }] },
    {
      id: 'fang',
      name: '防',
      fightAttrList: [
        { fightAttr: 'hp', effect: 60 },
        { fightAttr: 'phyDef', effect: 3 },
        { fightAttr: 'magDef', effect: 3 },
      ],
    },
    { id: 'yun', name: '運', fightAttrList: [{ fightAttr: 'luck', effect: 1 }] },
  ],
  {
    fightAttrList: ({ fightAttrList = [] }) => [['warriorFightAttr', fightAttrList.map(({ fightAttr }) => fightAttr)]],
  },
);
