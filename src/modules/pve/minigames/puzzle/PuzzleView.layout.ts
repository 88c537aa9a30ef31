import { node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '拼圖', height: 886 }, [node('Sprite', { var: 'boardBox', x: 12, y: 62 })]);
