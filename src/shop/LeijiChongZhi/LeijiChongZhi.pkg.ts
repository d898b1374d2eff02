export { goalRow as ComLeijicongzhiItem, goalsPage as LeijiChongZhiView } from './goals.layout';
