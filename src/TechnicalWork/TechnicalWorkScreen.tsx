import { PlainScreen } from '@/components/PlainScreen';

export const TechnicalWorkScreen = () => <PlainScreen title="technicalWork.technicalWorkIsInProgress" isFirst />;
