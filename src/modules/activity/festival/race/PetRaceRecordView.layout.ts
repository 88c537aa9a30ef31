import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '賽跑紀錄', mark: '錄' })]);
