/** The bookmarks of one child: ids of activities and tips */
export interface Favourites {
  id: string;
  childId: string;
  contentIds: string[];
  createdAt: string;
  updatedAt: string;
}

/** How far one user has come with an article, for one child */
export interface ArticleMark {
  id: string;
  userId: string;
  childId: string;
  articleId: string;
  isSaved: boolean;
  isRead: boolean;
}

/** What a family has made of an activity with one child; its videos belong to this record */
export interface ActivityTry {
  id: string;
  childId: string;
  activityId: string;
  isDone: boolean;
  /** how hard it was: 0 too easy, 1 perfect, 2 too hard */
  rating: number | null;
}
