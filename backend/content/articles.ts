import { developmentArticles } from './articles/development';
import { everydayArticles } from './articles/everyday';
import type { Article } from './articles/types';

export const articles: Article[] = [...developmentArticles, ...everydayArticles];
