export { CodeWordModal } from './CodeWordModal/CodeWordModal';
