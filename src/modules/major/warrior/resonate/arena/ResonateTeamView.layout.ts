import { button, heading, node, popupFrame } from '@/component/layout';

const teams = <const Var extends string>(name: Var, text: string, y: number) =>
  node('Box', { x: 22, y, width: 628, height: 270 }, [
    heading({ text, x: 0, width: 628, y: 0 }),
    node('Box', { var: name, x: 0, y: 48, width: 628, height: 216 }),
  ]);

export default popupFrame({ title: '登仙臺', mark: '關', height: 760 }, [
  teams('defView', '守關隊伍', 62),
  teams('attView', '我的隊伍', 346),
  button({ var: 'btnChallenge', label: '挑戰', centerX: 0, y: 654 }),
]);
