import { storage } from '@/platform/storage';

/** A browser has no protected store of its own. */
export const getProtected = storage.getItem;
export const setProtected = storage.setItem;
export const removeProtected = storage.removeItem;
