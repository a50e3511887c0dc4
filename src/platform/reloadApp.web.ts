export const reloadApp = (): void => location.reload();
