/*
 * Serves the articles by category and page, singly, and as a family's saved list, and keeps what
 * has been saved or read. That lives in articleMarks, one mark for a user, child and article.
 * markOf hands out a blank mark where none is kept, and only modifyFav stores it, so reading never
 * adds to the state. Resolvers that are given a child check it with ownChild before they look at
 * its marks.
 */
import { ageBrackets, suitsAge } from '../../content/ageBrackets';
import { areas, type Area } from '../../content/areas';
import { articles as library } from '../../content/articles';
import { articleTopics, type Article } from '../../content/articles/types';
import { scenePath, type Ground } from '../../content/scenes';
import type { ArticleMark } from '../../records/library';
import { ownChild, signedInUser, type Context, type Resolvers } from '../context';
import { ownGroup } from './ageGroups';

/**
 * Marks are stored with the prefixed id, so another prefix would orphan them.
 */
const ID_PREFIX = 'ArticleType-';
/**
 * Free for this use because topicNumber counts the topics from 1.
 */
const FEATURED = 0;
const PAGE_LENGTH = 6;

/**
 * A topic that is missing here gets the ground 'care' in thumbnail.
 */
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

interface PageInput extends OfChild {
  category: number;
  /**
   * Counts from 1: page 2 takes the places 6 to 11 of the filtered list, and a page past the end
   * is empty.
   */
  pageNum: number;
  ageGroupId?: string | null;
}

interface MarkInput extends OfChild {
  articleId: string;
  modifyFav?: boolean | null;
  modifyRead?: boolean | null;
}

export const articles: Resolvers = {
  Query: {
    // Gives back marks rather than articles; the article field of InteractedArticleType then finds
    // the article for each.
    getArticlesByCategory(_, { childId, category, pageNum, ageGroupId }: PageInput, context) {
      ownChild(childId, context);
      return library
        .filter(article => (category === FEATURED ? article.isFeatured : topicNumber(article) === category))
        .filter(article => isInGroup(article, ageGroupId))
        .slice((pageNum - 1) * PAGE_LENGTH, pageNum * PAGE_LENGTH)
        .map(article => markOf(article, childId, context));
    },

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
        is_fav: markOf(article, childId, context).isSaved,
        url: addressOf(article, context),
      };
    },

    /** One record in a list, with the articles by the number of their category */
    getFavouriteArticles(_, { childId, ageGroupId }: OfChild & { ageGroupId: string }, context) {
      ownChild(childId, context);
      // A category gets its key with its first saved article, so those without any are absent
      // rather than empty.
      const byCategory: Record<number, object[]> = {};
      for (const article of library.filter(one => isInGroup(one, ageGroupId))) {
        const { isSaved, isRead } = markOf(article, childId, context);
        if (!isSaved) continue;
        const category = topicNumber(article);
        (byCategory[category] ??= []).push({
          id: ID_PREFIX + article.id,
          title: article.title,
          url: addressOf(article, context),
          hostSite: article.hostSite ?? null,
          category,
          thumbnailImage: thumbnail(article, context),
          isNew: article.isNew ?? false,
          ageGroup: ownGroup('ArticlesAgeGroupType')(article).ageGroup,
          isSaved,
          isRead,
        });
      }
      return [byCategory];
    },
  },

  Mutation: {
    /** What isn't given stays as it is */
    modifyFav(_, { input }: { input: MarkInput }, context) {
      const { articleMarks } = context.state;
      ownChild(input.childId, context);
      const article = findArticle(input.articleId);
      if (!article) throw new Error('We couldn’t find this article.');
      // This may be a blank that isn't in the state yet. includes compares by identity, so a new
      // mark is added once and a kept one isn't added again; the changes below reach the stored
      // object either way.
      const mark = markOf(article, input.childId, context);
      if (!articleMarks.includes(mark)) articleMarks.push(mark);
      // An explicit false clears the flag; only null or a missing value leaves it alone.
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
    url: (article: Article, _, context) => addressOf(article, context),
    ageGroup: ownGroup('ArticlesAgeGroupType'),
    isFav: (article: Article, { childId }: OfChild, context) => {
      // The field takes a childId of its own, apart from the query's, so it needs its own check.
      ownChild(childId, context);
      return markOf(article, childId, context).isSaved;
    },
  },
};

/** Articles on an area of development for children of an age */
export function articlesAbout(area: Area, months: [number, number]): Article[] {
  // The middle of the range decides: 12 to 18 months gives 15, which suits an article for 15 to 24
  // months, as both ends count.
  const age = (months[0] + months[1]) / 2;
  return library.filter(
    article => topicNumber(article) === areas[area].article && article.months[0] <= age && article.months[1] >= age,
  );
}

/** What a card shows of an article */
export function articleSummary(article: Article, context: Context) {
  // The fields are worked out here because the result is a plain object and not an Article that
  // ArticleType could resolve.
  return {
    id: ID_PREFIX + article.id,
    title: article.title,
    url: addressOf(article, context),
    category: topicNumber(article),
    image: thumbnail(article, context),
  };
}

function findArticle(id: string): Article | undefined {
  return library.find(article => ID_PREFIX + article.id === id);
}

/** All ages without an id, and with one that is no bracket's, such as all_ages */
function isInGroup({ months }: Article, ageGroupId?: string | null): boolean {
  // ArticlesAgeGroupType-3 picks the bracket at index 2, matching the numbering in groupsFor.
  // Without a match, Number(undefined) gives NaN, no bracket is found, and the article passes. An
  // id from ownGroup, which ends in two numbers, doesn't match either.
  const bracket = ageBrackets[Number(/^ArticlesAgeGroupType-(\d+)$/.exec(ageGroupId ?? '')?.[1]) - 1];
  return !bracket || suitsAge(months, bracket.ageMin, bracket.ageMax);
}

/** How far the user has come with it; only a change is kept */
function markOf(article: Article, childId: string, context: Context): ArticleMark {
  // The blank is built first because its id is the key to look for. Changes to a returned blank
  // are lost unless the caller stores it.
  const blank = newMark(ID_PREFIX + article.id, { userId: signedInUser(context).id, childId });
  return context.state.articleMarks.find(({ id }) => id === blank.id) ?? blank;
}

/**
 * Expects the prefixed article id. The id is built from all three parts, so the same user, child
 * and article always lead to the same mark.
 */
export function newMark(articleId: string, of: { userId: string; childId: string }): ArticleMark {
  const id = `InteractedArticleType-${of.userId}-${of.childId}-${articleId}`;
  return { id, ...of, articleId, isSaved: false, isRead: false };
}

/** What a site publishes is read there; the backend serves the pages of those that it has the text of */
function addressOf({ id, url, hostSite, content }: Article, { address }: Context): string | null {
  // The article's own url goes first. Without one, both a host site and a text are needed,
  // otherwise there is no address and the result is null.
  return url ?? (hostSite && content ? `${address}/articles/${id}` : null);
}

function topicNumber({ topic }: Article): number {
  return articleTopics.indexOf(topic) + 1;
}

function thumbnail({ topic, picture }: Article, { address }: Context): string {
  return address + scenePath(grounds[topic] ?? 'care', ...picture);
}
