import { node, onDark, title, titleBar, veil } from '@/component/layout';
import { battleBar } from './layoutParts';

const fact = <const Var extends string>(name: Var, x: number) =>
  node('Box', { x, y: 0, width: 222, height: 44 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: name, fontSize: 22, color: onDark.text, left: 0, right: 0, height: 44, align: 'center' }),
  ]);

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/clan_battle_city.jpg', width: 720, height: 1580, centerY: 0 }),
  node('Box', { var: 'pointBox', x: 360, centerY: 40, width: 0, height: 0 }),
  node('Box', { x: 14, top: 98, width: 692, height: 44 }, [
    fact('nameLabel', 0),
    fact('pointNumLabel', 235),
    fact('attackLabel', 470),
  ]),
  node('Sprite', { var: 'hornBox', x: 14, top: 154 }),
  titleBar({ title: '敵方城池', mark: '戰' }),
  battleBar(),
]);
