import { useEffect, useState } from 'react';

import { openOutside } from '@/components/openOutside';
import { needUpdate } from '@/store/app/appActions';
import { useAppDispatch } from '@/store/hooks';

import { UpdateModal } from './UpdateModal';

export function UpdateModalContainer() {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  useEffect(() => void dispatch(needUpdate(() => setOpen(true))), [dispatch]);

  return <UpdateModal isOpen={isOpen} closeModal={() => setOpen(false)} onOpenListing={openOutside} />;
}
