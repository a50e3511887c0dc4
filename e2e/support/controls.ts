import type { Page } from '@playwright/test';

/** By its whole name, so that "Generate" is not also "Generate address". */
export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

export const goBack = (page: Page) => button(page, 'Back').click();
