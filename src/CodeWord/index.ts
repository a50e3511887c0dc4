export { CheckCodeWordModal } from './CheckCodeWordModal';
export { CodeWordModal } from './CodeWordModal';
