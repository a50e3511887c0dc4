export { ZizBurningModal, ZorBurningModal } from './BurningModal/BurningModal';
export { ModalPaySubContainer } from './ModalPaySub/ModalPaySubContainer';
export type { PaySubGate } from './ModalPaySub/records';
export { usePaySubGate } from './ModalPaySub/usePaySubGate';
export { useTradingRights } from './useTradingRights';
