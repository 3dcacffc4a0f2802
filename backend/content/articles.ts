/*
 * Joins the articles of four collections into one list, in the order in which they are spread
 * here.
 */
import { developmentArticles } from './articles/development';
import { everydayArticles } from './articles/everyday';
import { magazineArticles } from './articles/magazine';
import { questionArticles } from './articles/questions';
import type { Article } from './articles/types';

export const articles: Article[] = [
  ...developmentArticles,
  ...everydayArticles,
  ...questionArticles,
  ...magazineArticles,
];
