/** The whole HTML of the exchange's chart page. `scripts/chartPage.js` writes the module. */
export const chartPage: string;
