import { useEffect, useState } from 'react';

import { openOutside } from '@/components/openOutside';
import { needUpdate } from '@/store/app/appActions';
import { useAppDispatch } from '@/store/hooks';

import { isUndisturbed } from '../TabBar/dueReminder';
import { useScreenInFront } from '../useScreenInFront';
import { UpdateModal } from './UpdateModal';

export function UpdateModalContainer() {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  // It would come up under the finger that types the PIN, and be closed unread.
  const mayShow = !isUndisturbed(useScreenInFront());
  useEffect(() => void dispatch(needUpdate(() => setOpen(true))), [dispatch]);

  return <UpdateModal isOpen={isOpen && mayShow} closeModal={() => setOpen(false)} onOpenListing={openOutside} />;
}
