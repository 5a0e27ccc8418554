export { buildGame as default } from './builds';
