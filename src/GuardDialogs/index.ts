export { ZizBurningModal, ZorBurningModal } from './BurningModal/BurningModal';
export { CheckCodeWordModal } from './CodeWordModal/CheckCodeWordModal';
export { CodeWordModal } from './CodeWordModal/CodeWordModal';
export { ModalPaySubContainer } from './ModalPaySub/ModalPaySubContainer';
export type { PaySubGate } from './ModalPaySub/records';
export { usePaySubGate } from './ModalPaySub/usePaySubGate';
export { useTradingRights } from './useTradingRights';
