import { label, list, onPaper, popupFrame } from '@/component/layout';

export default popupFrame({ title: '切換場景', mark: '獵', height: 740 }, [
  list({ var: 'itemList', x: 22, y: 60, width: 628, height: 600, spaceY: 8, margin: '2,2,2,2' }),
  label({ text: '通關迷霧場景後，即可在該處掛機', color: onPaper.soft, centerX: 0, y: 668, height: 40 }),
]);
