import { areas, type Area } from '../../content/areas';
import { articles as library } from '../../content/articles';
import { articleTopics, type Article } from '../../content/articles/types';
import { scenePath, type Ground } from '../../content/scenes';
import type { ArticleMark } from '../../records/library';
import { newId } from '../../records/state';
import { ownChild, signedInUser, type Context, type Resolvers } from '../context';
import { ownGroup } from './ageGroups';

const ID_PREFIX = 'ArticleType-';

const grounds: Partial<Record<Article['topic'], Ground>> = {
  social: 'social',
  language: 'language',
  cognitive: 'cognitive',
  physical: 'movement',
  family: 'warm',
  sleep: 'language',
};

interface OfChild {
  childId: string;
}

interface MarkInput extends OfChild {
  articleId: string;
  modifyFav?: boolean | null;
  modifyRead?: boolean | null;
}

export const articles: Resolvers = {
  Query: {
    getArticle(_, { articleId, childId }: OfChild & { articleId: string }, context) {
      ownChild(childId, context);
      const article = findArticle(articleId);
      if (!article) return null;
      return {
        id: articleId,
        title: article.title,
        author: article.author ?? null,
        thumbnail: thumbnail(article, context),
        highlight: article.highlight,
        content: article.content ?? null,
        is_fav: markOf(articleId, childId, context)?.isSaved ?? false,
        url: article.url ?? null,
      };
    },
  },

  Mutation: {
    /** What isn't given stays as it is */
    modifyFav(_, { input }: { input: MarkInput }, context) {
      const { state } = context;
      ownChild(input.childId, context);
      if (!findArticle(input.articleId)) throw new Error('There is no such article.');
      let mark = markOf(input.articleId, input.childId, context);
      if (!mark) {
        mark = {
          id: newId(state, 'InteractedArticleType'),
          userId: signedInUser(context).id,
          childId: input.childId,
          articleId: input.articleId,
          isSaved: false,
          isRead: false,
        };
        state.articleMarks.push(mark);
      }
      mark.isSaved = input.modifyFav ?? mark.isSaved;
      mark.isRead = input.modifyRead ?? mark.isRead;
      return { interactedArticle: mark };
    },
  },

  InteractedArticleType: {
    article: ({ articleId }: ArticleMark) => findArticle(articleId),
  },

  ArticleType: {
    id: ({ id }: Article) => ID_PREFIX + id,
    category: topicNumber,
    thumbnailImage: (article: Article, _, context) => thumbnail(article, context),
    ageGroup: ownGroup('ArticlesAgeGroupType'),
    isFav: ({ id }: Article, { childId }: OfChild, context) =>
      markOf(ID_PREFIX + id, childId, context)?.isSaved ?? false,
  },
};

/** Articles on an area of development for children of an age */
export function articlesAbout(area: Area, months: [number, number]): Article[] {
  const age = (months[0] + months[1]) / 2;
  return library.filter(
    article => topicNumber(article) === areas[area].article && article.months[0] <= age && article.months[1] >= age,
  );
}

/** What a card shows of an article */
export function articleSummary(article: Article, context: Context) {
  const { id, title, url = null } = article;
  return { id: ID_PREFIX + id, title, url, category: topicNumber(article), image: thumbnail(article, context) };
}

function findArticle(id: string): Article | undefined {
  return library.find(article => ID_PREFIX + article.id === id);
}

function markOf(articleId: string, childId: string, context: Context): ArticleMark | undefined {
  const user = signedInUser(context);
  return context.state.articleMarks.find(
    mark => mark.articleId === articleId && mark.childId === childId && mark.userId === user.id,
  );
}

function topicNumber({ topic }: Article): number {
  return articleTopics.indexOf(topic) + 1;
}

function thumbnail({ topic, picture }: Article, { address }: Context): string {
  return address + scenePath(grounds[topic] ?? 'care', ...picture);
}
