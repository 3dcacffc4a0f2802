/*
 * Joins the development tips and the everyday tips, in that order.
 */
import { developmentTips } from './tips/development';
import { everydayTips } from './tips/everyday';
import type { Tip } from './tips/types';

export const tips: Tip[] = [...developmentTips, ...everydayTips];
