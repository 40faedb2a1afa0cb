export { getArticleByIdAndShow, setCategory } from './actions';
