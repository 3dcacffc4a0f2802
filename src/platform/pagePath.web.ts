/**
 * Read once, when the module loads; later navigation in the page doesn't change it.
 */
export const pagePath = window.location.pathname;
