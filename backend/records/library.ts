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
