import { iconButton, node, popupFrame, tab } from '@/component/layout';

export default popupFrame({ title: '秘境排行', height: 1060 }, [
  tab({ var: 'rankTab', label: '積分排行', x: 40, y: 52, width: 164 }),
  tab({ var: 'awardTab', label: '排名獎勵', x: 212, y: 52, width: 164 }),
  iconButton('rule', { var: 'ruleBtn', right: 40, y: 48 }),
  node('Box', { var: 'pageBox', x: 20, y: 116, width: 632, height: 916 }),
]);
