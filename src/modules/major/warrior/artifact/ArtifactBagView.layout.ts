import { bagPage } from '../bagLayouts';

export default bagPage('artifact_bag_bg');
