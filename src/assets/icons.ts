/** Phones have every picture packaged. */
export {};
