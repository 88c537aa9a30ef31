import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'pveUnit'>>([
  { id: 2311, name: '竊靈貂', assets: 410104, elementType: 2 },
  { id: 2312, name: '纏霧蛇', assets: 420105, elementType: 3 },
  { id: 2313, name: '織夢蛛', assets: 430106, elementType: 4 },
  { id: 2314, name: '逐光魅', assets: 440104, elementType: 1 },
  { id: 2315, name: '裂石獸', assets: 410107, elementType: 5 },
  { id: 2321, name: '狂化·玄龜', assets: 530103, elementType: 3 },
  { id: 2322, name: '狂化·麒麟', assets: 530102, elementType: 2 },
  { id: 2323, name: '狂化·白澤', assets: 530101, elementType: 1 },
]);
