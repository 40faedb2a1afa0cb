export { getArticleByIdAndShow, setCategory } from './actions';
export * from './routes';
