import { useIsDarkMode } from '@/store/hooks';

/** Whether a shared component is drawn dark: as the theme says, unless its caller insists on one look. */
export function useDarkLook(override?: boolean): boolean {
  const isDarkMode = useIsDarkMode();
  return override ?? isDarkMode;
}
