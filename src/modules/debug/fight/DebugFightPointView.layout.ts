import { input, list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '選擇據點', width: 680, height: 1000 }, [
  input({ var: 'filterInput', prompt: '請輸入據點id或名稱', x: 30, y: 66, width: 620, height: 56 }),
  list({ var: 'sceneList', x: 30, y: 140, width: 180, height: 826, repeatX: 1, spaceY: 8 }),
  list({ var: 'pointList', x: 228, y: 140, width: 422, height: 826, repeatX: 2, spaceX: 10, spaceY: 8 }),
]);
