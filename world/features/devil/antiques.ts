import type { ObjectName } from '../../art/object';

/** What every antique is made of: its name, the thing that it looks like, its quality, and its story. */
const list: [name: string, icon: ObjectName, color: number, desc: string][] = [
  ['青瓷盞', 'bowl', 3, '雨過天青，盞底猶存一縷茶香。'],
  ['銅雀燈', 'lantern', 4, '燈滅則雀鳴，守夜人最怕它開口。'],
  ['越窯壺', 'jar', 2, '沉船裡撈起的酒壺，封泥未動。'],
  ['漆木奩', 'box', 2, '妝奩夾層裡藏著半封家書。'],
  ['半兩錢', 'coin', 2, '一枚花了三百年的銅錢。'],
  ['雲紋鼓', 'drum', 3, '旱年擊之，三日必雨。'],
  ['鶴骨笛', 'flute', 3, '七孔缺一，吹不出離別的調子。'],
  ['爛柯棋', 'chess', 3, '一局未終，斧柄已朽。'],
  ['儺戲面', 'mask', 3, '戴上它的人，從不說自己的名字。'],
  ['泥金扇', 'fan', 4, '扇面山水隨四季變色。'],
  ['螭紋佩', 'jade', 4, '入手微溫，遇毒則寒。'],
  ['無聲鐘', 'bell', 4, '只有將遠行的人聽得見。'],
  ['貝葉經', 'book', 4, '缺了末頁，據說那頁記著歸路。'],
  ['焦尾琴', 'zither', 5, '從灶火裡搶出的桐木，弦下有風雷。'],
  ['博山爐', 'censer', 5, '香煙升起處，海上仙山若隱若現。'],
  ['七寶瓔珞', 'necklace', 5, '七顆寶石，七段不肯說完的舊事。'],
  ['鎮山璽', 'seal', 6, '印文只有一個「霽」字。'],
  ['鳳鳥冠', 'crown', 6, '冠上鳳鳥，月圓之夜會換一個方向。'],
];

const PIECES_BY_COLOR = [0, 5, 10, 15, 20, 30, 40];

export const antiques = list.map(([name, icon, color, desc], i) => ({
  id: 70400001 + i,
  fragment: 120100001 + i,
  name,
  icon,
  color,
  desc,
  activeNum: PIECES_BY_COLOR[color],
}));

export const antiqueNamed = (name: string) => antiques.find((one) => one.name === name)!;

/** So many stars can be added to one that is whole. */
export const TOP_STAR = 5;
