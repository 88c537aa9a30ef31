import { type RowOf, sheet } from '../../../game/sheet';

const [MERIT, COPPER] = [10100061, 10100011];

const awards = (merit: number, copper: number) => [
  { id: MERIT, num: merit },
  { id: COPPER, num: copper },
];

/** Which one a clan meets depends on its level. Each id is that of the point that he guards. */
export default sheet<RowOf<'clanBoss'>>(
  [
    {
      id: 13000001,
      level: 1,
      name: '吞舟蛟',
      recommend: '木系夥伴',
      desc: '盤踞雲海的惡蛟，鱗甲堅厚，吞舟噬浪。',
      skills: [13001, 13002, 13003],
      awards: awards(80, 8000),
    },
    {
      id: 13000002,
      level: 2,
      name: '撼嶽山魈',
      recommend: '金系夥伴',
      desc: '沉睡山腹的巨魈，力可撼嶽，聞鐘而醒。',
      skills: [13004, 13005, 13006],
      awards: awards(120, 12_000),
    },
  ],
  { id: 'pvePoint', skills: 'skill', awards: 'item' },
  ['level'],
);
