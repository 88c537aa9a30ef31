import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  {
    id: 10100035,
    name: '客棧銅錢',
    color: 4,
    category: 101,
    icon: 'coinString',
    desc: '客人付的飯錢，一文一文串起來的。',
    path: ['1#inn'],
  },
  {
    id: 10200002,
    name: '評價值',
    color: 4,
    category: 102,
    icon: 'star+inn',
    desc: '客人的口碑，使客棧成長。',
    path: ['1#inn'],
  },
  {
    id: 34000001,
    name: '吆喝鑼',
    color: 3,
    category: 321,
    icon: 'gong',
    desc: '讓更多客人上門。',
    path: ['1#inn'],
  },
  {
    id: 34000031,
    name: '良木',
    color: 3,
    category: 321,
    icon: 'wood',
    desc: '添置、升級客棧傢俱的木料。客棧升級與招財都能得到。',
    path: ['1#inn'],
  },
  {
    id: 34000032,
    name: '錦緞',
    color: 4,
    category: 321,
    icon: 'silk',
    desc: '給傢俱換上新外觀。客棧升級與招財都能得到。',
    path: ['1#inn'],
  },
]);
